using System.Net;
using System.Net.Http.Headers;
using System.Text.Json;
using Wire;

/// <summary>The server itself, over HTTP and on worker threads.</summary>
public static partial class Service
{
    const double Patience = 5;
    const int MostBytes = 1 << 20;

    /// <summary>So many times as long it waits for an answer: tests share their machine with much else.</summary>
    public static double Calm { get; set; } = 1;

    static HttpClient? http;

    /// <summary>Carries the calls; a test breaks some of them off.</summary>
    public static HttpMessageHandler Carrier { set => http = new(value) { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = MostBytes }; }
    static Task<Saved?> farewell = Task.FromResult<Saved?>(null);
    /// <summary>The last save has arrived, or been given up.</summary>
    public static bool HasSaidLast => farewell.IsCompleted;
    static Action<Saved>? heard;

    sealed class Refused(Trouble why) : Exception { public Trouble Why => why; }

    /// <summary>Also while not connected. The seconds are real ones; without a token of its own the player's counts.</summary>
    public static void Far<T>(ICall<T> call, Action<T> answer, Action<Trouble> fail, double patience = Patience, string? token = null)
    {
        var sent = Send(call, Address, token ?? Cloud.Token, patience);
        Hear(async () =>
        {
            try
            {
                var result = await sent;
                return () => answer(result);
            }
            catch (Refused refusal) { return () => fail(refusal.Why); }
            catch (Exception e) when (IsSilence(e) || Faults.Outlived(e))
            {
                string why = e is OperationCanceledException ? "it doesn't answer" : e.GetBaseException().Message;
                return () => fail(new(Code.Lost) { Reason = why });
            }
        });
    }

    /// <summary>Works on a worker thread, and brings into the next frame what is to be done then for whoever sits here now. Who is broken off brings nothing.</summary>
    public static void Hear(Func<Task<Action>> work)
    {
        var he = Cloud.Who;
        Task.Run(async () =>
        {
            try { answers.Enqueue(he.WhileHere(await work())); }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException) { }
        });
    }

    /// <summary>The last word of a run. Nobody waits for the answer but <see cref="Settle"/>.</summary>
    public static void SayLast(Save call, Action<Saved> answer)
    {
        if (!IsConnected) { Answer(call); return; }
        heard = answer;
        farewell = Say();

        async Task<Saved?> Say()
        {
            try { return await Send(call, Address, Cloud.Token, Patience); }
            catch (Exception e) when (e is Refused || IsSilence(e) || Faults.Outlived(e)) { return null; } // the file has it, and the next start tells
        }
    }

    static void HearLast()
    {
        if (heard is not { } next || !farewell.IsCompleted) return;
        heard = null;
        if (farewell.Result is { } saved) next(saved);
    }

    /// <summary>Nobody there, or somebody who talks nonsense.</summary>
    static bool IsSilence(Exception e) => e is HttpRequestException or OperationCanceledException or JsonException or IOException or NotSupportedException;

    /// <summary>Saves take turns: of two from the same second the server keeps the one that comes last.</summary>
    static readonly SemaphoreSlim turn = new(1);

    /// <summary>A save has its place in the row before this returns. All the rest is done on a worker thread.</summary>
    static async Task<T> Send<T>(ICall<T> call, string address, string token, double patience)
    {
        var most = TimeSpan.FromSeconds(patience * Calm);
        using var end = new CancellationTokenSource(most);
        if (call is Save) await turn.WaitAsync(end.Token);
        var sent = Task.Run(() => Send<T>(call, address, token, end.Token));
        if (call is Save)
        {
            await Task.WhenAny(sent, Task.Delay(most / 2)); // it may hang on a dead line
            turn.Release();
        }
        return await sent;
    }

    static async Task<T> Send<T>(ICall<T> call, string address, string token, CancellationToken end)
    {
        var kind = call.GetType();
        using var request = new HttpRequestMessage(HttpMethod.Post, address + Format.PathOf(kind))
        {
            Content = new ByteArrayContent(JsonSerializer.SerializeToUtf8Bytes(call, Format.Plain.GetTypeInfo(kind)!)),
        };
        request.Content.Headers.ContentType = new("application/json");
        if (token != "") request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", token);
        if (http == null) Carrier = Line();
        using var response = await http!.SendAsync(request, end);
        var said = await response.Content.ReadAsByteArrayAsync(end);
        if (response.IsSuccessStatusCode) return Read<T>(said);
        throw (int)response.StatusCode is >= 400 and < 500 ? new Refused(Read<Trouble>(said)) : new HttpRequestException($"{response.StatusCode}");
    }

    /// <summary>It hangs up before the server does, so that no call meets a line that has just been closed.</summary>
    public static HttpMessageHandler Line() => new SocketsHttpHandler
    {
        AllowAutoRedirect = false, UseCookies = false, PooledConnectionIdleTimeout = TimeSpan.FromSeconds(5), Proxy = new Way(),
    };

    /// <summary>The system's proxy, but none to this machine: not all say so in `no_proxy`.</summary>
    sealed class Way : IWebProxy
    {
        public ICredentials? Credentials { get => HttpClient.DefaultProxy.Credentials; set => HttpClient.DefaultProxy.Credentials = value; }
        public Uri? GetProxy(Uri to) => HttpClient.DefaultProxy.GetProxy(to);
        public bool IsBypassed(Uri to) => to.IsLoopback || HttpClient.DefaultProxy.IsBypassed(to);
    }

    static T Read<T>(byte[] said) => (T?)JsonSerializer.Deserialize(said, Format.Plain.GetTypeInfo(typeof(T))!) ?? throw new JsonException();
}
