using Single;

/// <summary>What hangs over one who fights: health, name, the icons of his states. First shape: it shows nothing yet.</summary>
public partial class EntityHUD
{
    /// <summary>One icon, known by its key; none when the key is empty.</summary>
    public readonly record struct IconInfo(string Key, Popup.ItemInfo? Info)
    {
        public static IconInfo GetStateIcon(Skill.State.Name state, int count) => new($"State_{state}", null);
        public static IconInfo GetMonsterIcon(string monster) => new($"Monster_{monster}", null);
        public static IconInfo GetEmptyIcon() => new("", null);
    }

    public void InitHUD(Entity entity, bool hp, bool state) { }
    public virtual void SetDefaultHp(double maxHp, double hp) { }
    public void SetMaxHp(double hp) { }
    public void SetHp(double hp) { }
    public void DoHp(double hp) { }
    public void HideHp() { }
    public void CloseHUD() { }
    public void ClearBuff() { }
    public void SetBuff(Entity.Buff? buff, IconInfo[] icons) { }
    public void UpdateIcon(IconInfo icon) { }
    public void RemoveBuff(Entity.Buff buff) { }
}

/// <summary>The same over a mage: a name, and the spell that he casts.</summary>
public partial class CharacterHUD : EntityHUD
{
    public void InitCharacterHUD(CharacterEntity entity, bool player) => InitHUD(entity, false, true);
    public void SetName(string name) { }
    public void ActiveSkill(Skill.ActiveSkill skill) { }
}
