namespace GameCamera;

/// <summary>Follows the fight, eases towards where it should look, and trembles with the great blows: in real time, but for those.</summary>
public sealed partial class BattleCamera(GameManager fight)
{
    const float DefaultViewSize = 15, Reference = 2960 / 1440f, Lean = 3;
    /// <summary>Looks a little before the fight: what stands along the bottom of the screen covers more than what hangs from its top.</summary>
    const float Before = 2.2f;

    /// <summary>Seconds until it is as fast as it wants to be: it never starts with a jerk.</summary>
    const float SetsOut = .2f;
    const double Steers = 3;

    static BattleCamera? instance => GameManager.Now?.BattleCamera;

    Entity? targetEntity;
    Vector3 targetVector, addOffset;
    Vector3? battleField;
    bool isControlMode, alone;
    float moveSpeedRate = 1, aside, pace, lead, stood;
    /// <summary>Seconds since the player last steered: for a while he may do so again.</summary>
    double free = Steers;

    Camera Eye => fight.Scenery.Camera;
    float Rate => fight.ViewRate;

    // ---- what it is told
    public static void SetTargetEntity(Entity entity) { if (instance is { } camera) (camera.targetEntity, camera.alone) = (entity, false); }
    /// <summary>Him alone, in the middle, also at the edge of the field.</summary>
    public static void SetPortrait(Entity entity) { if (instance is { } camera) (camera.targetEntity, camera.battleField, camera.alone) = (entity, null, true); }

    public static void SetTargetPosition(Vector3 pos)
    {
        if (instance is { } camera) (camera.targetEntity, camera.battleField, camera.targetVector) = (null, null, pos);
    }

    /// <summary>While it follows somebody it leans towards this point.</summary>
    public static void SetBattleField(Vector3 field) { if (instance is { } camera) (camera.battleField, camera.alone) = (field, false); }
    public static void SetMoveSpeedRate(float speed) { if (instance is { } camera) camera.moveSpeedRate = speed; }
    public static void SetCameraOffset(Vector3 offset) { if (instance is { } camera) camera.addOffset = offset; }
    public static void SetControlMode(bool mode) { if (instance is { } camera) camera.isControlMode = mode; }
    public static Vector3 GetPosition() => instance?.Eye.Focus ?? default;

    /// <summary>At once, without a way.</summary>
    public static void SetPosition(Vector3 pos)
    {
        if (instance is not { } camera) return;
        (camera.aside, camera.pace) = (0, 0);
        (camera.lead, camera.alone) = (0, false);
        camera.Eye.Focus = pos + camera.addOffset;
        camera.Eye.Rate = camera.Rate;
        camera.Eye.Settle();
    }

    public void Act()
    {
        free = fight.player is { controlDir: var way } && way != default ? 0 : free + World.StepSeconds;
        aside = float.Lerp(aside, Aside(), .08f);
        lead = float.Lerp(lead, Ahead(), .1f);
        var goal = Goal();
        float away = Vector3.Distance(Eye.Focus, goal);
        float wants = Math.Clamp(3 * away, 1, 600) * moveSpeedRate;
        pace = MathF.Min(wants, pace + wants * (float)World.StepSeconds / SetsOut);
        Eye.Focus = Move.Towards(Eye.Focus, goal, pace * (float)World.StepSeconds);
        Eye.Rate = float.Lerp(Eye.Rate, Rate, .12f); // half a second
        fight.World!.Mixer.Listener = Eye.Focus;
        Tremble();
    }

    /// <summary>What it follows, kept so far inside the field that its edge stays out of the picture.</summary>
    Vector3 Goal()
    {
        var focus = targetEntity?.Position ?? targetVector;
        if (targetEntity != null && battleField is { } lean && Vector3.Distance(lean, focus) is > 1e-5f and var far)
            focus += (lean - focus) * (Lean / far);
        focus.X += aside + lead;

        var size = Canvas.View(fight.World!.Screen).Size;
        float shape = size.X / size.Y, view = Rate * DefaultViewSize, high = Rate * MathF.Max(Reference / shape, 1);
        float beside = alone ? 0 : MathF.Max(shape / Reference, 1) * view * .8f, ahead = high * DefaultViewSize * .6f;
        float near = isControlMode ? 10 : 0;
        var field = fight.BattleField;
        var goal = new Vector3(
            Inside(focus.X, field.X + beside, field.Right - beside),
            focus.Y,
            Inside(focus.Z - Before, field.Y - near + ahead, field.Bottom - ahead + 20)) + addOffset;
        return goal with { Z = MathF.Max(goal.Z, LookUp(goal, high)) };
    }

    /// <summary>It comes after whoever runs by a third of a second: so far it looks ahead of him, or he would run at the edge of the picture.</summary>
    float Ahead()
    {
        const float most = 6;
        if (targetEntity is not { } mage) return 0;
        float way = mage.Position.X - stood;
        stood = mage.Position.X;
        return Math.Clamp(way / (float)World.StepSeconds / 3, -most, most);
    }

    /// <summary>Half the way from whom it follows to the middle of those whom he fights: or they would stand under the panels, beside an empty meadow.</summary>
    float Aside()
    {
        // a crowd comes to him, a boss makes his entrance far away; who is steered must see where he runs
        const float near = 30, toCrowd = 8, toBoss = 13, steered = 4;
        if (alone || targetEntity is not { } mage || mage != fight.player) return 0;
        float sum = 0, most = toCrowd * Rate, ahead = battleField == null ? 0 : Lean;
        int many = 0;
        foreach (var foe in fight.Field.monsterList)
        {
            float apart = foe.Foot.X - mage.Position.X;
            if (!foe.isAlive || !foe.isHitAble || MathF.Abs(apart) > near) continue;
            (sum, many) = (sum + apart, many + 1);
            if (foe.IsBoss) most = toBoss;
        }
        most = MathF.Max(ahead, free < Steers ? steered : MathF.Min(most, 16 * Rate - Behind(mage, MathF.Sign(sum))));
        return many == 0 ? 0 : MathF.CopySign(Math.Clamp(MathF.Abs(sum / many) / 2 - ahead, 0, most - ahead), sum);
    }

    /// <summary>The room that his friends need at his back: they fight in the picture, too.</summary>
    float Behind(Entity mage, int side)
    {
        const float farthest = 9, body = 3;
        float most = 0;
        foreach (var dragon in fight.Field.summonEntityList)
            if (dragon.Light > 0) most = MathF.Max(most, (mage.Position.X - dragon.Position.X) * side);
        return MathF.Min(most, farthest) + body;
    }

    /// <summary>Far enough that no boss has his face behind his panel, but not so far that the mage stands behind his spells.</summary>
    float LookUp(Vector3 goal, float high)
    {
        // as they are seen: the ground lies flatter, the upright taller than it is. From the focus to the panel and to the spells
        const float ground = .54f, upright = 1.19f, panel = 6.6f, spells = 5.4f;
        float far = float.NegativeInfinity;
        foreach (var one in fight.Field.monsterList)
            if (one is { IsBoss: true, isAlive: true, isHitAble: true } && MathF.Abs(one.Foot.X - goal.X) < 20 && MathF.Abs(one.Foot.Z - goal.Z) < 20)
                far = MathF.Max(far, one.Foot.Z + (upright * one.Extent.Y - panel * high) / ground);
        return MathF.Min(far, (fight.player?.Position.Z ?? 0) + spells * high);
    }

    /// <summary>A window of an odd shape may turn the limits inside out: then the middle.</summary>
    static float Inside(float value, float least, float most) =>
        least > most ? (least + most) / 2 : Math.Clamp(value, least, most);
}
