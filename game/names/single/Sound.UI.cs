namespace Single;

public partial class Sound
{
    public enum UI
    {
        UI_Click, UI_BingoStart, UI_Caution, UI_ChangeSound, UI_CoolTimeReset, UI_Dangerous, UI_Decide, UI_Defeat,
        UI_GetStage, UI_GradeUpSound, UI_GradeUpSound2, UI_ItemLock, UI_ItemOn, UI_LevelUp, UI_NewInformation,
        UI_PayTrue, UI_ProduceW, UI_RandomSound, UI_RandomSound2, UI_RandomSound3, UI_RevolutionSound,
        UI_RewardSlotSound, UI_RewardSound, UI_SkillGet, UI_SlotSound, UI_SlotSound2, UI_SpiritRandomSound,
        UI_SpiritRandomSound2, UI_SpiritRandomSound3, UI_SpiritRandomSound4, UI_SpiritRandomSound5, UI_StageWin,
        UI_StatReset, UI_UpGradeSound, UI_Win,
    }
}
