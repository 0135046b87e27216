namespace Single;

/// <summary>What a thing is, beside it: an item and how many one has, or a sign over the fight.</summary>
public partial class Popup
{
    Tip? itemInfoPopUp;
    /// <summary>What the pointer rests on, or what the keyboard was with: the card goes when they do.</summary>
    Control? itemInfoOf, itemInfoKey;

    /// <summary>At a pixel of the window. A click anywhere closes it; when the pointer only rests on something, leaving that does too.</summary>
    public static void ActiveItemInfoPopup(Item.Name item, Vector2 pos, Control? rests = null)
    {
        if (item != Item.Name.None) ActiveInfoPopup(Resource.GetItemIcon(item), Word.GetItemName(item), Owned(item, Item.GetItemCount(item)), Word.GetItemDis(item), pos, rests);
    }

    public static void ActiveInfoPopup(Sprite? icon, string title, string under, string text, Vector2 pos, Control? rests)
    {
        if (_instance is not { } canvas) return;
        canvas.itemInfoPopUp?.Destroy();
        canvas.itemInfoPopUp = canvas.systemTrans.Add(new ThingCard(icon, title, under, text, canvas.Touched(pos), new(0, 0, canvas.Span.X, canvas.Span.Y)));
        canvas.itemInfoOf = rests;
        canvas.itemInfoKey = canvas.World?.Keys is { Shows: true } keys ? keys.Focus : null;
    }

    /// <summary>The thing there, so that the card doesn't cover it.</summary>
    Area Touched(Vector2 pixel)
    {
        var at = systemTrans.From(pixel);
        if (World!.Pointer.Meet(pixel) is { } thing && thing is not Canvas && thing.In(systemTrans) is { W: < 400, H: < 400 } area)
            return area;
        return new(at.X - 20, at.Y - 20, 40, 40);
    }

    void CloseItemInfo()
    {
        itemInfoPopUp?.Destroy();
        (itemInfoPopUp, itemInfoOf, itemInfoKey) = (null, null, null);
    }

    /// <summary>For Escape. False when there is none.</summary>
    public static bool CloseCard()
    {
        if (_instance is not { } canvas || canvas is { itemInfoPopUp: null, levelUp: null }) return false;
        canvas.CloseItemInfo();
        canvas.CloseLevelUp();
        return true;
    }

    void UpdateItemInfo()
    {
        if (itemInfoKey != null && World!.Keys.Focus != itemInfoKey) { CloseItemInfo(); return; }
        if (itemInfoOf is not { } thing) return;
        Node? over = World!.Pointer.Over;
        while (over != null && over != thing) over = over.Parent;
        if (over == null) CloseItemInfo();
    }

    /// <summary>As long as it can be read, also in full: so one learns what the letters behind numbers mean.</summary>
    static string Owned(Item.Name item, double count) => Word.GetHaveCountDis(item, count)
        + (Item.IsUnitCount(item) && count is >= 1000 and < 1e9 ? $" = {Tool.NumberToString(count)}" : "");

    sealed class ThingCard : Tip
    {
        public ThingCard(Sprite? icon, string title, string under, string text, Area on, Area within) : base(on, 340, within)
        {
            (Name, Solid) = ("ItemInfo", false);
            var room = Room;
            var top = room.CutTop(116, 14);
            Add(new Picture { Sprite = icon, Area = top.CutLeft(116, 22) });
            Add(new White(top.CutTop(60, 0), title, 44) { Name = "Title" });
            Add(new White(top, under, 34, ink: Theme.Faint, thick: .1f) { Name = "Count" });
            Add(new Lines(room, text, 34, ink: Theme.White, rim: Theme.Rim) { Name = "Text" });
        }
    }
}
