namespace Scene
{
    public partial class Mission
    {
        public sealed record Info(Name mission, int goal, Reward reward, int rewardCount);
    }

    public partial class Bingo
    {
        public sealed record RewardInfo(Reward reward, int count);
    }

    public partial class RandomShop
    {
        /// <summary>A level of the equipment draw: the draws that lead there, and the weight of each item.</summary>
        public sealed record RandomInfo(int maxExp, List<double> rateList);
    }
}

namespace Single
{
    public partial class Jar
    {
        /// <summary>One goal for each of <see cref="MissionList"/>.</summary>
        public sealed record Info(int[] missionCount, Reward reward, int rewardCount);

        public static readonly List<Scene.Mission.Name> MissionList = [Scene.Mission.Name.Kill, Scene.Mission.Name.UseDia, Scene.Mission.Name.Bingo];
    }
}

public partial class Tutorial
{
    public sealed record Info(Mission mission, int missionCount, Reward reward, int rewardCount);
}
