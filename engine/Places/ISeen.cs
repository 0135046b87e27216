namespace Engine;

/// <summary>What lies below is drawn first; bodies among themselves from far to near.</summary>
public enum Pass { Ground, Shadow, Body, Bar, Number }

/// <summary>Something that is seen in a fight. It is asked once for each pass and draws what it has there.</summary>
public interface ISeen
{
    /// <summary>Where it stands.</summary>
    Transform Trans { get; }
    /// <summary>Drawn as if it stood so much nearer: whoever must be found at a glance.</summary>
    float Nearer => 0;
    /// <summary>A great fire or cloud: so far about its middle it would hide whoever the place lights.</summary>
    float Hides => 0;
    /// <summary>So brightly the place lights it: 1 is the hero, less are his friends, 0 all others.</summary>
    float Light => 0;
    /// <summary>Before each step: keeps where everything of it is, so that it can be drawn between the two.</summary>
    void Settle() => Trans.Settle();
    void Draw(Battlefield field, Pass pass);
}
