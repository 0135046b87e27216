using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Microsoft.AspNetCore.Http.Features;
using Npgsql;
using Wire;

namespace Server;

/// <summary>From a request to a call and back: each group of calls signs up what it answers.</summary>
public static class Calls
{
    const int Most = 16 << 10, MostOfSave = 64 << 10;

    /// <summary>For everybody.</summary>
    public static void Open<TCall, TAnswer>(this IEndpointRouteBuilder app, Func<TCall, HttpContext, Task<TAnswer>> answer) where TCall : ICall<TAnswer>
    {
        _ = (Info<TCall>(), Info<TAnswer>()); // whoever forgets one hears of it when the server starts
        app.MapPost(Format.PathOf(typeof(TCall)), async http =>
        {
            try
            {
                if (http.Features.Get<IHttpMaxRequestBodySizeFeature>() is { IsReadOnly: false } size)
                    size.MaxRequestBodySize = typeof(TCall) == typeof(Save) ? MostOfSave : Most;
                var call = await JsonSerializer.DeserializeAsync(http.Request.Body, Info<TCall>(), http.RequestAborted)
                    ?? throw new Refusal(Code.Senseless);
                await Write(http, await answer(call, http));
            }
            catch (Refusal refusal) { await Refuse(http, refusal); }
            // too long, broken off, no JSON at all, or letters that no database takes
            catch (Exception e) when (e is JsonException or BadHttpRequestException or PostgresException { SqlState: PostgresErrorCodes.CharacterNotInRepertoire }) { await Refuse(http, new(Code.Senseless)); }
        });
    }

    /// <summary>For whoever has signed in.</summary>
    public static void Answer<TCall, TAnswer>(this IEndpointRouteBuilder app, Func<TCall, Caller, Task<TAnswer>> answer) where TCall : ICall<TAnswer>
    {
        var (database, limits) = (app.ServiceProvider.GetRequiredService<Database>(), app.ServiceProvider.GetRequiredService<Limits>());
        app.Open<TCall, TAnswer>(async (call, http) =>
        {
            var caller = await Caller.Of(http.Request, database);
            Limits.Take(limits.Calls, caller.Id);
            return await answer(call, caller);
        });
    }

    static JsonTypeInfo<T> Info<T>() => (JsonTypeInfo<T>)Format.Plain.Options.GetTypeInfo(typeof(T));

    static Task Write<T>(HttpContext http, T answer)
    {
        http.Response.ContentType = "application/json";
        return JsonSerializer.SerializeAsync(http.Response.Body, answer, Info<T>(), http.RequestAborted);
    }

    public static Task Refuse(HttpContext http, Refusal refusal)
    {
        http.Response.StatusCode = refusal.Status;
        return Write(http, refusal.Trouble);
    }
}
