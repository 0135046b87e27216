using System.Buffers.Text;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Wire;

namespace Tests.Online;

/// <summary>Somebody comes in by a login that he has elsewhere.</summary>
public sealed class ProviderTests : IDisposable
{
    const string Verifier = "what only this game knows, and nobody who reads along";

    readonly OwnProvider provider = new();
    readonly OwnServer server;

    public ProviderTests() => server = new(null, ("Logins:Google:Authority", provider.Url), ("Logins:Google:Id", OwnProvider.Id), ("Logins:Google:Secret", OwnProvider.Secret),
        ("Limits:SignIns", "1000"), ("Limits:Accounts", "1000"));

    public void Dispose()
    {
        server.Dispose();
        provider.Dispose();
    }

    /// <summary>What a browser does with cookies matters here: those for other sites must be marked as safe, or they are dropped.</summary>
    sealed class Browser : IDisposable
    {
        readonly HttpClient http = new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false });
        readonly Dictionary<string, string> cookies = [];

        /// <summary>Where it is led in the end, or null when a page stays that leads nowhere.</summary>
        public string? Follow(string address, Func<string, string>? bend = null)
        {
            for (int steps = 0; steps < 10; steps++)
            {
                if (address.Contains("/?code=")) return address; // the game listens there
                using var request = new HttpRequestMessage(HttpMethod.Get, address);
                if (cookies.Count > 0) request.Headers.Add("Cookie", string.Join("; ", cookies.Select(one => $"{one.Key}={one.Value}")));
                using var response = http.Send(request);
                foreach (string cookie in response.Headers.TryGetValues("Set-Cookie", out var set) ? set : [])
                {
                    var (name, value) = (cookie.Split('=')[0], cookie.Split(';')[0].Split('=', 2)[1]);
                    bool others = cookie.Contains("samesite=none", StringComparison.OrdinalIgnoreCase), safe = cookie.Contains("secure", StringComparison.OrdinalIgnoreCase);
                    if (value == "") cookies.Remove(name);
                    else if (!others || safe) cookies[name] = value;
                }
                Page = new StreamReader(response.Content.ReadAsStream()).ReadToEnd();
                Status = response.StatusCode;
                if (response.Headers.Location is not { } next) return null;
                address = new Uri(new Uri(address), next).ToString();
                address = bend?.Invoke(address) ?? address;
            }
            return null;
        }

        public string Page { get; private set; } = "";
        public HttpStatusCode Status { get; private set; }
        public void Dispose() => http.Dispose();
    }

    string Way => $"{server.Url}/login/Google?port=50000&challenge={Base64Url.EncodeToString(SHA256.HashData(Encoding.UTF8.GetBytes(Verifier)))}";

    string? Code(Func<string, string>? bend = null)
    {
        using var browser = new Browser();
        string? back = browser.Follow(Way, bend);
        if (back == null) Assert.Equal((HttpStatusCode.BadRequest, "That didn’t work. You can try again from the game."), (browser.Status, browser.Page));
        return back?.Split("code=")[1];
    }

    [Fact]
    public void A_login_from_elsewhere_opens_the_same_adventure_on_every_computer()
    {
        var one = new Friend(server).SignIn();
        Assert.Equal(["Google"], one.Ask<Status, ServerState>(new()).Ways);
        Assert.Equal(["Google"], one.Ask<Link, Ways>(new(Code()!, Verifier)).Linked);
        string code = Code()!;
        Assert.Equal(Wire.Code.NotAllowed, one.Refused<Redeem, Identity>(new(code, "a guess")).Code);
        Assert.Equal(one.Id, one.Ask<Redeem, Identity>(new(code, Verifier)).Player);
        Assert.Equal(Wire.Code.NotAllowed, one.Refused<Redeem, Identity>(new(code, Verifier)).Code); // once

        provider.ChangeKey();
        string? fresh = Code();
        for (int tries = 0; fresh == null && tries < 20; tries++) // whom the new key surprises, it asks to try again
        {
            Thread.Sleep(100);
            fresh = Code();
        }
        Assert.Equal(one.Id, one.Ask<Redeem, Identity>(new(fresh!, Verifier)).Player);

        provider.Subject = "bert";
        Assert.Equal(Wire.Code.NotThere, one.Refused<Redeem, Identity>(new(Code()!, Verifier)).Code);
    }

    [Fact]
    public void A_proof_that_is_not_sound_leads_nowhere()
    {
        Assert.NotNull(Code());
        var lies = new Dictionary<string, Func<JsonObject, JsonObject, RSA, RSA?>>
        {
            ["for somebody else"] = (_, body, own) => { body["aud"] = "another game"; return own; },
            ["from somebody else"] = (_, body, own) => { body["iss"] = "https://elsewhere.example"; return own; },
            ["too old"] = (_, body, own) => { body["exp"] = DateTimeOffset.UtcNow.ToUnixTimeSeconds() - 3600; return own; },
            ["of another visit"] = (_, body, own) => { body["nonce"] = "0"; return own; },
            ["of no visit"] = (_, body, own) => { body.Remove("nonce"); return own; },
            ["of nobody"] = (_, body, own) => { body.Remove("sub"); return own; },
            ["not signed"] = (head, _, _) => { head["alg"] = "none"; return null; },
            ["with its signature cut off"] = (_, _, _) => null,
            ["signed by somebody else"] = (_, _, _) => RSA.Create(2048),
            ["by an unknown key"] = (head, _, _) => { head["kid"] = "unknown"; return RSA.Create(2048); },
        };
        var believed = new List<string>();
        foreach (var (name, lie) in lies)
        {
            provider.Lie = lie;
            if (Code() != null) believed.Add(name);
        }
        provider.Lie = (_, _, own) => own;
        if (Code(address => address.Replace("state=", "state=x")) != null) believed.Add("another state");
        if (Code(address => address.Replace("?code=", "?error=access_denied&was=")) != null) believed.Add("cancelled");
        Assert.Empty(believed);
        Assert.NotNull(Code());
    }
}
