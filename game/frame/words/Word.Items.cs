/*
 * Puts items and lists of items into words for the player. Names and descriptions try the two box
 * ranges first, then the level box table, and last a key made of Item_ and the member's name.
 * Lists are joined from the texts of their single items, and box descriptions are made from such
 * lists in turn.
 */
using static Single.Item.Name;
using static Tool;

namespace Single;

/// <summary>Items, and lists of them.</summary>
public partial class Word
{
    /// <summary>
    /// A box shows its place in its range: WaitBox3 lies 2 after WaitBox1, so it reads 2 + 1 = 3.
    /// The members of each range must stay consecutive in Item.Name.
    /// </summary>
    public static string GetItemName(Item.Name item) => item switch
    {
        >= WaitBox1 and <= WaitBox5 => string.Format(GetName(Name.Item_WaitBox), item - WaitBox1 + 1),
        >= LimitBox1 and <= LimitBox5 => string.Format(GetName(Name.Item_LimitBox), item - LimitBox1 + 1),
        _ when Item.LevelBoxInfoDic.ContainsKey(item) => string.Format(GetName(Name.Item_LevelBox), Item.GetItemLevelString(item)),
        _ => Titled($"Item_{item}"),
    };

    /// <summary>
    /// A limit box is described by the shop product of the same name, so both enums need equal
    /// member names for it.
    /// </summary>
    public static string GetItemDis(Item.Name item) => item switch
    {
        >= WaitBox1 and <= WaitBox5 => GetItemString(Item.WaitBoxInfoDic[item]),
        >= LimitBox1 and <= LimitBox5 => GetShopProductDis(ToEnum<Scene.Shop.ProductItem>($"{item}")),
        _ when Item.LevelBoxInfoDic.TryGetValue(item, out var content) => GetItemString(content),
        _ => GetWordDis(ToEnum<Info>($"Item_{item}")),
    };

    /// <summary>Currencies name their amount first: it is part of what they are.</summary>
    public static string GetItemDis(Item.Name item, double count) => item switch
    {
        None => "-",
        Gold or Dia or Stone => $"{NumberToString(count)} {GetItemName(item)}",
        _ => $"{GetItemName(item)} {GetItemCountDis(count)}",
    };

    /// <summary>
    /// Amounts of 0 or less are left out, so a list without positive ones gives an empty text.
    /// </summary>
    public static string GetItemString(IReadOnlyDictionary<Item.Name, double> items) => string.Join(", ", items.Where(i => i.Value > 0).Select(i =>
        i.Key is Gold or Dia or Stone ? $"{Item.ToStringCount(i.Key, i.Value)} {GetItemName(i.Key)}" : GetItemDis(i.Key, i.Value)));

    /// <summary>What is no item has no name here.</summary>
    public static string GetItemString(Popup.ItemInfo[] items) =>
        string.Join(", ", items.Where(i => i.itemName != None).Select(i => GetItemDis(i.itemName, i.count)));
}
