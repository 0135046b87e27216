namespace Engine;

/// <summary>
/// Whatever lives in the game: it has a name, a parent, ordered children, and ends with its parent.
/// A node that wants to act in time says so by an interface: <see cref="IStep"/> or <see cref="IFrame"/>.
/// </summary>
public partial class Node
{
    static readonly List<Node> none = [];
    List<Node>? children;
    bool active = true, started;

    public string Name { get; set; } = "";
    public Node? Parent { get; private set; }
    /// <summary>The tree it lives in; null before it enters and after it is destroyed.</summary>
    public World? World { get; private set; }
    public bool Destroyed { get; private set; }
    /// <summary>Switched on, and so are all above it, in a living tree.</summary>
    public bool Awake { get; private set; }
    /// <summary>Counts how often it was switched on or off: what began before the last time has ended.</summary>
    internal int Turns { get; private set; }

    public Brood Children
    {
        get => new(children ?? none);
        init { foreach (var child in value) Add(child); }
    }

    public bool Active
    {
        get => active;
        set { if (active != value) { active = value; Wake(); } }
    }

    /// <summary>Once, when it first comes into a living tree; its children are already in.</summary>
    protected virtual void Enter() { }
    /// <summary>Once, before its first frame.</summary>
    protected virtual void Start() { }
    /// <summary>Each time that it, or something above it, is switched on or off.</summary>
    protected virtual void Woken(bool awake) { }
    /// <summary>Once, when it is destroyed; its children have gone before.</summary>
    protected virtual void Leave() { }
    protected virtual void ChildrenChanged() { }

    public T Add<T>(T child, int index = -1) where T : Node
    {
        if (Destroyed) throw new InvalidOperationException($"'{Name}' is destroyed and takes no children");
        child.Parent?.Release(child);
        child.Parent = this;
        children ??= [];
        children.Insert(index < 0 ? children.Count : Math.Min(index, children.Count), child);
        if (World != null) child.Join(World);
        child.Wake();
        ChildrenChanged();
        return child;
    }

    /// <summary>Its place among its siblings: 0 is drawn first.</summary>
    public int Index
    {
        get => Parent?.children!.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not { } parent) return;
            parent.children!.Remove(this);
            parent.children.Insert(Math.Clamp(value, 0, parent.children.Count), this);
            parent.ChildrenChanged();
        }
    }

    /// <summary>A child by path, such as "SafeArea/Grid/Gold".</summary>
    public Node? Find(string path)
    {
        var node = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            Node? next = null;
            foreach (var child in node.Children)
                if (path.AsSpan(part).SequenceEqual(child.Name)) { next = child; break; }
            if (next == null) return null;
            node = next;
        }
        return node;
    }

    public T? Find<T>(string path) where T : Node => Find(path) as T;

    /// <summary>The foremost of this name and kind that is switched on, at any depth.</summary>
    public T? Front<T>(string name) where T : Node
    {
        if (!Active) return null;
        for (int i = Children.Count - 1; i >= 0; i--) if (Children[i].Front<T>(name) is { } found) return found;
        return Name == name ? this as T : null;
    }

    /// <summary>The nearest of this kind among itself and those above.</summary>
    public T? Above<T>() where T : class
    {
        for (var node = this; node != null; node = node.Parent) if (node is T found) return found;
        return null;
    }

    /// <summary>Ends it at once, with all below. Harmless when repeated.</summary>
    public void Destroy()
    {
        if (Destroyed) return;
        Destroyed = true;
        Clear();
        // whatever fails in here, it is gone: its parent waits for that
        if (Awake)
        {
            Awake = false;
            try { Woken(false); }
            catch (Exception e) when (Faults.Outlived(e)) { }
        }
        Parent?.Release(this);
        if (World == null) return;
        World.Drop(this);
        try { Leave(); }
        catch (Exception e) when (Faults.Outlived(e)) { }
        World = null;
    }

    /// <summary>Destroys all children.</summary>
    public void Clear()
    {
        while (children is { Count: > 0 }) children[^1].Destroy();
    }

    void Release(Node child) { children!.Remove(child); child.Parent = null; if (!Destroyed) ChildrenChanged(); }

    void Join(World world)
    {
        if (World == world) return;
        World = world;
        for (int i = 0; i < Children.Count; i++) Children[i].Join(world);
        world.Take(this);
        Enter();
    }

    void Wake()
    {
        bool now = active && World != null && !Destroyed && (Parent == null || Parent.Awake);
        if (now == Awake) return;
        Awake = now;
        Turns++;
        Woken(now);
        for (int i = 0; i < Children.Count; i++) Children[i].Wake();
        if (Awake && !started) World!.Expect(this);
    }

    internal void JoinAsRoot(World world) { Join(world); Wake(); }
    internal void Begin() { if (!started && Awake) { started = true; Start(); } }

    /// <summary>The clock that its routines and delayed actions follow: that of the nearest node above which has one of its own.</summary>
    public virtual Timeline Timeline => Parent?.Timeline ?? World?.Timeline ?? throw new InvalidOperationException($"'{Name}' is in no tree");

    /// <summary>Runs a script of this node. It stops when the node is switched off or destroyed.</summary>
    public Routine Run(IEnumerable<Wait> script) => Timeline.Run(this, script);
    /// <summary>Acts after so many seconds, never at once, not even for 0.</summary>
    public Routine After(double seconds, Action act) => Timeline.After(this, seconds, act);

    public override string ToString() => Parent == null ? Name : $"{Parent}/{Name}";
}

/// <summary>Acts in each step of 0.02 s.</summary>
public interface IStep { void Step(); }

/// <summary>Acts in each drawn frame. Nothing that decides a fight belongs here.</summary>
public interface IFrame { void Frame(double seconds); }
