// The least that the fight and the home screen ask of services that are still to come. Whoever builds one takes its lines from here.
using Single;

namespace Single
{
    public static partial class Resource
    {
        public static Character.OtherCharacter GetOtherMageObject() => new();
    }
}
