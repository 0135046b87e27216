using System.Data.Common;
using System.Net;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.DataProtection;
using Microsoft.AspNetCore.HttpOverrides;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;

namespace Server;

/// <summary>The server itself: what it is made of, and where it listens.</summary>
public static class App
{
    const string Here = "http://127.0.0.1:7710";

    public static async Task<int> Run(Database database, IConfiguration settings)
    {
        await database.Prepare();
        var builder = WebApplication.CreateSlimBuilder();
        builder.Configuration.AddConfiguration(settings);
        // only what goes wrong: no line holds a token, a key or what somebody said
        bool listens = false;
        builder.Logging.AddFilter((source, level) => level >= LogLevel.Warning && source switch
        {
            "Microsoft.Extensions.Hosting.Internal.Host" => listens, // why it can't start is one sentence
            "Microsoft.AspNetCore.Server.Kestrel.Connections" => level > LogLevel.Warning, // whoever is turned away could fill the disk with it
            "Microsoft.AspNetCore.DataProtection.KeyManagement.XmlKeyManager" => level > LogLevel.Warning, // the keys of forms lie open, as all beside them
            _ => true,
        });
        // Urls would keep the certificate of their start: endpoints take a renewed one while they run
        string[] ends = [.. settings.GetSection("Kestrel:Endpoints").GetChildren().Select(one => one["Url"] ?? one.Key)];
        if (ends.Length == 0)
        {
            ends = (settings["Urls"] ?? Here).Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            builder.Configuration.AddInMemoryCollection(ends.Select((url, i) => KeyValuePair.Create($"Kestrel:Endpoints:{i}:Url", (string?)url)));
            builder.WebHost.UseUrls(); // said twice, they are a warning
        }
        string where = string.Join(", ", ends);
        // the game beside it needs a door of its own then: a certificate for the server's name is none for 127.0.0.1
        if (!ends.Any(IsBeside))
        {
            var door = new IPEndPoint(IPAddress.Loopback, where.Contains(":7710") ? 0 : 7710);
            builder.WebHost.ConfigureKestrel(web => web.Listen(door));
            builder.Services.Configure<SocketTransportOptions>(web => web.CreateBoundListenSocket = end =>
            {
                try { return SocketTransportOptions.CreateDefaultBoundListenSocket(end); }
                catch (SocketException) when (end == door) { return SocketTransportOptions.CreateDefaultBoundListenSocket(new IPEndPoint(door.Address, 0)); } // another server has it
            });
        }
        builder.WebHost.UseKestrelHttpsConfiguration().ConfigureKestrel(web =>
        {
            web.Limits.MaxConcurrentConnections = MostConnections();
            // whoever says nothing, or only half of it, makes room for others
            (web.Limits.KeepAliveTimeout, web.Limits.RequestHeadersTimeout) = (TimeSpan.FromSeconds(8), TimeSpan.FromSeconds(5));
        });

        var services = builder.Services;
        services.AddSingleton(database).AddSingleton<Limits>().AddSingleton<Accounts>().AddSingleton<Logins>()
            .AddSingleton<Saves>().AddSingleton<Scores>().AddSingleton<Gifts>().AddSingleton<Chat>()
            .AddSingleton<Streams>().AddHostedService(all => all.GetRequiredService<Streams>())
            .AddSingleton<Choices>().AddHostedService(all => all.GetRequiredService<Choices>());
        // whoever has sent only half of a call by then would keep it running for half a minute
        services.Configure<HostOptions>(host => host.ShutdownTimeout = TimeSpan.FromSeconds(2));
        // a page that is open stays good over a restart, and whichever server of several answers next
        services.AddDataProtection().SetApplicationName("Mage").AddKeyManagementOptions(keys => keys.XmlRepository = new PageKeys(database));
        services.AddRazorPages(pages => pages.RootDirectory = "/Pages");
        IPAddress[] proxies = [.. (settings.GetSection("Proxies").Get<string[]>() ?? [])
            .Select(one => IPAddress.TryParse(one, out var address) ? address : throw new Desk.Complaint($"Proxies: '{one}' is no address."))];
        services.Configure<ForwardedHeadersOptions>(proxy =>
        {
            proxy.ForwardedHeaders = ForwardedHeaders.XForwardedFor | ForwardedHeaders.XForwardedProto;
            foreach (var address in proxies) proxy.KnownProxies.Add(address);
        });
        var logins = services.AddAuthentication(Logins.Guest).AddCookie(Logins.Guest, cookie => cookie.ExpireTimeSpan = TimeSpan.FromMinutes(5));
        foreach (var provider in Logins.Providers(settings))
            logins.AddOpenIdConnect(provider.Key, way =>
            {
                (way.Authority, way.ClientId, way.ClientSecret) = (provider["Authority"], provider["Id"], provider["Secret"]);
                (way.ResponseType, way.SignInScheme, way.MapInboundClaims) = ("code", Logins.Guest, false);
                way.CallbackPath = "/login/from/" + provider.Key;
                // a provider on this machine is a test's
                way.RequireHttpsMetadata = !(Uri.TryCreate(way.Authority, UriKind.Absolute, out var at) && at.IsLoopback);
                way.Scope.Clear();
                way.Scope.Add("openid");
                way.Events.OnRedirectToIdentityProvider = page =>
                {
                    page.ProtocolMessage.UiLocales = Pages.Words.For(page.Request).Code;
                    return Task.CompletedTask;
                };
                // the framework believes an unsigned proof, as it comes straight from the provider
                way.Events.OnTokenValidated = proof =>
                {
                    if (proof.SecurityToken.RawSignature.Length == 0) proof.Fail("The proof isn't signed");
                    return Task.CompletedTask;
                };
                way.Events.OnRemoteFailure = async failure =>
                {
                    failure.HandleResponse();
                    await Logins.Failed(failure.Request).ExecuteAsync(failure.HttpContext);
                };
            });

        await using var app = builder.Build();
        app.UseForwardedHeaders();
        app.Use(async (http, next) =>
        {
            try { await next(http); }
            catch (OperationCanceledException e) when (e.InnerException is ConnectionAbortedException) { } // the server ends, and half of the request never came
            catch (DbException e) when (!http.Response.HasStarted)
            {
                database.Report(e);
                http.Response.StatusCode = StatusCodes.Status503ServiceUnavailable; // the game plays on and asks again
            }
        });
        app.UseAuthentication();
        await app.Services.GetRequiredService<Choices>().Look();
        app.MapRazorPages();
        app.Services.GetRequiredService<Accounts>().Map(app);
        app.Services.GetRequiredService<Logins>().Map(app);
        app.Services.GetRequiredService<Saves>().Map(app);
        app.Services.GetRequiredService<Scores>().Map(app);
        app.Services.GetRequiredService<Gifts>().Map(app);
        app.Services.GetRequiredService<Chat>().Map(app);
        app.Services.GetRequiredService<Streams>().Map(app);

        try { await app.StartAsync(); }
        catch (Exception e) { throw new Desk.Complaint($"The server can't listen on {where}: {e.GetBaseException().Message}"); }
        listens = true;
        // a terminal that is closed ends it as Ctrl+C does
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, signal => { signal.Cancel = true; app.Lifetime.StopApplication(); });
        // taken down before the next server can listen there, and put up its own
        app.Lifetime.ApplicationStopping.Register(new Address(app.Urls.First(IsBeside)).Dispose);
        Console.WriteLine("Listening on " + string.Join(", ", app.Urls).Replace("[::]", "*"));
        await app.WaitForShutdownAsync();
        return 0;
    }

    /// <summary>The game beside the server can come in there. Whatever is written in another way only costs one door more.</summary>
    static bool IsBeside(string url) => new[] { "127.0.0.1", "localhost", "*", "[::]", "0.0.0.0" }.Any(host => url.StartsWith($"http://{host}:", StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// Without a free file handle the runtime ends at once, and anybody can open connections: so there are never more than this. What is left
    /// is for files, for the database, and for those who are just being turned away.
    /// </summary>
    static long? MostConnections()
    {
        const string limits = "/proc/self/limits", files = "Max open files";
        if (!File.Exists(limits)) return null; // only Linux tells it so
        string? most = File.ReadLines(limits).FirstOrDefault(line => line.StartsWith(files))?[files.Length..].Split(' ', StringSplitOptions.RemoveEmptyEntries)[0];
        return long.TryParse(most, out long handles) ? Math.Max(1, (handles - 300) * 6 / 10) : null;
    }
}
