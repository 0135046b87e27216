namespace Monster;

/// <summary>A thing that can be struck, and does nothing.</summary>
public class MonsterObject(string figure) : MonsterEnemy(figure, new())
{
    protected override bool Fights => false;

    public override void DownEffect()
    {
        DoColor(Ink.Clear, .5f);
        SetDelayAction(.5f, () => Active = false);
    }
}

/// <summary>Each hit takes one piece of it, however hard it was.</summary>
public sealed class Crystal : MonsterObject
{
    public const string Ice = "Water_IceQueen_Crystal";

    Crystal(string figure) : base(figure) => InitMonster(new());

    /// <summary>One of so many pieces, in a fight that goes on.</summary>
    public static Crystal Grow(Vector3 at, int pieces, GameManager.FieldInfo field)
    {
        var crystal = GameManager.Now!.Figures.Add(new Crystal(Ice));
        crystal.Active = true;
        crystal.Position = at;
        crystal.Trans.Settle();
        field.ClearCount++;
        GameManager.AddMonster(crystal, new(pieces, 0), field, true);
        return crystal;
    }

    /// <summary>What is left of it lies there for a moment.</summary>
    public override void DownEffect()
    {
        rigController.SetLoopAnimation("Idle1", 1);
        base.DownEffect();
    }

    public override void DamagedHp(BattleBullet.Info info, double damage) => base.DamagedHp(info, Math.Min(damage, 1));
}
