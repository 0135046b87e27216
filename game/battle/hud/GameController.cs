using Character;
using Menu = Game.StageManager.MainMenu;

namespace Controller;

/// <summary>The panel below the fight: the mage's spell, his dragons in the order in which they cast, and who casts by himself.</summary>
public sealed partial class GameController : Control
{
    const double Refresh = .05;

    static GameController? instance;
    PlayerCharacter? playerCharacter;

    protected override void Enter() => instance = this;
    protected override void Leave() { if (instance == this) instance = null; }
    protected override void Woken(bool awake) { if (awake) Run(Updates()); }

    public static void SetPlayer(PlayerCharacter player)
    {
        if (instance is not { } panel) return;
        panel.playerCharacter = player;
        panel.UpdateInfo();
    }

    /// <summary>He has another spell, or other dragons.</summary>
    public static void UpdatePlayer() => instance?.UpdateInfo();
    public static void UpdateController(CharacterEntity character) => instance?.UpdateUI(character);
    /// <summary>Hidden while a boss sets a task.</summary>
    public static void SetSkillOn(bool isOn) { if (instance is { } panel) panel.controlPanel.Active = isOn; }
    public static bool IsSkillOn => instance is not { controlPanel.Active: false };
    public static bool AutoTextEnable { set { if (instance is { } panel) panel.autoSkillButton.IsNamed = value; } }
    /// <summary>For the guide, which points at it.</summary>
    public static Control? AutoButtonTrans => instance?.autoSkillButton;

    // ---- what he has
    void UpdateInfo()
    {
        if (playerCharacter is not { } mage) return;
        controlPanel.Active = true;
        var skill = mage.ActiveSkill;
        skillButton.Show(skill == null ? null : Popup.GetActiveSkillUI(skill.skillName, skill.skillLevel), IsOpen(Menu.Skill));
        skillTag.Active = false;
        for (int i = 0; i < summonButtonList.Count; i++)
        {
            var slot = summonButtonList[i];
            if (Dragon(i) is not { } dragon) { slot.Show(null, IsOpen(Menu.Summon)); continue; }
            var own = Data.SummonDictionary[dragon.SummonName];
            slot.Show(Popup.GetSummonUI(dragon.SummonName, own.level, -1, own.limitBreak, false), true);
            slot.IsLeader = dragon == mage.summonLeader;
        }
        UpdateUI(mage);
        ShowTimes();
    }

    static bool IsOpen(Menu menu) => Game.StageManager.OpenCheck(menu);
    Summon? Dragon(int i) => playerCharacter is { } mage && i < mage.summonList.Count ? mage.summonList[i] : null;

    // ---- whom he has asked for, and who is at work
    void UpdateUI(CharacterEntity character)
    {
        if (character != playerCharacter || playerCharacter is not { } mage) return;
        for (int i = 0; i < summonButtonList.Count; i++)
        {
            var dragon = Dragon(i);
            summonButtonList[i].IsSelect = dragon != null && i == mage.summonSkillIndex;
            summonButtonList[i].IsActing = dragon is { isSkillActive: true };
        }
        skillButton.IsSelect = mage.skillReservation;
        skillButton.IsActing = mage.ActiveSkill is { isSkillActive: true };
        autoSkillButton.Active = Data.TutorialIndex >= Tutorial.FirstOpenIndex(Tutorial.Mission.AutoBattle);
        autoSkillButton.Deed = Data.IsAutoSkill ? Deed.Yes : Deed.Plain;
    }

    // ---- how long it takes
    IEnumerable<Wait> Updates()
    {
        while (true)
        {
            Age(Refresh * GameManager.GameSpeed);
            if (controlPanel.Active) ShowTimes();
            yield return Refresh;
        }
    }

    void ShowTimes()
    {
        Span<char> text = stackalloc char[16];
        for (int i = 0; i < summonButtonList.Count; i++)
        {
            if (Dragon(i) is not { } dragon) continue;
            int length = 0;
            if (dragon.CurrentSkillTime > 0) dragon.CurrentSkillTime.TryFormat(text, out length, "0.0");
            summonButtonList[i].Time.Write(text[..length]);
            summonButtonList[i].Wait = dragon.TotalCoolTime > 0 ? dragon.CurrentSkillTime / dragon.TotalCoolTime : 0;
            summonButtonList[i].States.UpdateHUD();
        }
        if (playerCharacter?.ActiveSkill is not { } skill) return;
        int left = skill.isSkillActive ? 0 : skill.coolCount, digits = 0;
        if (left > 0) left.TryFormat(text, out digits);
        skillButton.Time.Write(text[..digits]);
        skillTag.Active = left > 0;
        skillButton.Wait = skill.skillInfo.coolCount > 0 ? (float)left / skill.skillInfo.coolCount : 0;
    }
}
