// The least that a fight asks of services that are still to come. Whoever builds one takes its lines from here.
namespace Scene
{
    public partial class Party
    {
        public static string GetGameTitle(GameManager.Game game, int step) => $"{game} {step + 1}";
    }
}

namespace Single
{
    public partial class SaveMode
    {
        public static void AddKill(long count) { }
        public static void AddReward(Item.Name item, double count) { }
        public static void AddReward(Item.Icon icon, double count) { }
    }

    public partial class Word
    {
        public static string GetAutoJumpDis(int step) => "";
        public static string ContentsOpenTitle(GameManager.Contents contents) => "";
    }

    public static partial class Resource
    {
        public static FriendEntity GetFriendObject(string key) => throw new NotSupportedException($"there is no ally '{key}' yet");
        public static Summon GetSummonObject(string key) => throw new NotSupportedException($"there is no dragon '{key}' yet");
        public static BossPet GetPetObject(string key) => new();
        public static Character.OtherCharacter GetOtherMageObject() => new();
    }
}

public partial class Tutorial
{
    public static void UpdateTutorial() { }
}
