using System.Net.Http.Headers;

/// <summary>The line on which the server speaks by itself, as long as it stays open.</summary>
public static partial class Service
{
    /// <summary>It gives a sign of life each 20 seconds.</summary>
    static readonly TimeSpan silence = TimeSpan.FromSeconds(45);

    /// <summary>`talks`: with what is said in the chat. `heard` gets each event's name and text; `end` tells that the line has broken. Who hangs up hears no more of it.</summary>
    public static Action Listen(bool talks, Action open, Action<string, string> heard, Action end)
    {
        var hung = new CancellationTokenSource();
        var (address, token) = (Address, Cloud.Token);
        Task.Run(async () =>
        {
            try
            {
                using var request = new HttpRequestMessage(HttpMethod.Get, address + "/v1/events" + (talks ? "" : "?quiet"));
                request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", token);
                if (http == null) Carrier = Line();
                using var patience = CancellationTokenSource.CreateLinkedTokenSource(hung.Token);
                patience.CancelAfter(silence);
                using var response = await http!.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, patience.Token);
                response.EnsureSuccessStatusCode();
                Tell(open);
                using var reader = new StreamReader(await response.Content.ReadAsStreamAsync(patience.Token));
                string name = "";
                while (await reader.ReadLineAsync(patience.Token) is { } line)
                {
                    patience.CancelAfter(silence);
                    if (line.StartsWith("event: ", StringComparison.Ordinal)) name = line[7..];
                    else if (line.StartsWith("data: ", StringComparison.Ordinal)) { string kind = name; Tell(() => heard(kind, line[6..])); }
                }
            }
            catch (Exception e) when (IsSilence(e) || Faults.Outlived(e)) { }
            Tell(end);
        });
        return hung.Cancel;

        void Tell(Action what) => answers.Enqueue(() => { if (!hung.IsCancellationRequested) what(); });
    }
}
