namespace Scene;

public partial class Party
{
    /// <summary>The loadout of a mode has its name. The campaign has three; below 0 it is the chosen one.</summary>
    public static Game GetPartyType(Mode mode, int stagePreset) => mode <= Mode.Stage
        ? Game.Stage1 + (stagePreset < 0 ? Single.Data.StagePresetIndex : stagePreset)
        : Tool.ToEnum<Game>(Names.Of(mode));

    public static bool IsStage(Game team) => team is >= Game.Stage1 and <= Game.Stage3;

    public static PartyInfo GetPartyInfo(Mode mode) => Single.Data.PartyDictionary[GetPartyType(mode, -1)];
}
