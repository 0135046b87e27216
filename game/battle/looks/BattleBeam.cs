using Engine.Effects;

/// <summary>A thread of frost between two snow roses; its end may travel.</summary>
public sealed partial class BattleBeam : Node, IActor, IPooled, ISeen
{
    public new enum Name { None = -1, Frost }

    readonly Beam beam = Library.Beam();
    readonly Sparks start = new(), end = new();
    Vector3 startPos, endPos, moveEndPos;
    double beamTime, runs;
    float moveSpeed;

    public int Use { get; set; }
    public Transform Trans { get; } = new();

    public void InitBeam(Vector3 start, Vector3 end, float scale, float time)
    {
        (startPos, endPos) = (start, end);
        (moveEndPos, moveSpeed) = (end, 0);
        beamTime = time > 0 ? time : double.PositiveInfinity;
        (beam.From, beam.To) = (.8f * scale, .8f * scale);
        Trans.Position = (start + end) / 2;
        Trans.Settle();
        Bloom(this.start, "Start", start, scale);
        Bloom(this.end, "End", end, scale);
    }

    static void Bloom(Sparks rose, string name, Vector3 at, float scale)
    {
        if (Library.Marks.TryGetValue(name, out var recipe)) rose.Play(recipe, 1, at);
        rose.Scale = scale;
    }

    public void SetBeamMove(Vector3 end, float speed) => (moveEndPos, moveSpeed) = (end, speed);
    public void RemoveBeam() => Active = false;

    public void Act(double seconds)
    {
        endPos = Move.Towards(endPos, moveEndPos, (float)(moveSpeed * seconds));
        Trans.Position = (startPos + endPos) / 2;
        runs += World.StepSeconds;
        end.Position = endPos;
        start.Step(seconds);
        end.Step(seconds);
        if ((beamTime -= seconds) <= 0) RemoveBeam();
    }

    public void Draw(Battlefield field, Pass pass)
    {
        if (pass != Pass.Body) return;
        beam.Draw(field.Lens, startPos, endPos, runs);
        start.Draw(field.Lens, ground: false, field.Between);
        end.Draw(field.Lens, ground: false, field.Between);
    }
}
