namespace Scene;

public partial class Party
{
    /// <summary>What a fight is called, and how far it is. `step` counts from 0.</summary>
    public static string GetGameTitle(Mode game, int step) => game switch
    {
        Mode.Stage or Mode.Proof or Mode.Treasure => Word.GetBattleName(game),
        Mode.Assault => $"{Word.GetName(Tool.ToEnum<Word.Name>($"Battle_Assault_{((global::Game.AssaultManager.Info)Battle.GetStepInfo(game, step)).backGround + 1}"))} {step + 1}",
        _ => $"{Word.GetBattleName(game)} {step + 1}",
    };

    /// <summary>Who is strong against it.</summary>
    public static Entity.ElementType GetRecommendElement(Entity.ElementType element) => element switch
    {
        Entity.ElementType.Light => Entity.ElementType.Dark,
        Entity.ElementType.Fire => Entity.ElementType.Water,
        Entity.ElementType.Water => Entity.ElementType.Nature,
        Entity.ElementType.Nature => Entity.ElementType.Fire,
        Entity.ElementType.Dark => Entity.ElementType.Light,
        _ => Entity.ElementType.None,
    };
}
