namespace Single;

/// <summary>While the server thinks.</summary>
public partial class Popup
{
    Waiting waitPopUp = null!;
    bool waitServer;
    float waitServerTime;

    public static void SetWait(bool active)
    {
        if (_instance is { } canvas) (canvas.waitServer, canvas.waitServerTime) = (active, 0);
    }

    void UpdateWait(float time)
    {
        waitPopUp.Active = waitServer;
        if (waitServer) waitPopUp.Look(waitServerTime += time);
    }

    /// <summary>The five elements hop one after the other. Nothing can be clicked; an answer that comes at once darkens nothing.</summary>
    sealed class Waiting : Control
    {
        const float Patience = .25f;

        readonly Control[] hopping;

        public Waiting()
        {
            (Name, Size) = ("Waiting", Design);
            (Pin, Solid) = (Pin.All, true);
            Add(new Fill { Size = Design, Pin = Pin.All, Ink = Theme.Veil });
            Add(new Glow(1480, 720, 520, "#c8b8ff", .35f) { Pin = Pin.Middle });
            hopping = new Control[5];
            for (int i = 0; i < hopping.Length; i++)
            {
                var element = (Entity.ElementType)(i + 1);
                hopping[i] = Add(new Picture { Piece = $"Element/{element}", Area = new(1102 + i * 160, 682, 116, 116), Pin = Pin.Middle });
            }
        }

        public void Look(float time)
        {
            Alpha = Math.Clamp((time - Patience) / .15f, 0, 1);
            for (int i = 0; i < hopping.Length; i++)
                hopping[i].Shift = new(0, -70 * MathF.Max(0, MathF.Sin(time * 6 - i * .9f)));
        }
    }
}
