// The least that saved state asks of rules that are still to come. Whoever builds one takes its line from here.
namespace Single
{
    public partial class Logic
    {
        public static void UpdateLogic() { }
    }

    public partial class Item
    {
        public static bool IsCheckNew(Name item) => item is not (Name.Gold or Name.Dia or Name.Stone or Name.BingoToken or Name.OptionToken
            or Name.Coin or Name.LuckyCoin or Name.BreakStone or Name.StageEquipTicket);
    }
}

public partial class PostBox
{
    public static void GetRewards(Dictionary<Reward, int> rewards) { }
}
