using System.Net;
using System.Net.Sockets;

namespace Single;

/// <summary>
/// Proving who sits here, as native programs do it: the server's page opens in the browser, and sends a code back to a port on which only
/// this game listens. The code is worth nothing without the secret that the game keeps.
/// </summary>
public partial class Cloud
{
    static readonly TimeSpan PageLife = TimeSpan.FromMinutes(10);
    static HttpListener? page;

    /// <summary>A new try takes the place of the one before. Whoever closes the page finds the buttons as they were.</summary>
    static void Prove(Login way, Action<string, string> proven)
    {
        int port = FreePort();
        string verifier = Wire.Secret.New(), done = Word.GetSentence(Word.Sentence.Login_Done);
        ClosePage();
        var mine = page = new();
        mine.Prefixes.Add($"http://127.0.0.1:{port}/");
        mine.Start();
        Tool.DelayAction((float)PageLife.TotalSeconds, () => { if (page == mine) ClosePage(); });
        Service.Hear(async () =>
        {
            while (true)
            {
                var visit = await mine.GetContextAsync();
                string? code = visit.Request.QueryString["code"];
                visit.Response.ContentType = "text/plain; charset=utf-8";
                visit.Response.StatusCode = code == null ? 404 : 200; // browsers ask for icons too
                visit.Response.Close(code == null ? [] : System.Text.Encoding.UTF8.GetBytes(done), true);
                if (code != null) return () => { ClosePage(); proven(code, verifier); };
            }
        });
        Scene.Configure.Browse($"{Service.Address}/login/{way}?port={port}&challenge={Wire.Secret.Hash(verifier)}");
    }

    static void ClosePage()
    {
        page?.Abort();
        page = null;
    }

    static int FreePort()
    {
        using var any = new TcpListener(IPAddress.Loopback, 0);
        any.Start();
        return ((IPEndPoint)any.LocalEndpoint).Port;
    }
}
