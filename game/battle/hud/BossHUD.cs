/// <summary>The panel of a boss at the top. First shape: without it nothing happens.</summary>
public partial class BossHUD
{
    public static void SetStartTime(float time) { }
    public static void SetHUD(Monster.MonsterEntity entity, float time, float[] hpSkill) { }
    public static void SetMaxSp(float sp) { }
    public static void DoHp(double hp) { }
    public static void SetActive(bool active) { }
    public static void SetEndTimer(float used, float length) { }
    public static void SetBuff(Entity.Buff buff, EntityHUD.IconInfo[] icons) { }
    public static void UpdateIcon(EntityHUD.IconInfo icon) { }
    public static void RemoveBuff(Entity.Buff buff) { }
    public static void ClearBuff() { }
    public static void CloseHUD() { }
    public static void SetTime(float time) { }
}
