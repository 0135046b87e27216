using System.Net;
using System.Net.Sockets;

namespace Single;

/// <summary>
/// Proving who sits here, as native programs do it: the server's page opens in the browser, and sends a code back to a port on which only
/// this game listens. The code is worth nothing without the secret that the game keeps.
/// </summary>
public partial class Cloud
{
    static readonly TimeSpan PageLife = TimeSpan.FromMinutes(10), PortLife = TimeSpan.FromHours(1);

    /// <summary>
    /// Whoever closes the page finds the buttons as they were. Only the last page counts, for some minutes, and as long as he sits here who has opened it:
    /// whoever finishes another one within the hour reads there that it was in vain.
    /// </summary>
    static void Prove(Login way, Action<Wire.Redeem> proven)
    {
        int port = FreePort();
        string verifier = Wire.Secret.New(), done = Word.GetSentence(Word.Sentence.Login_Done), late = Word.GetSentence(Word.Sentence.Login_Late);
        var (he, page, end) = (Who, new HttpListener { Prefixes = { $"http://127.0.0.1:{port}/" } }, TimeManager.DeviceTime + PageLife);
        he.Page = verifier;
        page.Start();
        Service.Hear(async () =>
        {
            using (page)
            using (new Timer(_ => page.Abort(), null, PortLife, Timeout.InfiniteTimeSpan))
                while (true)
                {
                    var visit = await page.GetContextAsync();
                    string? code = visit.Request.QueryString["code"];
                    bool counts = he == Who && he.Page == verifier && TimeManager.DeviceTime < end;
                    visit.Response.ContentType = "text/plain; charset=utf-8";
                    visit.Response.StatusCode = code == null ? 404 : 200; // browsers ask for icons too
                    visit.Response.Close(code == null ? [] : System.Text.Encoding.UTF8.GetBytes(counts ? done : late), true);
                    if (code != null) return () => { if (counts) proven(new(code, verifier)); };
                }
        });
        Scene.Configure.Browse($"{Service.Address}/login/{way}?port={port}&challenge={Wire.Secret.Hash(verifier)}&language={Word.PageLanguage}");
    }

    static int FreePort()
    {
        using var any = new TcpListener(IPAddress.Loopback, 0);
        any.Start();
        return ((IPEndPoint)any.LocalEndpoint).Port;
    }
}
