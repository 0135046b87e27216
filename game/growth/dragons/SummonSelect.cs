using Controller;

namespace Scene;

/// <summary>One copy of any dragon.</summary>
public sealed class SummonSelect : ChoiceUI
{
    public override Load.SceneName sceneName => Load.SceneName.SummonSelect;
    protected override Ground Ground => Ground.Blue;
    protected override Item.Name Ticket => Item.Name.SummonChoiceTicket;
    protected override Word.Info Question => Word.Info.Popup_SummonSelect;

    Summon.Name Chosen => (Summon.Name)selectIndex;
    protected override Gift Wish => Gift.Of(Chosen, 1);

    protected override void LayList(Control on, Area room)
    {
        var list = on.Add(new DragonList(room, dragon => Choose((int)dragon), element => Choose(element == Element.None || Logic.GetSummonElement(Chosen) == element ? selectIndex : -1)));
        foreach (var (dragon, slot) in list.Slots)
        {
            var own = Data.SummonDictionary[dragon];
            slot.SetSummonInfo(dragon, own.level, own.limitBreak, own.count > 0 ? own.count : -1);
            if (own.count < 0) slot.SetStarCount(-1);
            Live(() => slot.IsSelect = dragon == Chosen);
        }
    }

    protected override void LayShown(Control on, Area room)
    {
        if (Chosen == Summon.Name.None)
        {
            on.Add(new Lines(room, Word.Sentence.Summon_Choose, 46, Side.Centre, Theme.Soft, loud: true, middle: true));
            return;
        }
        var element = Logic.GetSummonElement(Chosen);
        var land = on.Add(new Vista(room.CutTop(room.H * .5f, 26), SummonInfo.LandOf(element), 4, 14, .6f));
        land.Scene.Add(new SkeletonControllerUI($"Summon/{Chosen}", Summon.GetSkinName(Chosen, 0, false)) { Area = land.Inside.In(120, 50), Stands = true }).SetLoopAnimation("Idle", 1);
        land.Add(new Picture { Sprite = Resource.GetElementIcon(element), Area = new(24, 24, 100, 100) });
        on.Add(new Caption(room.CutTop(76, 8), Word.GetSummonName(Chosen), 60, Side.Left));
        var line = room.CutTop(52, 18);
        int count = SummonInfo.GetCount(Chosen);
        ShowOwned(on, line, count);
        int star = Data.SummonDictionary[Chosen].level + 1;
        if (count >= 0 && SummonInfo.GetUpgradeCount(Chosen, star) is > 0 and var needed)
            on.Add(new Text(line, $"<icon=Menu/Star>{star + 1}   {Word.GetEnough(count, needed)}", 40, Side.Right, loud: true));
        on.Add(new TextPanel(room.CutBottom(48, 10), 36)).SetCoolTime(Logic.GetSummonSkillInfo(Chosen, 0)!.GetCoolTime(false));
        on.Add(new Lines(room, Word.GetSummonSkillDis(Chosen, 0, false), 40));
    }
}
