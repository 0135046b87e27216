namespace Art.Icons;

static partial class Menu
{
    /// <summary>Every entry by its name.</summary>
    public static readonly IReadOnlyDictionary<string, Action<SKCanvas, float>> All = new Dictionary<string, Action<SKCanvas, float>>
    {
        ["Mage"] = Of(Hat),
        ["Growth"] = Of(Growth),
        ["Equip"] = Of(Equip),
        ["Skill"] = Of(Skill),
        ["RandomShop"] = Of(Draws),
        ["Shop"] = Of(Shop),
        ["Mission"] = Of(Mission),
        ["Bingo"] = Of(Bingo),
        ["Login"] = Of(Login),
        ["Collection"] = Of(Collection),
        ["PostBox"] = Of(Post),
        ["Charm"] = Of(Charm),
        ["Rank"] = Of(Rank),
        ["SaveMode"] = Of(Sleep),
        ["Party"] = Of(Party),
        ["Configure"] = Of(Gear),
        ["Bag"] = Of(Bag),
        ["Chat"] = Of(Chat),
        ["Event"] = Of(Gift),
        ["Contents"] = Of(Gate),
        ["Damage"] = Of(Damage),
        ["Interaction"] = Of(Bond),
        ["Pet"] = Of(Paw),
        ["Laboratory"] = Of(Flask),
        ["Chest"] = Of(Chest),
        ["Key"] = Of(Key),
        ["Leader"] = Of(Marks.Crown),
        ["Star"] = Of(() => Marks.Star(true)),
        ["StarEmpty"] = Of(() => Marks.Star(false)),
        ["StarBreak"] = Of(Marks.StarBreak),
        // the thing itself, as it stands on its screen
        ["Accessory"] = Piece("Accessory", "setting", "Skin1"),
        ["DarkStone"] = Piece("DarkStone", "stone"),
        ["Destiny"] = Piece("Destiny", "frame"),
        ["Jar"] = Piece("Jar", "jar", "Skin"),
        ["Dragons"] = (c, k) => Icon.All["Summon/Light_DragonPet"].Draw(c, k),
    };

    static Action<SKCanvas, float> Of(Func<Figure> make) => (c, k) => make().Show(c, k);

    static Action<SKCanvas, float> Piece(string screen, string part, string skin = "Default") =>
        (c, k) =>
        {
            var f = Register.All["Screen/" + screen].First(s => s.Wears == skin);
            Heads.Draw(c, k, f, [.. f.Parts.Where(p => !p.Hidden && Heads.Above(f, p, part))]);
        };
}
