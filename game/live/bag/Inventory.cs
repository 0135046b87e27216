/// <summary>The bag's button beside the fight, and next to it a box that may be opened.</summary>
public partial class Inventory : Control, IFrame
{
    static Inventory? _instance;

    readonly Engine.Button itemBubble;
    readonly Picture itemBubbleIcon;
    Bag? bag;
    bool stale;

    public Inventory()
    {
        (Name, Size) = ("Inventory", new(138));
        Add(new Door("Menu/Bag", Word.Label.Menu_Bag, 138, RedDot.Type.Inventory) { Name = "Bag", Tap = Button_Inventory });
        itemBubble = Add(new Engine.Button { Name = "ReadyBox", Area = new(162, 13, 112, 112), Looks = new("card-ready"), Tap = Button_QuickInventory, Active = false });
        itemBubbleIcon = itemBubble.Add(new Picture { Area = itemBubble.Inside.Inner(92, 92) });
        itemBubble.Add(new Dot(102, 12, 34));
    }

    protected override void Enter() => _instance = this;
    protected override void Leave() { if (_instance == this) _instance = null; }
    protected override void Woken(bool awake) { if (awake) Run(Each()); }

    /// <summary>Something has changed. Coins come many times in a frame: the bag looks anew once.</summary>
    public static void UpdateData() { if (_instance is { } overlay) overlay.stale = true; }

    void IFrame.Frame(double seconds)
    {
        if (!stale) return;
        stale = false;
        if (bag is { Destroyed: false } open) open.Show();
    }

    /// <summary>Boxes get ready and offers end while nothing else happens.</summary>
    IEnumerable<Wait> Each()
    {
        while (true)
        {
            DropExpired();
            ShowBox();
            stale = true;
            yield return 1;
        }
    }

    void Button_Inventory() { Sound.PlayUI(Sound.UI.UI_Click); OpenInventory(Item.Name.None); }

    void Button_QuickInventory()
    {
        Sound.PlayUI(Sound.UI.UI_Click);
        if (ReadyBox() is not Item.Name.None and var box) ConsumeItem(box, 1);
        ShowBox();
    }

    void ShowBox()
    {
        var box = ReadyBox();
        if (itemBubble.Active = box != Item.Name.None) itemBubbleIcon.Sprite = Resource.GetItemIcon(box);
        Width = itemBubble.Active || IsPointed ? itemBubble.Area.Right : 138;
    }

    /// <summary>The last box has been opened: nothing moves up below a pointer that clicks on.</summary>
    bool IsPointed => From(World!.Input.Pointer) is { X: > 138 } at && Covers(at, Size);

    public static void OpenInventory(Item.Name item)
    {
        if (_instance is { } overlay) GameManager.AppearPopup(overlay.bag = new(item), null, null, true);
    }
}
