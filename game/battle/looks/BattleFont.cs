using Engine.Effects;

/// <summary>A number that springs up over one who was hit, rises and is gone. A total stays while hits keep coming.</summary>
public sealed class BattleFont : Node, IActor, IPooled, ISeen
{
    public new enum Name { Total, Normal, Critical, Miss, Guard, GuardCrush, Heal, AddDamage, Damaged }

    const double Grows = .2, Fades = .3, Life = .5;
    /// <summary>So soon after the last blow the next one joins its number, for so long at most.</summary>
    const double Joint = .1, Longest = .8;

    readonly char[] text = new char[16];
    int length;
    Numbers? style, sign;
    Transform? startTrans;
    Vector3 offset;
    double time, fontValue, age, calm;

    public int Use { get; set; }
    public Transform Trans { get; } = new();
    public Name Kind { get; private set; }
    public bool isTotal { get; private set; }
    /// <summary>The newest over one of the crowd.</summary>
    public bool IsSmall { get; private set; }
    public float Size { get; set; }
    /// <summary>So much it takes when it is largest.</summary>
    public Vector2 Room { get; private set; }
    public float Line => Room.Y;
    /// <summary>Before it fades.</summary>
    public bool IsClear => time < Fades;

    public void Init(Name kind, double amount, ReadOnlySpan<char> word, Transform target, Vector3 at, bool total, bool isElement = false, bool small = false)
    {
        (Kind, isTotal, startTrans) = (kind, total, target);
        (offset, fontValue) = (at, amount);
        style = Library.Numbers.GetValueOrDefault(Names.Of(kind));
        sign = isElement ? Library.Numbers.GetValueOrDefault("Element") : null;
        (time, age, calm) = (0, 0, 0);
        (IsSmall, Size) = (small, 1);
        Write(word);
        Trans.Position = target.Position + offset;
        Trans.Settle();
    }

    void Write(ReadOnlySpan<char> word = default)
    {
        word.CopyTo(text);
        length = word.Length > 0 ? word.Length : Tool.UnitToString(fontValue, text);
        Room = style == null ? default : new Vector2(style.Width(text.AsSpan(0, length), sign), style.Height) * Numbers.Largest;
    }

    public bool Joins => calm <= Joint && age <= Longest;

    /// <summary>One more hit of the same.</summary>
    public void Add(double amount)
    {
        calm = 0;
        fontValue += amount;
        Write();
        time = Math.Min(time, Grows);
    }

    /// <summary>The next one takes its place: in a crowd there is no room above.</summary>
    public void MakeWay() => (time, IsSmall) = (Math.Max(time, Life * .85), false);

    public void Act(double seconds)
    {
        (time, age, calm) = (time + seconds, age + seconds, calm + seconds);
        if (isTotal && startTrans != null) Trans.Position = startTrans.Position + offset;
        if (time < Life + (isTotal ? .1 : 0)) return;
        startTrans = null;
        Active = false;
    }

    public bool Over(Transform target) => startTrans == target;

    public void Draw(Battlefield field, Pass pass)
    {
        if (pass == Pass.Number)
            style?.Draw(field.Lens, text.AsSpan(0, length), field.At(Trans), (float)Math.Min(time / Life, 1), Size, sign);
    }
}
