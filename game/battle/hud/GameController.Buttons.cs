using Menu = Game.StageManager.MainMenu;

namespace Controller;

/// <summary>What a click on it does, and what the dragons tell it.</summary>
public sealed partial class GameController
{
    /// <summary>A second click takes the wish back. An empty place leads to where it can be filled.</summary>
    void Button_CharacterSkill()
    {
        if (playerCharacter is not { } mage) return;
        if (mage.ActiveSkill == null) { GoPartyScene(true); return; }
        mage.CharacterSkill();
        UpdateUI(mage);
    }

    void Button_SummonSkill(int index)
    {
        if (playerCharacter is not { } mage) return;
        if (Dragon(index) == null) { GoPartyScene(false); return; }
        mage.DragonSkill(index);
        UpdateUI(mage);
    }

    void Button_SkillAuto()
    {
        Sound.PlayUI(Sound.UI.UI_Decide);
        Data.IsAutoSkill = !Data.IsAutoSkill;
        Popup.SystemPopUp(Word.GetSentence(Data.IsAutoSkill ? Word.Sentence.AutoSkill_On : Word.Sentence.AutoSkill_Off), 3);
        if (playerCharacter is { } mage) UpdateUI(mage);
        Load.gameUI?.UpdateScene();
    }

    /// <summary>A closed place says what it waits for.</summary>
    static void Refuse(Menu menu) { if (GameManager.IsStage) Game.StageManager.OpenCheckPopup(menu); }

    static void GoPartyScene(bool isSkill)
    {
        if (!GameManager.IsStage || !IsOpen(isSkill ? Menu.Skill : Menu.Summon)) return;
        Doors.Go(isSkill ? Load.SceneName.Skill : Load.SceneName.SummonInfo);
    }

    // ---- ready again before its time
    public static void SetActiveTimeBack() => instance?.skillButton.PlayTimeBack("2");

    public static void SetSummonTimeBack(Summon summon)
    {
        if (Slot(summon) is not { } slot) return;
        Sound.PlayBattleUI(Sound.UI.UI_CoolTimeReset);
        slot.PlayTimeBack("1");
    }

    /// <summary>None for a dragon that isn't with this mage.</summary>
    static CastButton? Slot(Summon summon)
    {
        if (instance is not { playerCharacter: { } mage } panel) return null;
        int at = mage.summonList.IndexOf(summon);
        return at >= 0 && at < panel.summonButtonList.Count ? panel.summonButtonList[at] : null;
    }

    // ---- what lies on a dragon, as long as it says
    public static void SetSummonBuffIcon(Summon summon, Summon.Buff buff, EntityHUD.IconInfo[] icons)
    {
        if (Slot(summon) is not { } slot) return;
        var shown = Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.None, (float)buff.buffTime, false, false);
        if (shown.buffTime < Stat.Forever) instance!.shownBuffs.Add(shown);
        slot.States.SetBuff(shown, icons);
    }

    /// <summary>Copies that stand in for a dragon's own buffs; nobody else counts their time.</summary>
    readonly List<Entity.Buff> shownBuffs = [];

    void Age(double seconds)
    {
        for (int i = shownBuffs.Count - 1; i >= 0; i--)
            if (Tool.RunsOut(ref shownBuffs[i].buffTime, seconds)) shownBuffs.RemoveAt(i);
    }

    public static void RemoveSummonBuffIcon(Summon summon, string key) => Slot(summon)?.States.RemoveBuff(key);
    public static void ClearSummonBuffIcon(Summon summon) => Slot(summon)?.States.ClearBuff();
}
