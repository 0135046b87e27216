// The least that the fight and the home screen ask of services that are still to come. Whoever builds one takes its lines from here.
using Single;

namespace Scene
{
    public partial class Party
    {
        /// <summary>What the team is chosen for.</summary>
        public static GameManager.Game nextGame;
        public static string GetGameTitle(GameManager.Game game, int step) => $"{game} {step + 1}";
    }
}

namespace Single
{
    public static partial class Resource
    {
        public static Character.OtherCharacter GetOtherMageObject() => new();
    }
}
