namespace Scene;

/// <summary>Who fights in which mode.</summary>
public partial class Party
{
    /// <summary>The campaign has three; below 0 the chosen one.</summary>
    public static Game GetPartyType(GameManager.Game game, int stagePreset) => game is GameManager.Game.Stage or GameManager.Game.None
        ? (Game)(stagePreset < 0 ? Single.Data.StagePresetIndex : stagePreset)
        : Enum.Parse<Game>(game.ToString());

    public static PartyInfo GetPartyInfo(GameManager.Game mode) => Single.Data.PartyDictionary[GetPartyType(mode, -1)];
}
