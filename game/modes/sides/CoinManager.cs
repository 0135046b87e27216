using GameCamera;
using Monster;
using static Single.Sound.SFX;

namespace Game;

/// <summary>Something stirs below the wishing well, and comes up under the mage's feet. Whoever fells the hydra has beaten all her heads.</summary>
public sealed partial class CoinManager : SideManager
{
    const string Hydra = "Water_Hydra", Head1 = "Water_HydraSub1", Head2 = "Water_HydraSub2";

    static readonly Vector3 well = new(20, 0, 0);

    MonsterEntity? hydraBoss;
    /// <summary>The water on the floor, until she has come through.</summary>
    BattleObject? floorWave;

    public override GameManager.Game BattleType => GameManager.Game.Coin;

    protected override void SetBattleField() => (PlayerField, BattleField) = (new(2, -6, 14, 12), new(-30, -15, 60, 30));

    protected override void SetGame()
    {
        foreach (string head in (string[])[Hydra, Head1, Head2]) SetMonsterPrefab(head);
        floorWave = Figures.Add(new BattleObject("Water_Hydra_Sea") { IsFlat = true });
        floorWave.Trans.Position = well;
        floorWave.Settle();
        floorWave.rig.SetLoopAnimation("Idle", 1);
        PlaceMage(-15);
        BattleCamera.SetPosition(player!.Position);
        player.SetMove(well, null);
        Battle.Run(this, Entrance());
        base.SetGame();
    }

    IEnumerable<Wait> Entrance()
    {
        yield return 1;
        for (int i = 0; i < 2; i++)
        {
            Sound.PlaySfx(Impact_Sound15);
            ShakeCamera(.3f, 1);
            yield return 1;
        }
        StartStep(null);
    }

    public override void StartStep(string? id)
    {
        base.StartStep(id);
        Field.ClearCount = 1;
        var here = player!.Position;
        hydraBoss = Put(Hydra, here);
        hydraBoss.SetFlip(true);
        Sound.PlaySfx(Cast_Water4);
        Blows.Show(Fx.Water_BlastOnGround, here);
        BattleCamera.SetTargetPosition(here - 5 * Vector3.UnitX);
        player.CancelMove();
        player.AddState(new Skill.Stun(2.5f, true));
        hydraBoss.AppearAnimation(Rise, () => StartGame(true, true));
    }

    void Rise(string moment)
    {
        if (moment is not ("Attack" or "Summon")) return;
        ShakeCamera(.3f, 1);
        Sound.PlaySfx(moment == "Attack" ? Boom_Water5 : Voice_Scream3);
        if (moment == "Summon") { SummonHydra(hydraBoss!.Position); return; }
        floorWave!.rig.SetAnimation("Dead", 1, end => floorWave.Active &= end != "End");
        player!.DoMove(player.Position - 10 * Vector3.UnitX, .5f, 0, null);
    }

    void SummonHydra(Vector3 position)
    {
        foreach (var (head, beside) in ((string, Vector3)[])[(Head1, new(3, 0, -4)), (Head2, new(6, 0, 4))])
        {
            var one = Put(head, position + beside);
            one.SetFlip(true);
            one.SetAnimation("Meet_1", 1, null, null);
        }
    }

    protected override bool IsCleared(FieldInfo field) => hydraBoss is not { isAlive: true } || base.IsCleared(field);
}
