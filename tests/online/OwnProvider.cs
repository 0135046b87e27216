using System.Buffers.Text;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tests.Online;

/// <summary>A provider of logins as others run them: it asks nobody for a password, and can be made to lie.</summary>
public sealed class OwnProvider : IDisposable
{
    public const string Id = "mage", Secret = "only the server knows";

    readonly HttpListener listener = new();
    readonly Dictionary<string, (string Nonce, string Challenge)> codes = [];
    (string Name, RSA Key) seal = ("first", RSA.Create(2048));

    public string Url { get; }
    /// <summary>Who sits in front of the browser.</summary>
    public string Subject { get; set; } = "anna";
    /// <summary>Changes the head and the body of the next proofs, and says with which key they are signed, if at all.</summary>
    public Func<JsonObject, JsonObject, RSA, RSA?> Lie { get; set; } = (_, _, own) => own;

    public OwnProvider()
    {
        Url = $"http://127.0.0.1:{OwnServer.FreePort()}";
        listener.Prefixes.Add(Url + "/");
        listener.Start();
        Task.Run(async () => { while (listener.IsListening) Answer(await listener.GetContextAsync()); });
    }

    /// <summary>From now on it signs with another key, and publishes only that.</summary>
    public void ChangeKey() => seal = (seal.Name + "+", RSA.Create(2048));

    void Answer(HttpListenerContext visit)
    {
        var asked = visit.Request.QueryString;
        object? answer = null;
        switch (visit.Request.Url!.AbsolutePath)
        {
            case "/.well-known/openid-configuration":
                answer = new { issuer = Url, authorization_endpoint = Url + "/login", token_endpoint = Url + "/token", jwks_uri = Url + "/keys",
                    response_types_supported = new[] { "code" }, subject_types_supported = new[] { "public" }, id_token_signing_alg_values_supported = new[] { "RS256" } };
                break;
            case "/keys":
                var open = seal.Key.ExportParameters(false);
                answer = new { keys = new[] { new { kty = "RSA", use = "sig", alg = "RS256", kid = seal.Name, n = Base64Url.EncodeToString(open.Modulus), e = Base64Url.EncodeToString(open.Exponent) } } };
                break;
            case "/login":
                string code = Guid.NewGuid().ToString("N");
                codes[code] = (asked["nonce"]!, asked["code_challenge"]!);
                visit.Response.Redirect($"{asked["redirect_uri"]}?code={code}&state={Uri.EscapeDataString(asked["state"]!)}");
                break;
            case "/token":
                using (var text = new StreamReader(visit.Request.InputStream))
                {
                    var form = text.ReadToEnd().Split('&').Select(one => one.Split('=')).ToDictionary(one => one[0], one => Uri.UnescapeDataString(one[1].Replace('+', ' ')));
                    if (form["client_secret"] == Secret && codes.Remove(form["code"], out var known) &&
                        known.Challenge == Base64Url.EncodeToString(SHA256.HashData(Encoding.ASCII.GetBytes(form["code_verifier"]))))
                        answer = new { access_token = "unused", token_type = "Bearer", id_token = Proof(known.Nonce) };
                    else visit.Response.StatusCode = 400;
                }
                break;
            default: visit.Response.StatusCode = 404; break;
        }
        visit.Response.ContentType = "application/json";
        visit.Response.Close(answer == null ? [] : JsonSerializer.SerializeToUtf8Bytes(answer), true);
    }

    string Proof(string nonce)
    {
        long now = DateTimeOffset.UtcNow.ToUnixTimeSeconds();
        var head = new JsonObject { ["alg"] = "RS256", ["kid"] = seal.Name, ["typ"] = "JWT" };
        var body = new JsonObject { ["iss"] = Url, ["aud"] = Id, ["sub"] = Subject, ["nonce"] = nonce, ["iat"] = now, ["exp"] = now + 600 };
        var key = Lie(head, body, seal.Key);
        string text = Base64Url.EncodeToString(Encoding.UTF8.GetBytes(head.ToJsonString())) + "." + Base64Url.EncodeToString(Encoding.UTF8.GetBytes(body.ToJsonString()));
        return text + "." + (key == null ? "" : Base64Url.EncodeToString(key.SignData(Encoding.ASCII.GetBytes(text), HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1)));
    }

    public void Dispose() => listener.Close();
}
