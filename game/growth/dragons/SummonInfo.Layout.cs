using static Single.Word.Label;

namespace Scene;

public partial class SummonInfo
{
    DragonList? list;
    Control? yard, detail, nobody;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_Dragons, Button_CloseScene, Button_LimitBreakInfoPopUp));
        var left = on.Add(new Sheet(room.CutLeft(room.W * .515f, 30)));
        LayList(left, left.Room);
        LayTeam(on.Add(new Plate(room.CutTop(MathF.Min(210, room.W * .2f), 26), "night", 0)));
        foreach (var stat in (Logic.BuffStat[])[Logic.BuffStat.SummonHp, Logic.BuffStat.SummonAtk])
            Live(on.Add(new StatInfoPanel(room.CutBottom(88, 12), stat, UpdateScene)).UpdatePanel);
        nobody = on.Add(new Nothing(room, "Item/SummonToken", Word.Sentence.Summon_Choose, Theme.Rim));
        yard = on.Add(new Sheet(room.CutLeft(room.W * .47f, 28), Vista.Mat) { Name = "Yard" });
        detail = on.Add(new Sheet(room, 32) { Name = "Detail" });
        LayDetail();
    }

    void LayList(Control on, Area room)
    {
        list = on.Add(new DragonList(room, Button_SelectSummon, Button_SelectFilter));
        foreach (var (dragon, slot) in list.Slots)
        {
            slot.SetActiveTitle(Party_In);
            Live(() =>
            {
                var own = Data.SummonDictionary[dragon];
                slot.SetSummonInfo(dragon, own.level, own.limitBreak, own.count > 0 ? own.count : -1);
                if (own.count < 0) slot.SetStarCount(-1);
                (slot.IsFade, slot.IsSelect, slot.IsActive) = (own.count < 0, dragon == selectIndex, tempSummonList.Contains(dragon));
                slot.IsDot = IsUpgradeEnable(dragon) || IsLimitBreakEnable(dragon);
            });
        }
    }

    void LayTeam(Plate on)
    {
        var room = on.Inside.In(36, 22);
        on.Add(new Caption(room.CutLeft(170, 20), Menu_Party, 46, Side.Left, rim: Theme.Rim));
        foreach (var (cell, i) in room.Columns(Places, 20).Select((cell, i) => (cell.Square, i)))
        {
            var slot = on.Add(new ItemUI(cell) { Name = $"Team{i}", Tap = () => { if (i < tempSummonList.Count) Button_SelectSummon(tempSummonList[i]); } });
            var crown = on.Add(new Picture { Piece = "Menu/Leader", Area = new Area(cell.MidX, cell.Y - 4, 0, 0).Inner(68, 68) });
            var minus = on.Add(new Round(new Area(cell.Right - 4, cell.Bottom - 8, 0, 0).Inner(62, 62), Deed.Warn, "Sign/minus") { Name = $"Leave{i}", Tap = () => Button_SelectParty(i) });
            Live(() =>
            {
                var dragon = i < tempSummonList.Count ? tempSummonList[i] : Summon.Name.None;
                minus.Active = dragon != Summon.Name.None;
                crown.Active = minus.Active && dragon == tempSummonLeader;
                slot.Alpha = minus.Active ? 1 : .35f;
                if (minus.Active) slot.SetSummonInfo(dragon, Data.SummonDictionary[dragon].level, Data.SummonDictionary[dragon].limitBreak, -1);
                else slot.SetSummonInfo(Summon.Name.None, -1, false, -1);
            });
        }
    }

    /// <summary>The chosen one, in the land of its element, and what can be done with it.</summary>
    void LayDetail()
    {
        nobody!.Active = selectIndex == Summon.Name.None;
        yard!.Active = detail!.Active = !nobody.Active;
        Fill(yard, () => { if (yard.Active) LayYard((Sheet)yard); });
        Fill(detail, () => { if (detail.Active) LayDeeds((Sheet)detail); });
    }

    void LayYard(Sheet on)
    {
        var element = Logic.GetSummonElement(selectIndex);
        var land = on.Add(new Vista(on.Room, LandOf(element), 4, 14, .6f));
        var place = land.Scene.Add(new Control { Area = land.Inside.In(30, 0) with { Y = 110, H = land.Height - 250 } });
        land.Add(new Picture { Sprite = Resource.GetElementIcon(element), Area = new(18, 18, 100, 100) });
        var glass = land.Add(new Glass(land.Inside.In(16).CutBottom(88), pad: 4));
        var stars = glass.Add(new StarGrid(glass.Room.In(12, 0)));
        var lead = land.Add(new Knob(land.Width - 90, 80, 108, Deed.Plain, "Menu/Leader", Summon_Lead) { Name = "Lead", Tap = Button_LeaderSummon });
        Live(() =>
        {
            ClearRig();
            GetSummonRig(selectIndex, Summon.GetSkinName(selectIndex, Own.level, Own.limitBreak), place).Stands = true;
            (stars.Count, stars.IsBroken) = (Own.count < 0 ? -1 : GetStarLevel(Own.level, Own.limitBreak), Own.limitBreak);
            lead.Active = IsAlong && selectIndex != tempSummonLeader;
        });
    }

    internal static string LandOf(Entity.ElementType element) => element switch
    {
        Entity.ElementType.Light => "ContentsRuins",
        Entity.ElementType.Dark => "ContentsTower",
        _ => $"Stage_{element}_0",
    };

    void LayDeeds(Sheet on)
    {
        var room = on.Room;
        var kind = Logic.GetSummonInfo(selectIndex)!;
        bool grown = IsOwned && IsGrown;
        var grow = on.Add(grown ? new Button(room.CutBottom(114, 10), Deed.No, Summon_Spare, "Item/BreakStone", 46) { Name = "Spare", Tap = Button_RemovePopup }
            : new Button(room.CutBottom(114, 10), Deed.Yes, GradeUp, "Sign/up", 50) { Name = "GradeUp", Tap = Button_UpgradePopup });
        var cost = on.Add(new CostPanel(room.CutBottom(58, 8), 40, Side.Centre));
        cost.SetIcon(Resource.GetSummonIcon(selectIndex, false));

        bool breaks = kind.isLimitBreak && !Own.limitBreak;
        var deeds = room.CutBottom(90, 12).Columns(breaks ? 2 : 1, 16);
        var call = on.Add(new Button(deeds[0], Deed.Yes, Word.Name.Call, em: 38) { Name = "Call", Tap = Button_ActiveSummon });
        var leave = on.Add(new Button(deeds[0], Deed.Warn, Word.Label.Leave, em: 38) { Name = "Leave", Tap = Button_UnActiveSummon });
        var limit = on.Add(new Button(deeds[^1], Deed.No, LimitUp, em: 36) { Name = "LimitUp", Tap = Button_LimitPopup, Active = breaks });
        limit.Off(Word.GetNeedStage(GameManager.GetOpenCount(GameManager.Contents.SummonLimit)), !IsLimitBreakOpen);

        bool two = kind.isLimitBreak && Own.limitBreak;
        if (two) on.Add(new Segments(room.CutTop(80, 10), [Summon_Skill, SkillOf(kind)], leaderMode ? 1 : 0, Button_LeaderSwitch, 34) { Name = "Skills" });
        var info = on.Add(new SkillInfoUI(room) { IsIconActive = false });

        Live(() =>
        {
            if (two && leaderMode) info.SetSummonLeaderInfo(selectIndex);
            else info.SetSummonSkillInfo(selectIndex, Own.level, Own.limitBreak);
            bool full = tempSummonList.Count >= Places;
            (call.Active, leave.Active, call.IsDot) = (!IsAlong, IsAlong, IsOwned && !full);
            call.Off(IsOwned ? Word.Sentence.Popup_PartyFull : Word.Sentence.Popup_NoSummon, !IsOwned || full);
            limit.IsDot = IsLimitBreakEnable(selectIndex);
            int spare = Math.Max(0, Own.count);
            if (grown) { cost.SetText(Word.GetSpareCountDis(spare)); return; }
            grow.Off(Word.Sentence.Popup_NoSummon, !IsOwned);
            grow.IsDot = IsUpgradeEnable(selectIndex);
            grow.Deed = grow.IsDot && !call.IsDot ? Deed.Yes : Deed.No; // one of them is the one to begin with
            cost.SetText(Word.GetEnough(spare, GetUpgradeCount(selectIndex, Own.level + 1)));
        });
    }

    /// <summary>One who breaks his limit helps the whole team: as its leader, or always.</summary>
    internal static Word.Name SkillOf(Summon.Info kind) => kind.isLeaderSkill ? Word.Name.LeaderSkill : Word.Name.FollowerSkill;
}
