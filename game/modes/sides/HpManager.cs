using static Single.Sound.SFX;

namespace Game;

/// <summary>The glacier breaks: columns close in from both sides, great blocks fall on the mage, or a grid with gaps. It may freeze.</summary>
public sealed partial class HpManager : TrialManager
{
    const float SkillRate = 8, FreezeTime = 1;

    public override GameManager.Game BattleType => GameManager.Game.Hp;
    protected override Fx Impact => Fx.Water_Impact;
    protected override Sfx Boom => Boom_Water;

    protected override void Greeting(string moment)
    {
        if (moment == "Attack") ShakeCamera(.05f, 1);
        else if (moment == "Sound") Single.Sound.PlaySfx(Impact_Sound9);
    }

    public override void StartStep(string? id)
    {
        base.StartStep(id);
        Single.Sound.PlaySfx(Etc_Sound4);
    }

    static void Freeze(Entity struck, BattleBullet blast) => struck.AddState(new Skill.Freeze(FreezeTime, false));

    protected override IEnumerable<Wait>[] Patterns => [Columns(), Blocks(), Grid()];

    static readonly float[] depths = [-7, 0, 7];

    IEnumerable<Wait> Columns()
    {
        for (int n = 7; n >= 0; n--)
        {
            Vector3[] points = [.. from x in n > 0 ? (int[])[-7 * n, 7 * n] : [0] from z in depths select new Vector3(x, 0, z)];
            Mark(points, 4, 1);
            yield return 1;
            Burst(points, SkillRate, 4, 4, Freeze);
            ShakeCamera(.3f, .5f);
        }
    }

    IEnumerable<Wait> Blocks()
    {
        for (int i = 0; i < 2; i++)
        {
            Vector3[] at = [player!.Position];
            Mark(at, 8, 2);
            yield return 2;
            Burst(at, SkillRate / 2, 8, 8, Freeze);
            ShakeCamera(.3f, .5f);
        }
    }

    IEnumerable<Wait> Grid()
    {
        for (int volley = 0; volley < 3; volley++)
        {
            var points = new List<Vector3>();
            for (int column = -2; column <= 2; column++)
            {
                float gap = Tool.GetRandomElement(depths);
                foreach (float z in depths) if (z != gap) points.Add(new(player!.Position.X + 7 * column, 0, z));
            }
            Mark(points, 4, 2);
            yield return 2;
            Burst(points, SkillRate / 3, 4, 4);
            ShakeCamera(.1f, .5f);
        }
    }
}
