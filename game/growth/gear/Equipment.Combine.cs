using static Single.Data;

namespace Scene;

/// <summary>Many pieces become fewer better ones, and one of grade U becomes many again.</summary>
public partial class Equipment
{
    const int EquipBreakCount = 5, EquipChoiceCombineCount = 10;

    /// <summary>Pieces of grade L become tickets of choice instead of a piece by chance.</summary>
    bool isChoiceCombine;
    FusePanel? fuse;

    int CombineStep => isChoiceCombine ? EquipChoiceCombineCount : EquipInfo.combineCount;
    int MostCombines => Math.Max(0, Spare) / CombineStep;

    /// <summary>No price asks for so many of one piece, or of grade L. Combined, they pay for what asks for better ones.</summary>
    const int Plenty = 100, PlentyL = 20;

    /// <summary>The best piece of a slot of which there is plenty, to be combined; -1: none, or something else could be had for pieces of that slot.</summary>
    public static int Heaped(Equip slot) => Wishes.Any(cost => cost.Any(piece => piece.type == slot) && CanPayEquip(cost)) ? -1
        : Enumerable.Range(0, PieceU).LastOrDefault(piece => GetCount(slot, piece) >= (piece == PieceL ? PlentyL : Plenty) && !IsLock(slot, piece), -1);

    /// <summary>What other dots lead to, and what it takes.</summary>
    static IEnumerable<InfoData[]> Wishes => [.. Trick.Costs, .. Collection.Costs, .. Growth.Costs];

    static int CalledHeap(Equip slot) => RedDot.IsTime(RedDot.Type.Equip_Combine) ? Heaped(slot) : -1;

    /// <summary>Grade L is combined by itself; of all others it doesn't matter which is looked at.</summary>
    bool IsHeapHere => CalledHeap(equipMenu) is >= 0 and var piece && (piece == PieceL) == (selectIndex == PieceL);

    void Button_SetCombineMenu(bool choice)
    {
        if (isChoiceCombine == choice || selectIndex != PieceL) return;
        Click();
        isChoiceCombine = choice;
        LayPanel();
        UpdateScene();
    }

    void Button_Combine()
    {
        if (!IsCombineOpen) { Popup.Refuse(Word.Sentence.NeedTutorialClear); return; }
        int many = Math.Min(fuse?.Times ?? 0, MostCombines);
        if (many < 1 || !PayEquip(new InfoData(equipMenu, selectIndex, many * CombineStep))) return;
        Click();
        bool last = selectIndex == PieceL;
        Gift[] made = !last ? [Gift.Of(equipMenu, selectIndex + 1, many)]
            : isChoiceCombine ? [Gift.Of(Item.Name.EquipChoiceTicket, many)]
            : [.. Enumerable.Range(0, many).Select(_ => Dice.Range(PieceU, BetterU + 1)).CountBy(piece => piece).Select(one => Gift.Of(equipMenu, one.Key, one.Value))];
        if (last) AddLogCount(isChoiceCombine ? DataLog.EquipExchangeL : DataLog.EquipCombineL, many);
        Popup.ItemInfo[] got = [.. made.Select(one => one.Give())];
        CountCombines(many);
        LayPanel();
        Got(last ? .5f : 60, got);
    }

    void CountCombines(int many)
    {
        if (equipMenu == Equip.Weapon) Mission.AddCount(Mission.Name.WeaponCombine, many);
        if (equipMenu == Equip.Armor) Mission.AddCount(Mission.Name.ArmorCombine, many);
        Mission.AddCount(Mission.Name.EquipCombine, many);
    }

    void Button_AllCombine()
    {
        if (IsCombineOpen) Popup.CheckPopup(Word.Info.Popup_AllEquipCombine, CombineAll, about: GradesOf(Word.GetEquipTypeName(equipMenu), PieceL));
        else Popup.Refuse(Word.Sentence.NeedTutorialClear);
    }

    int TimesOf(int piece) => Math.Max(0, GetCount(equipMenu, piece)) / Logic.equipDictionary[equipMenu][piece].combineCount;
    bool CanCombineAny => Enumerable.Range(0, PieceL).Any(i => !IsLock(equipMenu, i) && TimesOf(i) > 0);

    void CombineAll()
    {
        var made = Climb(PieceL, i => IsLock(equipMenu, i), TimesOf, (i, many) =>
        {
            UseEquip(equipMenu, i, many * Logic.equipDictionary[equipMenu][i].combineCount);
            CountCombines(many);
            return Gift.Of(equipMenu, i + 1, many).Give();
        });
        LayPanel();
        Got(60, made);
    }

    /// <summary>What is combined at once: of a kind, all grades below this piece.</summary>
    internal static string GradesOf(string kind, int end) => Word.GetPair(kind, $"{GetGrade(0)} – {GetGrade(end - 1)}");

    /// <summary>
    /// From the lowest grade up, so that what comes out goes in again. A locked piece ends a run; of each run the highest piece is shown.
    /// </summary>
    internal static Popup.ItemInfo[] Climb(int end, Func<int, bool> locked, Func<int, int> times, Func<int, int, Popup.ItemInfo> combine)
    {
        List<Popup.ItemInfo> made = [];
        Popup.ItemInfo? last = null;
        for (int i = 0; i < end; i++)
        {
            if (locked(i)) { if (last != null) made.Add(last); last = null; }
            else if (times(i) is > 0 and var many) last = combine(i, many);
        }
        if (last != null) made.Add(last);
        if (made.Count == 0) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_NoEquip), 3);
        return [.. made];
    }

    // ---- the way back
    bool IsBreakable => GetGrade(selectIndex) == Item.Grade.U && Spare > 0 && !IsLock(equipMenu, selectIndex);

    void Button_Break()
    {
        if (!IsBreakable) return;
        var back = new InfoData(equipMenu, PieceL, EquipBreakCount);
        Popup.LosePopup(Word.GetName(Word.Name.EquipBreak), Word.GetEquipBreakDis(back), Word.Label.Break, Break, Popup.GetEquipUI(equipMenu, PieceL, EquipBreakCount));
    }

    void Break()
    {
        if (!IsBreakable) return;
        UseEquip(equipMenu, selectIndex, 1);
        AddLogCount(DataLog.EquipBreakU, 1);
        Got(.5f, [Gift.Of(equipMenu, PieceL, EquipBreakCount).Give()]);
    }
}
