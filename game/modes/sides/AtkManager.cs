using static Single.Sound.SFX;

namespace Game;

/// <summary>The arena burns: along two rows, in crosses around the mage, or down whole lanes.</summary>
public sealed partial class AtkManager : TrialManager
{
    const float SkillRate = 12;

    public override GameManager.Game BattleType => GameManager.Game.Atk;
    protected override Fx Impact => Fx.Fire_Impact;
    protected override Sfx Boom => Boom_Fire3;

    protected override void Greeting(string moment)
    {
        if (moment is not ("Attack" or "Sound")) return;
        Single.Sound.PlaySfx(moment == "Attack" ? Action_Sound7 : Boom_Fire5);
        ShakeCamera(moment == "Attack" ? .2f : .3f, 1);
    }

    protected override IEnumerable<Wait>[] Patterns => [Rows(), Crosses(), Lanes()];

    IEnumerable<Wait> Rows()
    {
        var points = new Vector3[10];
        for (int i = 0; i < points.Length; i++)
        {
            points[i] = new(BattleField.X + 10 * (i + .5f), 0, BattleField.Y + 10 * (Dice.Range(0, 2) + .5f));
            Mark([points[i]], 6, 1.5f);
            yield return .1;
        }
        yield return .5;
        foreach (var point in points)
        {
            Burst([point], SkillRate, 6, 6);
            ShakeCamera(.1f, .5f);
            yield return .1;
        }
    }

    IEnumerable<Wait> Crosses()
    {
        bool across = Dice.Range(0, 2) == 0;
        for (int volley = 0; volley < 3; volley++, across = !across)
        {
            var mage = player!.Position;
            Vector3[] points = across ? [mage - 7 * Vector3.UnitX, mage, mage + 7 * Vector3.UnitX] : [new(mage.X, 0, -7), new(mage.X, 0, 0), new(mage.X, 0, 7)];
            Mark(points, 6, 1);
            yield return 1;
            Burst(points, SkillRate / 3, 6, 6);
            ShakeCamera(.3f, .5f);
        }
    }

    IEnumerable<Wait> Lanes()
    {
        float[] lanes = [player!.Position.Z > 0 ? 7 : -7, 0];
        foreach (float z in lanes) Single.Effect.SetRectangleZone(new(BattleField.X - 5, 0, z), new(BattleField.Right + 5, 0, z), 4, 2);
        yield return 2;
        Burst([.. from z in lanes from i in Enumerable.Range(0, 16) select new Vector3(BattleField.X + 7 * i, 0, z)], SkillRate, 4, 4);
        ShakeCamera(.3f, .5f);
    }
}
