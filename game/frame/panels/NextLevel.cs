/// <summary>What a thing is now, and beside it what the next level makes of it. Its price stands below.</summary>
public class NextLevel : Dialog
{
    public Button Yes { get; }
    public Area Price { get; }

    /// <summary>`show` fills a side: 0 as it is, 1 as it will be.</summary>
    public NextLevel(Action upgrade, Action<SkillInfoUI, int> show, float tall = 800) : base(Word.Label.Upgrade, 2000, tall)
    {
        Name = "NextLevel";
        Yes = Deeds(Word.Label.Upgrade, upgrade, icon: "Sign/up");
        Price = Room.CutBottom(140, 24);
        Add(new Picture { Piece = "Sign/+arrow", Alpha = .5f, Area = Room.Inner(64, 64) });
        foreach (var (half, next) in Room.Columns(2, 100).Zip([0, 1]))
        {
            var card = Add(new Card(half, next == 1 ? "card-chosen" : "card", 30));
            show(card.Add(new SkillInfoUI(card.Room)), next);
        }
    }

    /// <summary>It costs so much of one item.</summary>
    public NextLevel For(Item.Name item, double cost)
    {
        var price = Add(new CostPanel(Price, 46, Side.Centre));
        price.SetItemIcon(item);
        price.CheckItemCostText(item, cost);
        Yes.Off(Word.GetLack(item), !Item.IsOrMore(item, cost));
        return this;
    }
}
