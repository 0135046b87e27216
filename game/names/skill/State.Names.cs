namespace Skill;

public partial class State
{
    public enum Name { None = -1, Stun, ClickStun, Invincible, Freeze, Shield, Reverse, Immune, Mark, Fear, NumOf }
}
