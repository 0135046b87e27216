namespace Scene;

public partial class Party
{
    /// <summary>What a fight is called, and how far it is. `step` counts from 0.</summary>
    public static string GetGameTitle(Mode game, int step)
    {
        if (Battle.GetMaxStep(game) == 0) return Word.GetBattleName(game);
        string name = Battle.GetStepInfo(game, step) is global::Game.AssaultManager.Info raid
            ? Word.GetName(Tool.ToEnum<Word.Name>($"Battle_Assault_{raid.backGround + 1}")) : Word.GetBattleName(game);
        return $"{name} {step + 1}";
    }
}
