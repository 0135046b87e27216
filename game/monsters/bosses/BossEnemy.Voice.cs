namespace Monster;

/// <summary>What is heard of him whatever he does: each element has its own throat.</summary>
public abstract partial class BossEnemy
{
    /// <summary>He calls when he has come, draws breath before the first blow of a skill, and falls to the ground.</summary>
    (Sfx Call, Sfx Breath, Sfx Fall) Voice => elementType switch
    {
        Element.Fire => (Sfx.Voice_Sound4, Sfx.Cast_Fire2, Sfx.Boom_Fire4),
        Element.Water => (Sfx.Voice_Scream2, Sfx.Cast_Water, Sfx.Boom_Water4),
        Element.Nature => (Sfx.Voice_Scream6, Sfx.Cast_Sound5, Sfx.Boom_Wind),
        Element.Dark => (Sfx.Voice_Sound3, Sfx.Cast_Dark3, Sfx.Boom_Dark6),
        _ => (Sfx.Voice_Scream, Sfx.Cast_Light6, Sfx.Boom_Light),
    };
}
