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

    public static partial class Resource
    {
        public static FriendEntity GetFriendObject(string key) => throw new NotSupportedException($"there is no ally '{key}' yet");
        public static Summon GetSummonObject(string key) => throw new NotSupportedException($"there is no dragon '{key}' yet");
        public static BossPet GetPetObject(string key) => new();
        public static Character.OtherCharacter GetOtherMageObject() => new();
    }
}
