// The least that the displays of a fight ask of services that are still to come. Whoever builds one takes its lines from here.
using Single;

namespace Scene
{
    public partial class SummonInfo
    {
        /// <summary>How the screen opens.</summary>
        public static Summon.Name selectIndex = Summon.Name.None;
        public static Party.Game gameMenu;
    }
}
