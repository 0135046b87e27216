using System.Numerics;
using Single;
using static Single.Drop;

namespace Monster;

/// <summary>What falls out of it.</summary>
public abstract partial class MonsterEntity
{
    /// <summary>At its fall: so much, in at most so many pieces, flying so long and so high, up to so far away.</summary>
    public void SetDropItem(DropName item, double count, int divide, float time, float range, float height) =>
        AddDownAction(() => StartDropItem(item, count, divide, time, range, height));

    void StartDropItem(DropName item, double count, int divide, float time, float range, float height)
    {
        int pieces = divide <= count ? divide : (int)count;
        if (pieces < 1) return;
        double worth = count / pieces;
        float more = item switch
        {
            DropName.Gold => entityStat.currentAddGoldPer,
            DropName.Stone => entityStat.currentAddStonePer,
            DropName.HighEquipTicket => entityStat.currentAddHighEquipTicketPer,
            _ => 0,
        };
        for (int i = 0; i < pieces; i++) DropItem(item, worth, time, range, height, false);
        for (int i = 0; i < pieces && more > 0; i++) DropItem(item, worth * (more * .01f), time, range, height, true);
    }

    void DropItem(DropName item, double count, float time, float range, float height, bool isAdd)
    {
        float x = Dice.Range(-range, range), z = Dice.Range(-range, range);
        SetObject(Field!, item, hitTrans.Position, Position + new Vector3(x, 0, z), time, height, () => Credit(item, count, isAdd), false);
    }

    static void Credit(DropName drop, double count, bool isAdd)
    {
        switch (drop)
        {
            case DropName.Stone: Give(Item.Name.Stone, Logic.GetLastStone(count), false, isAdd); break;
            case DropName.Gold: Give(Item.Name.Gold, Logic.GetLastGold(count), false, isAdd); break;
            case DropName.Exp:
                double exp = Logic.GetLastExp(count);
                Logic.AddExp(exp);
                SetIconDrop(Item.Icon.Exp, Item.ToStringCount(Item.Icon.Exp, exp), isAdd);
                SaveMode.AddReward(Item.Icon.Exp, exp);
                GameManager.UpdateCharacterExp();
                break;
            case DropName.StageEquipTicket: Give(Item.Name.StageEquipTicket, count, true, false); break;
            case DropName.HighEquipTicket: Give(Item.Name.HighEquipTicket, count, true, false); break;
            case DropName.BingoTicket: Give(Item.Name.BingoToken, count, true, false); break;
            case DropName.CharmToken: Give(Item.Name.CharmToken, count, true, false); break;
            case DropName.TreasureMap:
                Data.StageKillCount -= 450000;
                Give(Item.Name.TreasureMap, count, true, false);
                break;
        }
    }

    static void Give(Item.Name item, double count, bool special, bool isAdd)
    {
        Item.AddItem(item, count);
        SaveMode.AddReward(item, count);
        SetItemDrop(item, count, special, isAdd);
    }
}
