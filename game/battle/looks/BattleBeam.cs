using Engine.Effects;

/// <summary>A thread of frost between two snow roses, as long as nobody takes it away.</summary>
public sealed partial class BattleBeam : Node, IActor, IPooled, ISeen
{
    readonly Beam beam = Library.Beam();
    readonly Sparks start = new(), end = new();
    Vector3 startPos, endPos;
    double runs;

    public int Use { get; set; }
    public Transform Trans { get; } = new();

    public void InitBeam(Vector3 start, Vector3 end)
    {
        (startPos, endPos) = (start, end);
        Trans.Position = (start + end) / 2;
        Trans.Settle();
        Bloom(this.start, "Start", start);
        Bloom(this.end, "End", end);
    }

    static void Bloom(Sparks rose, string name, Vector3 at)
    {
        if (Library.Marks.TryGetValue(name, out var recipe)) rose.Play(recipe, 1, at);
    }

    public void RemoveBeam() => Active = false;

    public void Act(double seconds)
    {
        runs += World.StepSeconds;
        start.Step(seconds);
        end.Step(seconds);
    }

    public void Draw(Battlefield field, Pass pass)
    {
        if (pass != Pass.Body) return;
        beam.Draw(field.Lens, startPos, endPos, runs);
        start.Draw(field.Lens, ground: false, field.Between);
        end.Draw(field.Lens, ground: false, field.Between);
    }
}
