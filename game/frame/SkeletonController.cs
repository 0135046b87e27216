using System.Numerics;

namespace Controller;

/// <summary>
/// A figure of the battle, as the rules see it: its clips, its points, its hit-stop. First shape, which plays nothing yet:
/// the figures' player fills it in.
/// </summary>
public partial class SkeletonController(string figure)
{
    public enum AniName { Idle, Move, Attack, Pose, Die }

    public string Figure => figure;
    /// <summary>Hangs on its owner's place and carries the figure's points: its height is that of a jump.</summary>
    public Transform trans { get; } = new();
    /// <summary>A point that the figure carries, such as "Hit" and "Head".</summary>
    public Transform Point(string name) => trans;

    public void SetAnimation(string name, float speed, Action<string>? eventAction = null, Action? endAction = null) { }
    public void SetAnimation(AniName name, float speed, Action<string>? eventAction = null, Action? endAction = null) { }
    public void SetLoopAnimation(string name, float speed, Action<string>? eventAction = null) { }
    public void SetLoopAnimation(AniName name, float speed, Action<string>? eventAction = null) { }
    public void SetAttackAnimation(string name, float rate, Action<string>? eventAction = null, Action? endAction = null) { }
    public void SetAttackMonsterAnimation(AniName name, float rate, Action<string>? eventAction = null, Action? endAction = null) { }
    public void SetIdleAnimation(string name, float speed, Action? startAction = null) { }
    public void SetIdleAnimation(AniName name, float speed, Action? startAction = null) { }
    public void SetAttackMonsterAnimation(string name, float rate, Action<string>? eventAction = null, Action? endAction = null) { }
    public float GetDuration() => 1;
    public void StartIdleAnimation() { }
    public void RestartAnimation() { }
    public void SetMix(AniName from, AniName to, float time) { }
    public void SetMix(string from, string to, float time) { }
    public void ChangeSkin(string skin) { }
    public void SetTimeScale(float speed) { }
    public void SetStiff(float time) { }
    public void EndStiff() { }
    public void Step(double seconds, float gameSpeed) { }
    public void SetColor(Ink color) { }
    public void SetFadeColor(Ink start, Ink end, float time) { }
}
