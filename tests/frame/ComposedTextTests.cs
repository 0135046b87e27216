/*
 * Checks the texts that Word and its neighbours put together from names, sentences and values. One
 * test compares chosen results with what players should read, one follows the jar reset through
 * its first purchase, and one walks through the list from All in each language. Expected texts are
 * mostly built from the same word tables, so they test how values are put in and not the wording
 * itself.
 */
using Scene;
using Single;
using Skill;
using static Single.Word;
using Product = Scene.Shop.ProductItem;

namespace Tests.Frame;

/// <summary>Texts in which the game's values appear.</summary>
public sealed class ComposedTextTests : IDisposable
{
    /// <summary>
    /// xUnit builds the class anew for each test case, so each gets its own OwnPlayer, and Dispose
    /// ends it before the next.
    /// </summary>
    readonly OwnPlayer player = new();

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Helpers return colour as marks inside the string, so expected texts must be wrapped in this
    /// very ink to be equal.
    /// </summary>
    static readonly Ink yellow = Resource.GetColor(Resource.CustomColor.Yellow);

    /// <summary>
    /// Hours show only when there are some: 59:59, but 01:00:00. GetHourTime turns days into hours,
    /// so 1 day and 2 hours read 26. Remaining days are cut and not rounded, 3 days and 20 hours
    /// being 3, and under a day hours are told instead. A cooldown of 2.34 reads 2.3, 12 has no
    /// decimals, and 0 is a dash. Chapters and equipment count from 0, so chapter index 9 ends in
    /// 10.
    /// </summary>
    [Fact]
    public void Values_are_worded_as_players_read_them()
    {
        (string Text, string Expected)[] all =
        [
            (GetChapterName(9), $"{GetName(Name.Chapter_1)} 10"),
            (GetTime(TimeSpan.FromHours(1)), "01:00:00"),
            (Growth.GetTotalOptionString(Growth.Menu.Dark, 0)[Logic.StatName.CriticalRate], "+0%"),
            (GetTime(new(0, 59, 59)), "59:59"),
            (GetHourTime(new(1, 2, 3, 4)), "26:03:04"),
            (GetRemainDays(TimeSpan.FromHours(23)), GetSplitDis(Sentence.RemainHours, 23)),
            (GetRemainDays(new(3, 20, 0, 0)), GetSplitDis(Sentence.RemainDays, 3)),
            (GetColorHourTime(new(2, 5, 7)), $"{GetColorString(GetHour(2), yellow)} 05:07"),
            (GetCoolTimeDis(0), GetSplitDis(Sentence.SkillTime, " - ")),
            (GetCoolTimeDis(2.34f), GetSplitDis(Sentence.SkillTime, "2.3")),
            (GetCoolTimeDis(12), GetSplitDis(Sentence.SkillTime, "12")),
            (GetCoolCountDis(0), GetSplitDis(Sentence.SkillCount, " - ")),
            (GetBuyableCount(3, 3, Shop.ResetType.Step), GetSplitDis(Sentence.BuyableStepCount, 3, 3)),
            (GetBuyableCount(3, 0, Shop.ResetType.Step), GetSplitDis(Sentence.BuyableStepCount, 3, 1)),
            (GetBuyableCount(3, 5, Shop.ResetType.Day), GetSplitDis(Sentence.BuyableDayCount, 3, 5)),
            (GetBuyableCount(3, 1, Shop.ResetType.Week), GetSplitDis(Sentence.BuyableWeekCount, 3, 1)),
            (GetPassiveSkillDis(PassiveSkill.Name.Bounce, 1), GetWordDis(Info.Passive_Bounce).Replace("{2}", GetColorString($"{Logic.GetPassiveSkillData(PassiveSkill.Name.Bounce, 1)!.skillCount}", yellow))),
            (GetEquipName(Equipment.Equip.Weapon, 0, -1), GetName(Name.Weapon_1)),
            (GetEquipName(Equipment.Equip.Weapon, 0, 0), $"{GetName(Name.Weapon_1)} <#FFE27A><size=50>+0</size></color>"),
            (GetItemDis(Item.Name.None, 5), "-"),
            (GetItemDis(Item.Name.Dia, 1500), $"1,500 {GetItemName(Item.Name.Dia)}"),
            (GetItemDis(Item.Name.Coin, 1500), $"{GetItemName(Item.Name.Coin)} ×1,500"),
            (GetNeedBattleClear(5, 3, false), GetSplitDis(Sentence.NeedBattleClear, 5, "(3 / 5)")),
            (GetNeedBattleClear(5, 5, true), GetSplitDis(Sentence.NeedBattleClear, 5, GetColorString("(5 / 5)", Resource.GetEnableColor(true)))),
            // without any jewelry there is no grade to tell
            (GetSpecialSkillOpenDis(SpecialSkill.Name.Archer, 0), GetSplitDis(Sentence.SpecialOpen_Archer, GetColorString("J", yellow), GetColorString("(– / J)", Resource.GetEnableColor(false)))),
            (GetNameConfirm("<b"), GetNameConfirm("@").Replace("@", "<<b")),
        ];
        // All texts are made before the first is compared, and the first difference ends the test.
        // The last pair shows that a player's name is escaped: its < comes out doubled, so that it
        // cannot start a mark.
        foreach (var (text, expected) in all) Assert.Equal(expected, text);
    }

    /// <summary>
    /// The log of purchases decides which text is given. With nothing bought it is the sentence
    /// written for the product; with one entry it is the plain description of the item.
    /// </summary>
    [Fact]
    public void The_jar_reset_is_praised_until_the_first_is_bought()
    {
        Assert.Equal(GetSentence(Sentence.Product_JarReset), GetShopProductDis(Product.JarReset));
        Data.shopBuyLogDictionary[Shop.ShopItem.JarReset] = 1;
        Assert.Equal(GetItemDis(Item.Name.JarReset), GetShopItemDis(Shop.ShopItem.JarReset));
    }

    /// <summary>Keys are put together from names, and sentences from the values that a table happens to hold: each must exist, in every language.</summary>
    [Theory, MemberData(nameof(FitTests.Languages), MemberType = typeof(FitTests))]
    public void Everything_has_a_name_and_a_text(Language tongue)
    {
        // The language must be set first. All is an iterator, so each text is made only when the
        // loop asks for it, in the language that holds then.
        SetLanguage(tongue);
        // A brace left in a text means that a value was not filled in. Null and empty are caught
        // before Contains is called.
        foreach (var text in All()) Assert.False(string.IsNullOrEmpty(text) || text.Contains('{'), $"'{text}'");
    }

    /// <summary>
    /// Yields names and descriptions for every entry of the enums and tables below. An entry added
    /// to one of them is checked without a change here, but a new kind of text needs its own loop.
    /// </summary>
    static IEnumerable<string?> All()
    {
        // Levels count from 0, so the highest one asked for is the maximum less one.
        foreach (var skill in Members.Of<ActiveSkill.Name>())
            for (int level = 0; level < Logic.GetMaxActiveLevel(skill); level++) { yield return GetActiveSkillName(skill, level); yield return GetActiveSkillDis(skill, level); }
        foreach (var skill in Members.Of<PassiveSkill.Name>()) { yield return GetPassiveSkillName(skill); yield return GetPassiveSkillDis(skill, 0); }
        foreach (var skill in Members.Of<SpecialSkill.Name>())
        {
            yield return GetSpecialSkillName(skill);
            for (int level = 0; level < Logic.GetMaxSpecialLevel(skill); level++) { yield return GetSpecialSkillDis(skill, level); yield return GetSpecialSkillOpenDis(skill, level); }
        }
        foreach (var dragon in Members.Of<Summon.Name>())
        {
            yield return GetSummonName(dragon);
            // Here the maximum itself is included: a dragon whose highest level is 5 gives six
            // texts, 0 to 5.
            for (int level = 0; level <= Logic.GetMaxSummonLevel(dragon); level++) yield return GetSummonSkillDis(dragon, level, true);
            // A leader skill is described only for dragons with isLimitBreak, so the others are
            // not asked for one.
            if (Logic.GetSummonInfo(dragon)!.isLimitBreak) yield return GetSummonLeaderSkillDis(dragon);
        }
        for (int i = 0; i < Logic.LabItemInfoList.Count; i++) { yield return GetLabItemName(i); yield return GetLabItemDis(i, yellow); }
        foreach (var item in Members.Of<Item.Name>()) { yield return GetItemName(item); yield return GetItemDis(item); }
        // Store and shop products have separate tables with keys of different types. Both are
        // converted to Shop.Offer, so one loop can check them.
        foreach (var offer in Logic.storeProductInfo.Keys.Select(name => (Shop.Offer)name).Concat(Logic.shopProductInfo.Keys.Select(name => (Shop.Offer)name)))
        {
            yield return offer.Title;
            yield return offer.About;
            // An offer without a limit has an empty text here, which is allowed. Yielding it would
            // fail the check for empty texts.
            if (offer.Limit != "") yield return offer.Limit;
        }
        foreach (var contents in Logic.contentsOpenInfo.Keys) { yield return ContentsOpenTitle(contents); yield return GetOpenNeed(contents); }
        foreach (var skin in Members.Of<Mage.Skin>()) { yield return GetCostumeName(skin); yield return Mage.GetCostumeAbilityDis(skin); }
        foreach (var skin in Members.Of<BossPet.Skin>()) yield return GetPetSkinName(skin);
        foreach (var pet in Members.Of<BossPet.Name>()) yield return GetBossPetName(pet);
        foreach (var stat in Members.Of<Logic.StatName>()) yield return GetStatName(stat);
    }
}
