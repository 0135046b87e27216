public static partial class Tool
{
    /// <summary>Carries the delayed actions that outlive a scene. The program puts it into the tree; without it nothing is delayed.</summary>
    public static Node? _instance { get; set; }

    public static readonly Wait waitForFixedUpdate = Wait.Turn;
    public static Wait GetWaitForSeconds(float seconds) => seconds;

    /// <summary>Acts on a later frame, also when the delay is 0.</summary>
    public static Routine? DelayAction(float delay, Action? action) =>
        _instance is { World: not null } host ? host.After(delay, action ?? (() => { })) : null;

    public static void StopDelayAction(Routine? handle) => handle?.Stop();
}
