/// <summary>Over a mage: a name, the icons of his states, and for a moment the spell that he casts. His health is on the player's panel.</summary>
public partial class CharacterHUD : EntityHUD
{
    const float Opens = .1f, Holds = 1.5f, Closes = .2f, SkillRim = .18f;

    readonly Typeset nameText = new() { Grain = .5f }, skillText = new() { Grain = .5f };
    bool named;
    double cast = double.NegativeInfinity;

    /// <summary>The name of the spell: what of it is seen, how far it is unfolded, how high it has risen.</summary>
    public readonly record struct SkillPanel(float Alpha, float Unfolded, float Risen)
    {
        public bool Shown => Alpha > 0;

        public static SkillPanel After(double seconds)
        {
            if (seconds < Opens) { float way = (float)Math.Max(0, seconds / Opens); return new(way, way, 0); }
            float left = Math.Clamp((float)((Opens + Holds + Closes - seconds) / Closes), 0, 1);
            return new(left, 1, 50 * (1 - left));
        }
    }

    public void InitCharacterHUD(CharacterEntity entity) => InitHUD(entity, false);
    public void SetName(string name) { named = name != ""; nameText.Set(name, new(62, default, true)); }

    /// <summary>A new one takes the place of the last.</summary>
    public void ActiveSkill(Skill.ActiveSkill skill)
    {
        skillText.Set(Single.Word.GetActiveSkillName(skill.skillName, skill.skillLevel), new(68, default, true));
        cast = Now;
    }

    double Now => masterEntity?.World?.Timeline.Now ?? 0;

    protected override void Draw(in Brush brush)
    {
        float y = 0;
        if (named)
        {
            nameText.Draw(At(brush, -nameText.Width / 2, -36), Ink.White, Ink.White, Theme.Rim, .2f);
            y = -70;
        }
        base.Draw(At(brush, 0, y));
        var panel = SkillPanel.After(Now - cast);
        if (panel.Shown && skillText.HasArrived(brush, SkillRim)) DrawSkill(brush, panel, y - 126);
    }

    void DrawSkill(in Brush brush, SkillPanel panel, float y)
    {
        const float tall = 108;
        float wide = skillText.Width + 90;
        // it unfolds about its own middle
        var place = Matrix3x2.CreateTranslation(0, -tall / 2) * Matrix3x2.CreateScale(1, panel.Unfolded)
            * Matrix3x2.CreateTranslation(0, y - panel.Risen - tall / 2);
        var seen = brush with { Place = place * brush.Place, Alpha = brush.Alpha * panel.Alpha };
        Assets.Sprite("glass").Draw(seen, new(-wide / 2, 0, wide, tall), Ink.White);
        skillText.Draw(At(seen, -skillText.Width / 2, tall / 2), Theme.Bright, Theme.Bright, Theme.Rim, SkillRim);
    }

    static Brush At(in Brush brush, float x, float y) => brush with { Place = Matrix3x2.CreateTranslation(x, y) * brush.Place };
}
