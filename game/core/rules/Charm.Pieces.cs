namespace Scene;

/// <summary>Rings and necklaces are counted like gear: the first copy is the piece itself, and none to spare.</summary>
public partial class Charm
{
    public static readonly Type[] Kinds = [Type.Ring, Type.Necklace];

    /// <summary>From here on two make one of the other kind. The last one can only be exchanged.</summary>
    public const int StartExchangeIndex = 9, FinalIndex = 12, ExchangeCombineCount = 2;

    public static int GetCount(Type charm, int index) => Data.charmDictionary[charm].countList[index];
    public static bool IsLock(Type charm, int index) => Data.charmDictionary[charm].lockList[index];

    public static void AddCharm(Type charm, int index, int count) => Data.charmDictionary[charm].countList[index] += count;

    /// <summary>Why not is told.</summary>
    public static bool PayCharm(Type charm, int index, int count)
    {
        if (count > 0 && IsLock(charm, index)) return Popup.Refuse(Word.Sentence.Popup_LockEquip);
        if (GetCount(charm, index) < count) return Popup.Refuse(Word.Sentence.Popup_NoEquip);
        AddCharm(charm, index, -count);
        return true;
    }

    /// <summary>The best owned one, if it isn't worn; else -1. Two of one grade still differ.</summary>
    static int BetterCharm(Type charm)
    {
        var own = Data.charmDictionary[charm];
        int best = own.countList.FindLastIndex(count => count >= 0);
        return best > own.index ? best : -1;
    }

    public static bool IsBestCharm => Kinds.All(kind => BetterCharm(kind) < 0);

    /// <summary>Combined from the lowest up, what lies about becomes a jewel of a grade that he never had. Nothing else is done with them.</summary>
    public static bool MakesBetter(Type charm)
    {
        for (int i = 0, made = 0; i < StartExchangeIndex; i++)
        {
            made = IsLock(charm, i) ? 0 : (Math.Max(0, GetCount(charm, i)) + made) / Single.Logic.charmDictionary[charm][i].combineCount;
            if (made > 0 && GetCount(charm, i + 1) < 0) return true;
        }
        return false;
    }

    static Type OtherKind(Type charm) => charm == Type.Ring ? Type.Necklace : Type.Ring;
}
