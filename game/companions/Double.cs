/// <summary>Somebody who comes with a dragon's cast and goes with it. It stands in the fight by itself.</summary>
public sealed class Double(string figure) : Body(figure, figure, idle: null)
{
    /// <summary>Small ones and copies stand in the light of whom they came with.</summary>
    public override float Light => GetColor().A > 0 ? .08f : 0;

    public void Appear(Vector3 at, bool flip, string clip, float fades = 0, Action<string>? heard = null)
    {
        Halt();
        Active = true;
        Position = at;
        Settle();
        SetFlip(flip);
        SetTimeScale(GameManager.GameSpeed);
        rigController.Actor.Streaks = true;
        SetColor(fades > 0 ? Ink.Clear : Ink.White);
        if (fades > 0) DoColor(Ink.White, fades);
        rigController.SetAnimation(clip, 1, heard);
    }

    public void Vanish(float fades)
    {
        DoColor(Ink.Clear, fades);
        SetDelayAction(fades, () => Active = false);
    }
}
