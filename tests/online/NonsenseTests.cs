using System.Text.RegularExpressions;
using Single;
using Single.Manager;

namespace Tests.Online;

/// <summary>A server that talks nonsense, by a fault of its own or on purpose.</summary>
public abstract class NonsenseTests(OwnServer server) : IDisposable
{
    readonly OwnPlayer owner = new();
    readonly Func<CanvasUI> title = Scenes.All[Load.SceneName.Title];

    sealed class Nonsense(Random dice) : DelegatingHandler(Service.Line())
    {
        static readonly string[] odd = ["null", "-1", "99999999999999999999", "\"\"", "\"<size=900%>\"", "[]", "{}", "\"9999-12-31T23:59:59Z\"", "true", "1e999"];

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            var response = await base.SendAsync(request, end);
            string said = await response.Content.ReadAsStringAsync(end);
            lock (dice)
            {
                if (dice.Next(3) == 0) said = said[..dice.Next(said.Length + 1)];
                else if (dice.Next(3) > 0) said = Regex.Replace(said, @"(?<=:)(""[^""]*""|[\d.]+|true|false|\[\])", value => dice.Next(4) == 0 ? odd[dice.Next(odd.Length)] : value.Value);
                if (dice.Next(6) == 0) response.StatusCode = (System.Net.HttpStatusCode)dice.Next(200, 600);
            }
            response.Content = new StringContent(said);
            return response;
        }
    }

    [Fact]
    public void Whatever_a_server_answers_the_game_goes_on()
    {
        const int starts = 100;
        Service.Asked = server.Url;
        Storage.Secrets.Set("Player", $"{Guid.NewGuid():N}"); // or he would be asked who he is
        Machine.Open();
        for (int start = 0; start <= starts; start++)
        {
            Service.Carrier = start < starts ? new Nonsense(new(start)) : Service.Line();
            var world = new World();
            App.Start(world);
            for (var end = DateTime.UtcNow.AddSeconds(1); !Cloud.CloudStart && DateTime.UtcNow < end && !world.Ended; Thread.Yield()) world.Advance(.3);
            if (Cloud.CloudStart)
            {
                TimeManager.EndDelayTime(TimeManager.DelayType.TimeCheck);
                TimeManager.EndDelayTime(TimeManager.DelayType.RefreshToken);
                Cloud.SaveData(true, () => { });
                for (int i = 0; i < 100; i++) { world.Advance(.05); Thread.Yield(); }
            }
            if (start == starts) Assert.True(Cloud.CloudStart);
            world.End();
            Service.Settle();
            App.End();
        }
    }

    public void Dispose()
    {
        Scenes.All[Load.SceneName.Title] = title;
        owner.Dispose();
    }
}

public sealed class FileNonsenseTests(InFile there) : NonsenseTests(there.Server), IClassFixture<InFile>;
public sealed class PostgresNonsenseTests(InPostgres there) : NonsenseTests(there.Server), IClassFixture<InPostgres>;
