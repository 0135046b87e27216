using Character;

/// <summary>The special skills of the mage: small, as they act by themselves. Dark while they wait, lit while they work.</summary>
public sealed class BattleHUD : Control, IFrame
{
    const int Most = 7;
    const float Step = 96, Side = 84;

    static BattleHUD? instance;

    readonly List<Cooling> panelList = [];
    readonly List<Skill.SpecialSkill.Name> skillList = [];
    PlayerCharacter? playerCharacter;

    public BattleHUD()
    {
        (Size, Pin) = (Canvas.Design, Pin.Bottom);
        for (int i = 0; i < Most; i++)
        {
            int at = i;
            panelList.Add(Add(new Cooling(new(1164 + i * Step, 1150, Side, Side))
            {
                Name = $"Great{i}", Active = false, Tells = (pixel, panel) => Tell(skillList[at], pixel, panel),
            }));
        }
    }

    static void Tell(Skill.SpecialSkill.Name skill, Vector2 pixel, Control panel)
    {
        int level = Math.Max(0, Data.SkillSpecialDictionary[skill]);
        Popup.ActiveInfoPopup(Resource.GetSpecialSkillIcon(skill), Word.GetSpecialSkillName(skill), Word.GetLevel(level), Word.GetSpecialSkillDis(skill, level), pixel, panel);
    }

    protected override void Enter() => instance = this;
    protected override void Leave() { if (instance == this) instance = null; }

    public static void SetPlayer(PlayerCharacter player)
    {
        if (instance is not { } hud) return;
        hud.playerCharacter = player;
        hud.UpdateInfo();
    }

    /// <summary>He has other skills now, or may not use them.</summary>
    public static void UpdatePlayer() => instance?.UpdateInfo();

    void UpdateInfo()
    {
        skillList.Clear();
        if (playerCharacter != null) skillList.AddRange(playerCharacter.SpecialSkillList.Keys);
        for (int i = 0; i < panelList.Count; i++)
        {
            var panel = panelList[i];
            panel.Wait = 0;
            if (panel.Active = i < skillList.Count) panel.Sprite = Resource.GetSpecialSkillIcon(skillList[i]);
        }
        Show();
    }

    void Show()
    {
        if (playerCharacter == null) return;
        for (int i = 0; i < skillList.Count && i < panelList.Count; i++)
        {
            if (!playerCharacter.SpecialSkillList.TryGetValue(skillList[i], out var skill)) continue;
            panelList[i].IsLit = skill.ActiveTime > 0;
            if (skill.SkillMaxTime > 0) panelList[i].Wait = skill.DelayTime / skill.SkillMaxTime;
        }
    }

    void IFrame.Frame(double seconds) => Show();
}
