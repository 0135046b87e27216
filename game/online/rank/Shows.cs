namespace Scene;

static class RankShows
{
    static readonly string[] names = ["Mira", "Corvin", "Tomte", "Juniper", "Bramble", "별하늘", "Pip", "Olive", "Nils", "Ferdinan"];
    static readonly string[] pages = ["Best", "Silent"];
    static IEnumerable<string> Pages => pages;

    /// <summary>On the fourteenth day, among the best and alone.</summary>
    [Show(nameof(Pages))]
    static Node Ranking(string name) => new Game.Shows.Visit(() =>
    {
        GearShows.Owned(crafts: true, made: false);
        (Data.RankReward, Data.RankRewardStage) = (false, 460);
        Service.IsConnected = name != "Silent";
        RankManager.Take(Placed(37, "Lumi"), [.. names.Select((who, i) => RankManager.Known(Placed(i, who)))]);
    }, () => CanvasUI.AddScene(Load.SceneName.Rank));

    static readonly string[] sides = ["Best", "Records"];
    static IEnumerable<string> Sides => sides;

    /// <summary>The ghost's booth, when others have been there too.</summary>
    [Show(nameof(Sides))]
    static Node Booth(string name) => new Game.Shows.Visit(() =>
    {
        (Data.StageIndex, Data.ProofBestStep) = (1000, 21);
        (Data.ProofRewardIndex, Service.IsConnected) = (0, true);
        RankManager.TakeProof(new([.. names.Select((who, i) => Placed(i, who) with { Value = 98 - i * 5 })], Placed(37, "Lumi") with { Value = 21 }));
        Battle.battleMenu = Battle.Menu.Proof;
    }, () =>
    {
        Battle.battleMenu = Battle.Menu.Proof;
        CanvasUI.AddScene(Load.SceneName.Contents);
        if (name == "Records") App.Globals.After(1, () => App.Scenes.Front<Button>("Records")?.Invoke());
    });

    /// <summary>A strong mage passes one after the other.</summary>
    [Show] static Node BoothRun() => new Game.Shows.Visit(() =>
    {
        Data.StageIndex = 1000;
        RankManager.TakeProof(new([.. names.Select((who, i) => Placed(i, who) with { Value = 30 - i * 3 })], null));
    }, () => { if (GameManager.GetPlayerCharacter() is { } mage) { mage.entityStat.DefAtk *= 3e4; mage.UpdateStat(); } }) { At = Load.SceneName.ContentsProof };

    static Wire.Entry Placed(int i, string who) => new("", who, i + 1, i > 9 ? 460 : 1822 - i * i * 9, Rank.ToStringRankData(Card(i)));

    /// <summary>The further back, the plainer.</summary>
    internal static Rank.StageInfo Card(int i) => new(5, 6, 4, 3, 258 + i,
        i switch { 0 => Mage.Skin.Costume7, 1 => Mage.Skin.Costume8, 37 => Mage.Skin.Costume1, _ => (Mage.Skin)(i % 6) }, 0,
        Gear(i), Gear(i), new((Skill.ActiveSkill.Name)(i % 5), i > 9 ? 5 : 9),
        [.. Enumerable.Range(0, 4).Select(k => new Rank.Dragon(Logic.summonNameList[(i * 2 + k * 5) % Logic.summonNameList.Count], i > 9 ? 3 : 6 + (i + k) % 3, i < 5))],
        (BossPet.Name)(i % 14), i == 0 ? BossPet.Skin.Angel : BossPet.Skin.None, 0);

    static Rank.Piece Gear(int i) => i > 9 ? new(12, 62, -1) : new(14, 115, 1);
}
