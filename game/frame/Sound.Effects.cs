using System.Numerics;

namespace Single;

// silent until the real one comes: take that, whole
public partial class Sound
{
    public static void PlaySfx(SFX sfx, Vector3 pos, float multiRate) { }
}
