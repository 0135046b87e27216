using static Single.Drop;

namespace Monster;

/// <summary>What falls out of it.</summary>
public abstract partial class MonsterEntity
{
    /// <summary>At its fall: so much, in at most so many pieces, flying so long and so high, up to so far away.</summary>
    public void SetDropItem(DropName item, double count, int divide, float time, float range, float height) =>
        AddDownAction(() => StartDropItem(item, count, divide, time, range, height));

    /// <summary>Where what it had comes out of it, and how long after its fall.</summary>
    protected virtual (Vector3 At, double After) Spills => (hitTrans.Position, 0);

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
        if (item == DropName.HighEquipTicket) more = Tool.IsSuccessAction(more) ? 100 : 0; // nobody finds half a ticket
        for (int i = 0; i < pieces && more > 0; i++) DropItem(item, worth * (more * .01f), time, range, height, true);
    }

    void DropItem(DropName item, double count, float time, float range, float height, bool isAdd)
    {
        var way = new Vector3(Dice.Range(-range, range), 0, Dice.Range(-range, range));
        way *= MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Z)) / MathF.Max(way.Length(), 1e-5f); // a round heap, not a square one
        height *= 1.4f - way.Length() / range; // a fountain: who lands near flies high
        var (at, after) = Spills;
        SetObject(Field!, item, at, Foot + way, time, height, () => Credit(item, count, isAdd), false, count, after);
    }

    /// <summary>It is the player's now.</summary>
    public static void Credit(DropName drop, double count, bool isAdd)
    {
        switch (drop)
        {
            case DropName.Stone: Give(SaveMode.Reward.Stone, Logic.GetLastStone(count), false, isAdd); break;
            case DropName.Gold: Give(SaveMode.Reward.Gold, Logic.GetLastGold(count), false, isAdd); break;
            case DropName.Exp:
                double exp = Logic.GetLastExp(count);
                Logic.AddExp(exp);
                SetIconDrop(Item.Icon.Exp, Item.ToStringCount(Item.Icon.Exp, exp), isAdd);
                SaveMode.AddReward(SaveMode.Reward.Exp, exp);
                GameManager.UpdateCharacterExp();
                break;
            case DropName.StageEquipTicket: Give(SaveMode.Reward.StageEquipTicket, count, true, false); break;
            case DropName.HighEquipTicket: Give(SaveMode.Reward.HighEquipTicket, count, true, false); break;
            case DropName.BingoTicket: Give(SaveMode.Reward.BingoToken, count, true, false); break;
            case DropName.CharmToken: Give(SaveMode.Reward.CharmToken, count, true, false); break;
            case DropName.TreasureMap:
                Data.StageKillCount -= Game.StageManager.TreasureMapCount;
                Give(SaveMode.Reward.TreasureMap, count, true, false);
                break;
        }
    }

    /// <summary>All but experience is an item of the same name.</summary>
    static void Give(SaveMode.Reward reward, double count, bool special, bool isAdd)
    {
        var item = Tool.ToEnum<Item.Name>(Names.Of(reward));
        Item.AddItem(item, count);
        SaveMode.AddReward(reward, count);
        SetItemDrop(item, count, special, isAdd);
    }
}
