using System.Numerics;
using Engine.Effects;

/// <summary>A thread of frost between two points; its end may travel.</summary>
public sealed partial class BattleBeam : Node, IActor, IPooled, ISeen
{
    public new enum Name { None = -1, Frost }

    readonly Beam beam = Library.Beam();
    Vector3 startPos, endPos, moveEndPos;
    double beamTime, runs;
    float moveSpeed;

    public int Use { get; set; }
    public Transform Trans { get; } = new();

    public void InitBeam(Vector3 start, Vector3 end, float scale, float time)
    {
        (startPos, endPos, moveEndPos, moveSpeed) = (start, end, end, 0);
        beamTime = time > 0 ? time : double.PositiveInfinity;
        (beam.From, beam.To) = (.8f * scale, .8f * scale);
        Trans.Position = (start + end) / 2;
        Trans.Settle();
    }

    public void SetBeamMove(Vector3 end, float speed) => (moveEndPos, moveSpeed) = (end, speed);
    public void RemoveBeam() => Active = false;

    public void Act(double seconds)
    {
        endPos = Move.Towards(endPos, moveEndPos, (float)(moveSpeed * seconds));
        Trans.Position = (startPos + endPos) / 2;
        runs += World.StepSeconds;
        if ((beamTime -= seconds) <= 0) RemoveBeam();
    }

    public void Draw(Battlefield field, Pass pass)
    {
        if (pass == Pass.Body) beam.Draw(field.Lens, startPos, endPos, runs);
    }
}
