namespace Scene;

/// <summary>Who has brought a guardian to his last breath, and lost his game, may pay instead.</summary>
public partial class Battle
{
    public static double BossSweepCost(int step) => 500 * (step + 1);

    void Button_BossSweep(Mode mode)
    {
        int step = GetStep(mode);
        double cost = BossSweepCost(step);
        Popup.CheckCostPopup(Word.Info.Popup_BossSweep, () =>
        {
            List<Popup.ItemInfo> rewards = [];
            if (!Data.IsBossDown || !Deal((Item.Name.Dia, cost), () => rewards = Win(mode, step), Sound.UI.UI_Decide)) return;
            LayMenu(); // the next one can't be skipped
            Show([.. rewards]);
        }, Popup.GetItemUI(Item.Name.Dia, cost, Popup.Frame.Item));
    }
}
