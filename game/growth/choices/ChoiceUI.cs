using static Single.Word.Label;

namespace Scene;

/// <summary>A ticket of choice: a list, the chosen thing in full, and one button. The bag opens it.</summary>
public abstract class ChoiceUI : SceneUI
{
    Control? shown;

    protected abstract Item.Name Ticket { get; }
    protected abstract Word.Info Question { get; }
    static readonly Dictionary<Load.SceneName, int> chosen = [];
    internal static void Forget() => chosen.Clear();

    /// <summary>Below 0 nothing is chosen. It opens on what was looked at last.</summary>
    protected int selectIndex { get => chosen.GetValueOrDefault(sceneName); set => chosen[sceneName] = value; }

    /// <summary>What there is to choose from; a click calls `Choose`.</summary>
    protected abstract void LayList(Control on, Area room);
    /// <summary>The chosen one, in all the room that the button leaves.</summary>
    protected abstract void LayShown(Control on, Area room);
    /// <summary>What the player gets, as it was when he was asked.</summary>
    protected abstract Gift Wish { get; }

    public override void UpdateMoneyArea() => Item.SetMoneyArea(Ticket);

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Word.GetItemName(Ticket), Button_CloseScene));
        var left = on.Add(new Sheet(room.CutLeft(room.W * .515f, 30)));
        LayList(left, left.Room);
        var right = on.Add(new Sheet(room, 48));
        var inside = right.Room;
        var take = right.Add(new Button(inside.CutBottom(150, 26), Deed.Yes, TakeThis, $"Item/{Ticket}", 56) { Name = "Take", IsDot = true, Tap = Button_Take });
        Live(() => take.Off(selectIndex < 0 ? Word.Sentence.Summon_Choose : Word.GetLack(Ticket), selectIndex < 0 || !Item.IsOrMore(Ticket, 1)));
        shown = right.Add(new Control { Name = "Shown", Area = inside });
        Fill(shown, () => LayShown(shown, shown.Inside));
    }

    protected void Choose(int index)
    {
        Click();
        if (index == selectIndex) return;
        selectIndex = index;
        Fill(shown!, () => LayShown(shown!, shown!.Inside));
        UpdateScene();
    }

    /// <summary>How many he has to spare, or that he has none yet.</summary>
    protected static void ShowOwned(Control on, Area line, int count)
    {
        if (count < 0) on.Add(new Tag(Shop_New, line.X, line.MidY, 36, warm: true)); else on.Add(new Text(line, Word.GetSpareCountDis(count), 38, ink: Theme.Soft));
    }

    void Button_Take()
    {
        if (selectIndex < 0 || !Item.IsOrMore(Ticket, 1)) return;
        var gift = Wish;
        Popup.CheckItemPopup(Question, () =>
        {
            if (!Item.PayItem(Ticket, 1)) return;
            var got = gift.Give();
            Logic.UpdateLogic();
            Cloud.SetSaveTime(.5f);
            GoCloseScene(() => Popup.GetItemPopUp(null, got));
        }, gift.Show());
    }
}
