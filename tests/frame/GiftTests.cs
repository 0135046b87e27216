using Single;

namespace Tests.Frame;

public class GiftTests
{
    /// <summary>Rewards that aren't simply the item of their name.</summary>
    const string Others = """
        Bingo: Option = OptionToken, EquipTicket = HighEquipTicket
        Event: BingoTicket = BingoToken, OptionTicket = OptionToken, Event2Costume = 1 costume CosEvent2
        Jar:
        LoginCheck: BingoTicket = BingoToken, WeaponU = Weapon 13, ArmorU = Armor 13
        Mission: OptionTicket = OptionToken, BingoTicket = BingoToken, NumOf = nothing
        PostBox: NumOf = nothing, None = nothing
        SaveMode: Exp = experience
        TowerManager: OptionTicket = OptionToken, BingoTicket = BingoToken, SummonTicket = SummonToken
        Tutorial: WeaponJ = Weapon 0, WeaponG = Weapon 3
        """;

    [Fact]
    public void Every_reward_pays_what_it_shows()
    {
        using var player = new OwnPlayer();
        Assert.Equal(Others, string.Join("\n",
        [
            Line<Scene.Bingo.Reward>(), Line<Event.Reward>(), Line<Jar.Reward>(), Line<LoginCheck.Reward>(), Line<Scene.Mission.Reward>(),
            Line<PostBox.Reward>(), Line<SaveMode.Reward>(), Line<global::Game.TowerManager.Reward>(), Line<Tutorial.Reward>(),
        ]));
    }

    static string Line<T>() where T : struct, Enum =>
        $"{typeof(T).DeclaringType!.Name}: {string.Join(", ", Enum.GetValues<T>().Select(Told).Where(line => line.Contains('=')))}".TrimEnd();

    static string Told<T>(T reward) where T : struct, Enum
    {
        var before = Owned();
        var shown = Gift.Of(reward, 2).Give();
        string got = string.Join(" + ", Owned().Where(now => now.Value != before[now.Key]).Select(now =>
            now.Value - before[now.Key] is 2 ? now.Key : $"{now.Value - before[now.Key]} {now.Key}"));
        if (shown.itemName != Item.Name.None) Assert.Equal((got == "" ? "Dia" : got, 2), ($"{shown.itemName}", shown.count));
        return got == $"{reward}" ? got : $"{reward} = {(got == "" ? "nothing" : got)}";
    }

    static Dictionary<string, double> Owned() => new(
    [
        .. Enum.GetValues<Item.Name>().Select(item => KeyValuePair.Create($"{item}", Item.GetItemCount(item))),
        .. Data.equipDictionary.SelectMany(slot => slot.Value.countList.Select((count, i) => KeyValuePair.Create($"{slot.Key} {i}", (double)count))),
        .. Data.SummonDictionary.Select(dragon => KeyValuePair.Create($"{dragon.Key}", (double)dragon.Value.count)),
        .. Data.CostumeDataDic.Select(costume => KeyValuePair.Create($"costume {costume.Key}", (double)costume.Value.Level)),
        KeyValuePair.Create("experience", Data.PlayerExp),
    ]);
}
