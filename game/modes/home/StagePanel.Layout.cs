using Game;
using static Single.Popup;

partial class StagePanel
{
    /// <summary>Chapters before the chosen one that fit in.</summary>
    const int Seen = 3;
    const float Chosen = 560, ChosenTall = 330, Other = 325, OtherTall = 250, Gap = 24;

    readonly StatInfoPanel bonus;
    readonly Scroll stageView;
    readonly Caption stageNameText;
    readonly Text stageBestText, stageMaxText;
    readonly Slide stageSlider;
    readonly Round stagePreButton, stageNextButton;
    readonly Button stageMoveButton;
    readonly ItemUI[] stageRewardList;

    public StagePanel(int chapter, Action<int> go, Action goBest) : base(Word.Label.Menu_Stage, 2100, 1220)
    {
        (Name, stageMenuIndex) = ("StagePanel", chapter);
        var room = Room;
        var foot = room.CutBottom(130, 26);
        bonus = Add(new StatInfoPanel(foot.CutLeft(680, 40), Logic.BuffStat.Stage, Load.UpdateLastScene));
        var deeds = foot.Columns(2, 30);
        stageMoveButton = Add(new Button(deeds[0], Deed.No, Word.Label.Stage_Go, em: 46) { Name = "Go", Tap = () => go(stageIndex) });
        Answer = Add(new Button(deeds[1], Deed.Yes, Word.Label.Stage_GoBest, "Sign/up", 46) { Name = "GoBest", Tap = goBest });

        var well = Add(new Well(room.CutBottom(216, 26)));
        var prizes = well.Room;
        well.Add(new Caption(prizes.CutLeft(250, 24), Word.Label.Stage_Reward, 40, Side.Left, Theme.Soft));
        int shown = StageManager.OpenCheck(Load.SceneName.Charm) ? 8 : 7;
        stageRewardList = [.. prizes.Squares(shown, 24).Select(cell => well.Add(new ItemUI(cell, new())))];

        stageView = Add(new Scroll { Area = room.CutTop(ChosenTall, Gap), Across = true, Bleed = new(20, 40), Thumb = null });
        stageNameText = Add(new Caption(room.CutTop(74, 2), "", 64));
        stageBestText = Add(new Text(room.CutTop(46, 20), "", 36, Side.Centre, Theme.Soft));
        var row = room.CutTop(110, 0);
        stagePreButton = Add(new Round(row.CutLeft(110, 50), Deed.No, "Sign/prev") { Name = "Previous", Tap = () => Button_SelectStage(-1) });
        stageNextButton = Add(new Round(row.CutRight(110, 50), Deed.No, "Sign/next") { Name = "Next", Tap = () => Button_SelectStage(1) });
        stagePreButton.Repeats = stageNextButton.Repeats = true;
        Add(new Text(row.CutLeft(50, 60), "1", 40, Side.Right, Theme.Soft, loud: true));
        stageMaxText = Add(new Text(row.CutRight(60, 60), "", 40, ink: Theme.Soft, loud: true));
        stageSlider = Add(new Slide(row, changed: Slider_StageSlider) { Name = "Slider", Step = 1 });
        ShowChapters();
        UpdateStageUI();
    }

    void ShowChapters()
    {
        stageView.Inner.Clear();
        int first = Math.Max(0, Math.Min(frontier - Before, stageMenuIndex)), last = Math.Min(frontier + 1, Logic.chapterInfoList.Length - 1);
        float all = Chosen + (last - first) * (Other + Gap), x = MathF.Max(0, (stageView.Width - all) / 2), from = 0;
        for (int chapter = first; chapter <= last; chapter++)
        {
            bool on = chapter == stageMenuIndex;
            var (wide, tall) = on ? (Chosen, ChosenTall) : (Other, OtherTall);
            var card = stageView.Inner.Add(new ChapterCard(new(x, (ChosenTall - tall) / 2, wide, tall), chapter, on, chapter > frontier));
            int to = chapter;
            card.Tap = () => Button_SelectChapter(to);
            card.Refuse = () => Refuse(Word.GetNeedStage(GameManager.GetChapterInfo(to).minStage));
            if (chapter == stageMenuIndex - Seen) from = x;
            x += wide + Gap;
        }
        stageView.Length = x - Gap;
        stageView.Offset = from;
    }

    void ShowRewards(GameManager.StageInfo row)
    {
        ItemInfo[] rewards =
        [
            GetItemUI(Item.Name.Gold, Logic.GetLastGold(row.gold), Frame.Item),
            GetItemUI(Item.Name.Stone, Logic.GetLastStone(row.stone), Frame.Item),
            GetIconUI(Item.Icon.Exp, Logic.GetLastExp(row.exp), Frame.Item),
            GetItemUI(Item.Name.StageEquipTicket, row.equipTicket, Frame.Item),
            GetItemUI(Item.Name.BingoToken, 1, Frame.Item), GetItemUI(Item.Name.HighEquipTicket, 1, Frame.Item),
            GetItemUI(Item.Name.TreasureMap, 1, Frame.Item), GetItemUI(Item.Name.CharmToken, 1, Frame.Item),
        ];
        foreach (var (slot, reward) in stageRewardList.Zip(rewards)) slot.SetInfo(reward);
    }
}
