// The least that the fight and the home screen ask of services that are still to come. Whoever builds one takes its lines from here.
using Single;

namespace Game
{
    public partial class TreasureManager
    {
        /// <summary>Maps that the next hunt uses up.</summary>
        public static int TicketCount { get; set; } = 1;
    }
}

namespace Single
{
    public static partial class Resource
    {
        public static Character.OtherCharacter GetOtherMageObject() => new();
    }
}
