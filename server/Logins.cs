using System.Data.Common;
using Dapper;
using Microsoft.AspNetCore.Authentication;
using Microsoft.AspNetCore.Identity;
using Wire;

namespace Server;

/// <summary>
/// One player on two devices. The game opens a page here in the browser; the page sends a code to a port on which the game listens, and
/// with the code the game proves who sits there. Whoever runs the server names the providers; without one it has a page of its own.
/// </summary>
public sealed class Logins(Database database, Limits limits, IConfiguration settings)
{
    public const string OwnPage = "Mage", Guest = "Guest";
    /// <summary>The game may have to ask its player before it uses one. Without the game's secret it is worth nothing.</summary>
    const long CodeLife = 10 * 60_000;
    static readonly PasswordHasher<string> passwords = new();

    sealed record Proof(string Kind, string Subject, string? Player);

    /// <summary>Each child of the setting Logins is a provider: its Authority, Id and Secret.</summary>
    public static IEnumerable<IConfigurationSection> Providers(IConfiguration settings) => settings.GetSection("Logins").GetChildren();
    public string[] Ways { get; } = [.. Providers(settings).Select(one => one.Key).DefaultIfEmpty(OwnPage)];

    public void Map(IEndpointRouteBuilder app)
    {
        app.Open<Redeem, Identity>(Redeem);
        app.Answer<Link, Ways>(Link);
        foreach (var provider in Providers(settings))
        {
            app.MapGet("/login/" + provider.Key, (int port, string challenge) =>
                Results.Challenge(new() { RedirectUri = $"/login/back/{provider.Key}?port={port}&challenge={Uri.EscapeDataString(challenge)}" }, [provider.Key]));
            app.MapGet("/login/back/" + provider.Key, async (HttpContext http, int port, string challenge) =>
            {
                var who = await http.AuthenticateAsync(Guest);
                if (who.Principal?.FindFirst("sub")?.Value is not { } subject || who.Properties?.Items[".AuthScheme"] != provider.Key) return Failed(http.Request);
                await http.SignOutAsync(Guest);
                return Results.Redirect(await WayBack(provider.Key, subject, port, challenge));
            });
        }
    }

    /// <summary>Cancelled, perhaps. The game still shows its buttons.</summary>
    public static IResult Failed(HttpRequest request) => Results.Text(Pages.Words.For(request).Failed, statusCode: 400);

    /// <summary>To the game, and nowhere else: it listens on the same machine as the browser.</summary>
    public async Task<string> WayBack(string kind, string subject, int port, string challenge)
    {
        Refusal.Unless(port is > 1023 and < 65536 && challenge.Length is >= 43 and <= 100);
        var code = Secret.New();
        await database.Write(async db =>
        {
            await db.ExecuteAsync("delete from codes where until < @now", new { now = Database.Now });
            await db.ExecuteAsync("insert into codes values (@hash, @kind, @subject, @challenge, @until)",
                new { hash = Secret.Hash(code), kind, subject, challenge, until = Database.Now + CodeLife });
        });
        return $"http://127.0.0.1:{port}/?code={code}";
    }

    /// <summary>
    /// Uses a code up; a refusal later in the same transaction gives it back. A bad one is another trouble than a login that nobody has yet:
    /// whoever asks again, as his answer was lost, isn't new.
    /// </summary>
    async Task<Proof> Use(DbConnection db, string code, string verifier)
    {
        var found = await db.QuerySingleOrDefaultAsync<(string Kind, string Subject, string Challenge)?>(
            "delete from codes where hash = @hash and until >= @now returning kind, subject, challenge", new { hash = Secret.Hash(code), now = Database.Now });
        if (found is not { } one || !Secret.Same(one.Challenge, Secret.Hash(verifier))) throw new Refusal(Code.NotAllowed);
        var player = await db.QuerySingleOrDefaultAsync<string?>("select player from logins where kind = @Kind and subject = @Subject", new { one.Kind, one.Subject });
        return new(one.Kind, one.Subject, player);
    }

    public async Task<string?> PlayerOf(DbConnection db, string code, string verifier) => (await Use(db, code, verifier)).Player;

    /// <summary>A key for one more device. Whom nobody here knows yet signs in as a new player, and links this login to him.</summary>
    Task<Identity> Redeem(Redeem call, HttpContext http)
    {
        Limits.Take(limits.SignIns, Caller.AddressOf(http));
        var key = Secret.New();
        return database.Write(async db =>
        {
            if (await PlayerOf(db, call.Code, call.Verifier) is not { } player) throw new Refusal(Code.NotThere);
            await db.ExecuteAsync("insert into keys values (@hash, @player)", new { hash = Secret.Hash(key), player });
            return new Identity(player, key);
        });
    }

    Task<Ways> Link(Link call, Caller caller) => database.Write(async db =>
    {
        var proof = await Use(db, call.Code, call.Verifier);
        if (proof.Player != null && proof.Player != caller.Id) throw new Refusal(Code.Taken);
        await db.ExecuteAsync("insert into logins (kind, subject, player) values (@Kind, @Subject, @Id) on conflict (kind, subject) do update set player = excluded.player",
            new { proof.Kind, proof.Subject, caller.Id });
        return new Ways(await Of(db, caller.Id));
    });

    public async Task<string[]> Of(DbConnection db, string player) =>
        [.. await db.QueryAsync<string>("select distinct kind from logins where player = @player order by kind", new { player })];

    // ---- the own page
    /// <summary>Whether this name may come in with this password. A new one is written down.</summary>
    public async Task<bool> Knows(string name, string password, bool isNew, string address)
    {
        string subject = name.Trim().ToLowerInvariant();
        Limits.Take(limits.SignIns, address); // each costs the processor a while, whatever the name
        Limits.Take(limits.Passwords, address + " " + subject);
        Limits.Take(limits.PasswordsOfAll, subject);
        if (subject.Length is 0 or > 60 || password.Length is < 8 or > 200) return false;
        if (isNew)
            return await database.Write(db => db.ExecuteAsync("insert into logins (kind, subject, password) values (@OwnPage, @subject, @hash) on conflict do nothing",
                new { OwnPage, subject, hash = passwords.HashPassword(subject, password) })) == 1;
        var hash = await database.Read(db => db.QuerySingleOrDefaultAsync<string?>("select password from logins where kind = @OwnPage and subject = @subject", new { OwnPage, subject }));
        // an unknown name takes as long as a known one
        return passwords.VerifyHashedPassword(subject, hash ?? nobody, password) != PasswordVerificationResult.Failed && hash != null;
    }

    static readonly string nobody = passwords.HashPassword("", Secret.New());

    public static string PasswordOf(string name, string password) => passwords.HashPassword(name.Trim().ToLowerInvariant(), password);
}
