using System.Text.Json;
using Wire;

namespace Single;

/// <summary>
/// The line on which the server speaks by itself. It is open as long as somebody plays, also while he doesn't want to hear the others: he may go on
/// at another computer, and this one has to know. It comes back by itself and says nothing of that.
/// </summary>
public partial class Cloud
{
    const double FirstPause = 1, LongestPause = 60;

    static Action? hangUp;
    /// <summary>Whose it is, and whether the talk of the others comes along.</summary>
    static (string Token, bool Talks) line;
    static double pause = FirstPause, waits;
    /// <summary>It comes through. One that is exchanged for the next hasn't broken.</summary>
    public static bool HasLine { get; internal set; }

    static void KeepLine(double seconds)
    {
        bool wanted = CloudStart && Service.IsConnected && Token != "";
        var now = (Token, Chat.IsChatEnable);
        if (hangUp != null && (!wanted || now != line)) HangUp();
        if (Chat.IsOnLine) Chat.Greet();
        if (hangUp != null || !wanted || (waits -= seconds) > 0) return;
        line = now;
        hangUp = Service.Listen(line.Talks, () =>
        {
            pause = FirstPause;
            HasLine = true;
        }, Hear, () =>
        {
            HasLine = false;
            (hangUp, waits) = (null, pause);
            pause = Math.Min(pause * 2, LongestPause);
        });
    }

    static void HangUp()
    {
        hangUp?.Invoke();
        (hangUp, waits, pause) = (null, 0, FirstPause);
    }

    static void Hear(string kind, string text)
    {
        try
        {
            switch (kind)
            {
                case "line" when JsonSerializer.Deserialize(text, Format.Plain.Line) is { } said: Chat.Take(said); break;
                case "notice" when JsonSerializer.Deserialize(text, Format.Plain.Notice) is { } notice: Popup.SystemPopUp(Tags.Escape(notice.Text), 5); break;
                // he signs in elsewhere, and goes on there from this very second
                case "save": SetSaveTime(0); break;
                // it may mean one of this game's own earlier tokens: asked once more, the server says whom, and why
                case "leave": Renew(() => { }); break;
            }
        }
        catch (JsonException) { Faults.Report($"The server says a '{kind}' that can't be read"); }
    }
}
