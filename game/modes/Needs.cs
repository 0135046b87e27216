// The least that the fight and the home screen ask of services that are still to come. Whoever builds one takes its lines from here.
using Single;

namespace Scene
{
    public partial class Party
    {
        public static string GetGameTitle(GameManager.Game game, int step) => $"{game} {step + 1}";
    }

    public partial class SummonInfo
    {
        public static void AddSummon(Summon.Name summon, int count)
        {
            Data.SummonDictionary[summon].count += count;
            Data.SetReservationData(Data.DataSet.Summon, 0);
        }
    }
}

namespace Single
{
    public partial class Word
    {
        public static string GetAutoJumpDis(int step) => "";
        public static string ContentsOpenTitle(GameManager.Contents contents) => "";
        public static string GetChapterName(int chapter) => $"{GetName(Tool.ToEnum<Name>($"Chapter_{chapter % 9 + 1}"))} {chapter + 1}";
        public static string GetNeedStage(int stage) => GetSplitDis(Sentence.NeedChapter, Game.StageManager.GetStageNameTitle(stage - 1));
        public static string GetBestRecord(string record) => GetSplitDis(Sentence.BestRecord, record);
        public static string GetKillCount(long count) => GetSplitDis(Sentence.KillCount, Tool.NumberToString(count));
        public static string GetLoginDay(int day, int size) => GetSplitDis(Sentence.LoginDay, day);
        public static string GetTutorialName(Tutorial.Mission mission, int goal) => GetSplitDis(Tool.ToEnum<Sentence>($"Tutorial_{mission}"), goal);
        public static string GetTutorialTitle(int index, int end) => GetSplitDis(Sentence.TutorialMission, $" ({index + 1}/{end + 1})");
        public static string GetTutorialBonusTitle(int index, int end) => GetSplitDis(Sentence.BonusMission, $" ({index + 1}/{end + 1})");

        public static string GetNeedTutorial(int step)
        {
            int end = Tutorial.FirstOpenIndex(Tutorial.Mission.EndGuide);
            return step - 1 > end ? GetSplitDis(Sentence.NeedBonusTutorial, step - end - 1) : GetSplitDis(Sentence.NeedTutorial, step);
        }
    }

    public partial class Popup
    {
        public static ItemInfo GetItemUI(Item.Name item, double count, Frame frame) =>
            new() { itemName = item, frame = Resource.GetFrame(frame), icon = Resource.GetItemIcon(item), level = -1, count = count, isUnitCount = Item.IsUnitCount(item) };

        public static ItemInfo GetIconUI(Item.Icon icon, double count, Frame frame) =>
            new() { itemName = Item.Name.None, frame = Resource.GetFrame(frame), icon = Assets.Sprite($"Icon/{icon}"), level = -1, count = count, isUnitCount = Item.IsUnitCount(icon) };

        public static ItemInfo GetEquipUI(Scene.Equipment.Equip slot, int index, int count) =>
            new() { type = ItemInfo.Type.Equip, itemName = Item.Name.None, frame = Assets.Sprite("slot-none"), icon = Assets.Sprite($"Equipment/Icon/{slot}/{slot}_{index + 1}"), level = -1, count = count };

        public static ItemInfo GetSummonUI(Summon.Name summon, int level, int count, bool isLimitBreak, bool isBuff) =>
            new() { type = ItemInfo.Type.Summon, itemName = Item.Name.None, frame = Assets.Sprite("slot-none"), icon = Assets.Sprite($"Summon/{summon}"), level = level, count = count };
    }

    public static partial class Resource
    {
        public static FriendEntity GetFriendObject(string key) => throw new NotSupportedException($"there is no ally '{key}' yet");
        public static Summon GetSummonObject(string key) => throw new NotSupportedException($"there is no dragon '{key}' yet");
        public static BossPet GetPetObject(string key) => new();
        public static Character.OtherCharacter GetOtherMageObject() => new();
    }
}
