using Controller;

namespace Util.Battle;

/// <summary>A thing that the task of a boss is about: a candle, a stone, a totem.</summary>
public class BattleObject : Node, IActor, ISeen
{
    public SkeletonController rig { get; }
    public Transform Trans { get; } = new();
    public bool isActive { get; protected set; }
    /// <summary>What lies on the ground throws no shadow, and hides nobody.</summary>
    public bool IsFlat { get; init; }
    /// <summary>What is in the air throws none either.</summary>
    public bool Floats { get; init; }

    public BattleObject(string figure)
    {
        Name = figure;
        rig = new(figure);
        rig.trans.Hang(Trans);
    }

    public virtual void SetActive(bool active) { }
    public virtual void SetSlider(float value) { }

    public virtual void Act(double seconds) => rig.Step(World.StepSeconds, GameManager.GameSpeed);
    public void Settle() { Trans.Settle(); rig.trans.Settle(); }

    public virtual void Draw(Battlefield field, Pass pass)
    {
        if (pass == Pass.Shadow && !IsFlat && !Floats) field.DrawShadow(rig.Actor, rig.trans);
        else if (pass == (IsFlat ? Pass.Ground : Pass.Body)) field.Draw(rig.Actor, rig.trans);
    }
}

/// <summary>One that shows how far it is.</summary>
public class BattleSlider(string figure) : BattleObject(figure)
{
    public float Value { get; private set; }

    /// <summary>It is a part of the game: that may be played faster.</summary>
    public override void Act(double seconds) => rig.Step(seconds, 1);

    public override void SetActive(bool active) => isActive = active;
    public override void SetSlider(float value) => (isActive, Value) = (true, value);

    public override void Draw(Battlefield field, Pass pass)
    {
        base.Draw(field, pass);
        if (pass != Pass.Bar || !isActive) return;
        var brush = field.Brush(field.At(rig.trans));
        float top = rig.Actor.Look.Box.Y * rig.trans.WorldSize - 4;
        var over = Matrix3x2.CreateScale(EntityHUD.Zoom) * Matrix3x2.CreateTranslation(0, top) * brush.Place;
        EntityHUD.Bar(brush with { Place = over }, "fill-sky", Value, Value);
    }
}
