using System.CommandLine;
using System.Text.Json;
using Dapper;
using Wire;

namespace Server.Desk;

/// <summary>Mails and coupons. What they hold is checked when they are made, not when somebody is glad of them.</summary>
public static class Presents
{
    static readonly Argument<string[]> things = new("items") { Description = "Dia=500 Gold=10000 …", Arity = ArgumentArity.OneOrMore };
    static readonly Option<int> days = new("--days") { Description = "good for so many", DefaultValueFactory = _ => 30 };

    static string Items(ParseResult given)
    {
        var items = new Dictionary<string, int>();
        foreach (var text in given.GetValue(things)!)
        {
            var parts = text.Split('=');
            if (parts.Length != 2 || !Enum.TryParse<PostBox.Reward>(parts[0], out var kind) || kind.ToString() != parts[0] || kind is PostBox.Reward.None or PostBox.Reward.NumOf)
                throw new Complaint($"'{text}' is nothing that a mail can hold. It can: {string.Join(", ", Enum.GetValues<PostBox.Reward>().Where(one => one is not (PostBox.Reward.None or PostBox.Reward.NumOf)))}");
            if (!int.TryParse(parts[1], out int count) || count <= 0) throw new Complaint($"'{text}': how many?");
            if (!items.TryAdd(parts[0], count)) throw new Complaint($"{parts[0]} stands there twice.");
        }
        return JsonSerializer.Serialize(items, Format.Plain.DictionaryStringInt32);
    }

    static long Until(ParseResult given) => Database.Now + given.GetValue(days) * 86_400_000L;

    public static IEnumerable<Command> All(Database database)
    {
        var title = new Argument<string>("title") { Description = "in English" };
        var korean = new Option<string?>("--korean") { Description = "the title in Korean" };
        var to = new Option<string?>("--to") { Description = "one player; else all who are here today" };
        yield return Commands.Make(database, "mail", "sends something", [title, things], async given =>
        {
            var titles = new Dictionary<string, string> { ["English"] = given.GetValue(title)! };
            if (given.GetValue(korean) is { } text) titles["Korean"] = text;
            var items = Items(given);
            await database.Write(async db => await db.ExecuteAsync("insert into mails values (@id, @player, @titles, @items, @made, @until)", new
            {
                id = Guid.NewGuid().ToString("N"),
                player = given.GetValue(to) is { } name ? await Players.IdOf(db, name) : null,
                titles = JsonSerializer.Serialize(titles, Format.Plain.DictionaryStringString),
                items,
                // whoever is there gets it, also when the clock that wrote him down runs ahead of this one
                made = Math.Max(Database.Now, await db.ExecuteScalarAsync<long>("select coalesce(max(made), 0) from players")),
                until = Until(given),
            }));
            return "Sent.";
        }, korean, to, days);

        var code = new Argument<string>("code");
        var uses = new Option<int>("--uses") { Description = "by so many players", DefaultValueFactory = _ => 1 };
        yield return Commands.Make(database, "coupon", "makes a code that players can type", [code, things], async given =>
        {
            var (name, items) = (given.GetValue(code)!.Trim().ToUpperInvariant(), Items(given));
            if (name.Length is 0 or > 40) throw new Complaint("A code has 1 to 40 letters.");
            if (given.GetValue(uses) < 1) throw new Complaint("Nobody could use it.");
            int made = await database.Write(db => db.ExecuteAsync("insert into coupons values (@name, @items, @until, @uses) on conflict do nothing",
                new { name, items, until = Until(given), uses = (long)given.GetValue(uses) }));
            return made == 1 ? $"{name} is good now." : throw new Complaint($"There is a coupon {name} already.");
        }, uses, days);
    }
}
