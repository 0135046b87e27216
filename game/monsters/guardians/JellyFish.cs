using Skill;
using static Blows;
using UI = BattleUI.UI;

namespace Monster.Boss;

/// <summary>Rock, paper, scissors: two wins before two losses. He wins a draw.</summary>
public sealed class JellyFish(string figure) : BossContentsEnemy(figure)
{
    const int Needed = 2, Hands = 3;
    int attackCount;
    Vector3 skillPos;

    public override float SkillMaxTime => 7;
    protected override string SkillClip => "Attack1";
    public override float SkillRate => 3;
    protected override LastGame Last => new(Rule.BossSkillDis13, 20, 3);

    protected override void NormalAttack(string eventName) => Strike(Twice with
    {
        isNormalEffect = false, arriveAction = Lands(Sfx.Cast_Sound2, Fx.Water_LiquidExplosion),
    });

    /// <summary>Four fountains along a line through the target, and back again.</summary>
    protected override void SkillAction()
    {
        base.SkillAction();
        (attackCount, skillPos) = (0, AtTarget);
        Single.Effect.SetCircleZone(Fountain(0), 6, .5f, this);
    }

    Vector3 Fountain(int number)
    {
        var way = skillPos - Position;
        float along = (number % 4 - 1.5f) * (number < 4 ? 7 : -7);
        return way.LengthSquared() < 1e-10f ? skillPos : skillPos + along * Vector3.Normalize(way);
    }

    protected override void SkillAttack(string eventName)
    {
        if (eventName == "Move") skillPos = AtTarget;
        if (eventName != "Attack") return;
        var at = Fountain(attackCount++) + 2 * Vector3.UnitY;
        Strike(Blow(at, 6, SkillRate, true) with { arriveAction = Lands(Sfx.Boom_Water2, Fx.Water_LiquidExplosion, 4) });
        Shake(.1f, .5f);
    }

    protected override void SetEndControl() => GameManager.SetPlayerControlMode(false, true);

    protected override IEnumerable<Wait> Play()
    {
        yield return Run(FaceToFace());
        Plays("Active");
        yield return Played;

        var hands = Open(UI.RPS);
        int won = 0, lost = 0;
        Begin();
        while (true)
        {
            int? mine = null;
            hands?.SetCount(-1);
            hands?.SetEnable(true);
            hands?.SetTouch(hand => mine ??= hand);
            while (mine == null)
            {
                hands?.UpdateUI(StepTime);
                yield return Wait.Turn;
            }

            int his = Dice.Range(0, Hands);
            hands?.SetEnable(false);
            hands?.SetCount(mine.Value);
            hands?.SetMaxCount(his);
            bool wins = (mine + 1) % Hands == his; // each beats the next
            Mark(wins);
            Sound(Sfx.Boom_Thunder5, Position);
            Show(Fx.Light_BigLightning, wins ? Position : AtTarget);
            if ((wins ? ++won : ++lost) == Needed) { yield return Run(Decided(wins)); yield break; }
            if (!wins) Mage.AddState(new Stun(1, false));
            yield return 1;
        }
    }
}
