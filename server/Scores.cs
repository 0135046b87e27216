using System.Data.Common;
using Dapper;
using Wire;

namespace Server;

/// <summary>The rankings. The fight runs at the player's, so a score is believed as long as it can exist, and only goes up.</summary>
public sealed class Scores(Database database)
{
    const int MostShown = 50, LongestExtra = 2000;
    /// <summary>The most there is: the last stage, counted from 0, and all segments of the ghost.</summary>
    static readonly Dictionary<string, long> last = new() { ["stage"] = 1999, ["proof"] = 100 };

    public void Map(IEndpointRouteBuilder app)
    {
        app.Answer<Score, Done>(Take);
        app.Answer<Board, Ranking>(Show);
    }

    async Task<Done> Take(Score call, Caller caller)
    {
        Refusal.Unless(last.TryGetValue(call.Board, out long most) && call.Value >= 0 && call.Value <= most && call.Extra.Length <= LongestExtra);
        // an equal one renews the card and keeps its place
        int taken = await database.Write(db => db.ExecuteAsync("""
            insert into scores select @board, id, @Value, @now, @Extra from players where id = @Id and removed is null and unranked = 0 on conflict (board, player) do update
                set at = case when scores.score = excluded.score then scores.at else excluded.at end, score = excluded.score, extra = excluded.extra
                where scores.score <= excluded.score
            """, new { board = caller.BoardOf(call.Board), caller.Id, call.Value, now = Database.Now, call.Extra }));
        return taken > 0 ? new() : throw new Refusal(Code.NotHigher);
    }

    async Task<Ranking> Show(Board call, Caller caller)
    {
        Refusal.Unless(last.ContainsKey(call.Kind) && call.Top is >= 0 and <= MostShown);
        var board = caller.BoardOf(call.Kind);
        return await database.Read(async db =>
        {
            var best = await db.QueryAsync<(string Player, string Name, long Value, string Extra)>("""
                select s.player, p.name, s.score, s.extra from scores s join players p on p.id = s.player
                where s.board = @board order by s.score desc, s.at limit @Top
                """, new { board, call.Top });
            return new Ranking([.. best.Select((one, i) => new Entry(one.Player, one.Name, i + 1, one.Value, one.Extra))], await Own(db, board, caller.Id));
        });
    }

    public static async Task<Entry?> Own(DbConnection db, string board, string player)
    {
        var own = await db.QuerySingleOrDefaultAsync<(string Name, long Score, long At, string Extra)?>(
            "select p.name, s.score, s.at, s.extra from scores s join players p on p.id = s.player where s.board = @board and s.player = @player", new { board, player });
        if (own is not { } one) return null;
        // two counts: a single one with "or" reads the whole board
        long ahead = await db.ExecuteScalarAsync<long>("""
            select (select count(*) from scores where board = @board and score > @Score) + (select count(*) from scores where board = @board and score = @Score and at < @At)
            """, new { board, one.Score, one.At });
        return new(player, one.Name, 1 + ahead, one.Score, one.Extra);
    }
}
