using Skill;
using static Blows;
using UI = BattleUI.UI;

namespace Monster.Boss;

/// <summary>A needle runs along a dial: stop it in the bright band, three times. The band shrinks, and the needle hurries.</summary>
public sealed class Yeti(string figure) : BossContentsEnemy(figure)
{
    const int Good = 3, Bad = 2;
    const float Stomp = 5;
    static readonly (float Wide, float Speed)[] turns = [(.2f, 1), (.12f, 1.25f), (.08f, 1.67f), (.06f, 2)];

    public override float SkillMaxTime => 7;
    protected override LastGame Last => new(Rule.BossSkillDis1, 9, turns.Length);

    protected override void NormalAttack(string eventName)
    {
        Sound(Sfx.Sword_Sound3, Position);
        Strike(Twice with { arriveAction = Lands(null, Fx.None_BloodHit) });
    }

    /// <summary>He is gone, and comes down where the mage is a moment later.</summary>
    protected override void SkillAttack(string eventName)
    {
        if (eventName == "Move")
        {
            Amid(.2f, () => SetHidden(true));
            Chase(Stomp, 1.9f, follows: 1.2f, at =>
            {
                SetHidden(false);
                SetTargetDirection(at);
                Position = at;
            });
        }
        else if (eventName == "Attack")
        {
            Strike(Blow(Position, Stomp, 5, true) with { hitCount = 3, arriveAction = Lands(Sfx.Impact_Sound15, Fx.Dark_MassAttack, 1.3f) });
            Shake(.3f, .5f);
        }
    }

    protected override void SetEndControl() => GameManager.SetPlayerControlMode(false, true);

    protected override IEnumerable<Wait> Play()
    {
        yield return Run(FaceToFace());
        Plays("Active");
        yield return Moment();
        Sign(Fx.Nature_MagicCircle_Loop, default);
        yield return Played;

        var dial = Open(UI.TimeStop);
        float needle = 0;
        int good = 0, bad = 0;
        Begin();
        while (true)
        {
            var (wide, speed) = turns[good + bad];
            float from = Dice.Range(.5f, 1 - wide);
            bool? hit = null;
            dial?.SetRange(from, from + wide);
            dial?.SetFloatTouch(off => hit ??= off <= wide / 2 + 1e-5f);
            while (hit == null)
            {
                needle = (needle + Turn * speed) % 1;
                dial?.SetSlider(needle, 1);
                yield return Wait.Turn;
            }

            Mark(hit.Value);
            Single.Sound.PlaySfx(Sfx.Boom_Thunder4);
            Show(Fx.Light_BigLightning, hit.Value ? Position : AtTarget);
            if (hit.Value ? ++good == Good : ++bad == Bad) { yield return Run(Decided(hit.Value)); yield break; }
            if (hit.Value)
            {
                Plays("Hit");
                yield return Played;
                needle = 0;
            }
            else
            {
                Mage.AddState(new Stun(1, false));
                yield return 1;
            }
        }
    }
}
