using Skill;
using static Single.Word.Label;

namespace Scene;

public partial class Rank
{
    Button? refresh;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_Rank, Button_CloseScene));
        refresh = on.Add(new Button(new(on.Width - 1560, 28, 300, 98), Deed.No, "", em: 42) { Name = "Refresh", Active = Service.IsThere, Tap = Button_RefreshRank });
        var daily = on.Add(new Button(new(on.Width - 1890, 28, 310, 98), Deed.Yes, Mission_Day, "Item/Dia", 42) { Name = "Daily", Tap = Button_ChapterReward });
        Live(() => daily.IsDot = RedDot.RedDotCheck(RedDot.Type.Rank));
        Live(TimeUpdate);

        var sheet = on.Add(new Sheet(room, 36));
        var own = sheet.Add(new Control { Name = "Own" });
        var inside = sheet.Room;
        float tall = (inside.H - 5 * 20) / Math.Max(6, MathF.Round(inside.H / 192));
        own.Area = inside.CutTop(tall, 20);
        var list = sheet.Add(new Listing<Cloud.RankInfo>(() => Service.IsConnected ? RankManager.stageRankList : [], Row) { Name = "Best", Area = inside, Tall = tall, Gap = 20 });
        var silent = sheet.Add(new Nothing(sheet.Room, "Menu/Rank", Service.IsThere ? Title_Offline : Rank_AloneDis) { Name = "Silent" });
        Live(() =>
        {
            own.Clear();
            var mine = RankManager.myStageRank;
            if (Service.IsConnected && mine.IsActive) own.Add(new Entry(own.Inside, mine, true));
            silent.Active = !Service.IsConnected;
            list.Refresh();
        });
    }

    static Card Row(Cloud.RankInfo one, Area area) => new Entry(area, one, false);

    void TimeUpdate()
    {
        if (refresh is not { Destroyed: false }) return;
        int left = (int)RefreshIn;
        refresh.Text = "<icon=Sign/refresh>" + (left > 0 ? $"{left / 60}:{left % 60:00}" : "");
        refresh.Off(Word.GetRemainSeconds(TimeSpan.FromSeconds(left)), left > 0);
    }

    /// <summary>One place: who, how far, and with what.</summary>
    sealed class Entry : Card
    {
        public Entry(Area area, Cloud.RankInfo one, bool own) : base(area, own ? "card-chosen" : one.Rank == 1 ? "card-ready" : "card", 18)
        {
            var (room, card) = (Room, one.Data);
            float wide = room.W / 2808; // of a window as broad as the design's
            var place = room.CutLeft(160 * wide, 20 * wide);
            if (!own && one.Rank <= 3)
            {
                var medal = Add(new Picture { Piece = $"medal-{one.Rank}", Area = place.Inner(160 * wide, 160 * wide) });
                medal.Add(new White(medal.Inside, $"{one.Rank}", 66 * wide, Side.Centre));
            }
            else Add(new Text(place, $"{one.Rank}", 62, Side.Centre, own ? Theme.Price : Theme.Soft, true));

            float size = MathF.Min(room.H, 139 * wide);
            Slot(ref room, size, 26 * wide).SetCostumeInfo(own ? card.Costume : Dressed(card.Costume, one.Rank), card.CostumeLevel);
            var who = room.CutLeft(530 * wide, 30 * wide);
            string name = own ? Tags.Escape(Cloud.NickName) : one.NameString;
            Add(new Text(who.CutTop(who.H * .52f, 0), $"{name} <size=70%>{Word.GetLevel(card.Level - 1)}</size>", 46, loud: true));
            Add(new Text(who, Game.StageManager.GetStageNameTitle(one.Score), 34, ink: Theme.Soft, loud: true));

            Gear(Slot(ref room, size, 14 * wide), Equipment.Equip.Weapon, card.Weapon);
            Gear(Slot(ref room, size, 14 * wide), Equipment.Equip.Armor, card.Armor);
            Slot(ref room, size, 14 * wide).SetActiveSkillInfo(card.ActiveSkill.Name, card.ActiveSkill.Level);
            Pet(Slot(ref room, size, 44 * wide), card);
            foreach (var (skill, level) in new[]
            {
                (SpecialSkill.Name.Hammer, card.Hammer), (SpecialSkill.Name.Element, card.Interact - 1),
                (SpecialSkill.Name.Sweep, card.Sweep - 1), (SpecialSkill.Name.Archer, card.Archer - 1),
            }) Slot(ref room, size * .75f, 10 * wide).SetSpecialSkillInfo(skill, level);
            room.CutLeft(60 * wide, 0);
            for (int i = 0; i < MostDragons; i++) ShowDragon(Slot(ref room, size, 14 * wide), card, i);
        }

        ItemUI Slot(ref Area room, float size, float gap) => Add(new ItemUI(room.CutLeft(size, gap).Inner(size, size)));

        static void Gear(ItemUI slot, Equipment.Equip kind, Piece piece)
        {
            slot.SetEquipInfo(kind, piece.Index, -1, false);
            slot.SetEquipAddInfo(piece.Level, piece.Star);
            slot.IsSelect = piece.Index == Equipment.PieceW;
        }

        static void Pet(ItemUI slot, StageInfo card)
        {
            if (card.BossPet < 0) slot.SetBossPetInfo(card.BossPet); else slot.SetBossPetSkinInfo(card.BossPetSkin, card.BossPet, card.BossPetLevel);
        }

        /// <summary>What only the first may wear is shown on them alone: the rest may have dressed while they were.</summary>
        static Mage.Skin Dressed(Mage.Skin costume, int rank) =>
            costume == Mage.Skin.Costume7 && rank > 1 || costume == Mage.Skin.Costume8 && rank > 3 ? Mage.Skin.Costume1 : costume;
    }

    /// <summary>Whoever has fewer of them leaves places empty.</summary>
    internal static void ShowDragon(ItemUI slot, StageInfo card, int place)
    {
        var dragon = card.SummonList.ElementAtOrDefault(place) ?? empty;
        slot.SetSummonInfo(dragon.Name, dragon.Level, dragon.LimitBreak, -1);
    }

    void OpenReward()
    {
        var window = new Dialog(Word.Name.PreDayBestRecord, 1840, 1180) { Name = "Reward" };
        var claim = window.Deeds(Claim, Button_GetChapterReward, icon: "Item/Dia");
        int best = Data.RankRewardStage;
        bool paid = Data.RankReward;
        ref var room = ref window.Room;
        window.Add(new Text(room.CutTop(66, 6), best < 0 ? "" : Game.StageManager.GetStageNameTitle(best), 56, Side.Centre, loud: true));
        window.Add(new Text(room.CutTop(46, 20), Word.Sentence.DayRewardDis, 36, Side.Centre, Theme.Soft));
        var rows = Logic.rankRewardInfo;
        foreach (var ((stage, gems), cell) in rows.Zip(room.Grid(4, (rows.Count + 3) / 4, 18, 18)))
        {
            bool reached = IsReached(stage), ready = reached && !Data.RankReward;
            var card = window.Add(new Card(cell, ready ? "card-ready" : "card-done", 20) { Name = $"Stage{stage}" });
            var inside = card.Room;
            card.Add(new Picture { Piece = reached && !ready ? "Sign/+check" : "Item/Dia", Alpha = ready ? 1 : reached ? .5f : .4f, Area = inside.CutLeft(inside.H * .8f, 16).Inner(inside.H * .8f, inside.H * .8f) });
            card.Add(new Text(inside.CutTop(inside.H * .5f, 0), $"{gems}", 60, ink: ready ? Theme.Price : "#a88aa0", loud: true));
            card.Add(new Text(inside, Game.StageManager.GetStageTitle(stage), 38, ink: ready ? Theme.Soft : "#a88aa0", loud: true));
        }
        AppearPopup(window);
        Live(window, () =>
        {
            if (best != Data.RankRewardStage || paid && !Data.RankReward) { ClosePopup(); OpenReward(); return; } // a new day has begun
            claim.IsDot = RedDot.RedDotCheck(RedDot.Type.Rank);
            claim.Off(IsReached(rows[0].stage) ? new Words(Word.GetNextDay) : Word.GetNeedBestRecord(Game.StageManager.GetStageTitle(rows[0].stage)), !claim.IsDot);
        });
    }
}
