using static Character.PlayerCharacter;
using static Single.Logic;

namespace Scene;

/// <summary>A screen on which something is put on: at once one reads how much stronger the mage is.</summary>
public abstract class WearUI : SceneUI
{
    protected void Wear(Action puts) => Tell(() => Deal(default, puts, Sound.UI.UI_ItemOn, saveWithin: 60));

    /// <summary>What this changes. Names what was put on where one hasn't just clicked it.</summary>
    protected static void Tell(Action puts, params string[] worn)
    {
        double attack = GetTotalAtk(playerMainStat), health = GetTotalHp(playerMainStat);
        puts();
        string[] changed = [.. worn, .. Told(StatName.Atk, GetTotalAtk(playerMainStat) / attack), .. Told(StatName.Hp, GetTotalHp(playerMainStat) / health)];
        if (changed.Length > 0) Popup.SystemPopUp(string.Join(" · ", changed), 3);
    }

    /// <summary>What a piece gives: in colour while it is worn, grey before he has one.</summary>
    protected static Ink InkOf(bool owned, bool worn) => !owned ? Theme.Soft : worn ? Resource.GetColor(Resource.CustomColor.Yellow) : Ink.White;

    /// <summary>Locks a piece, or unlocks it.</summary>
    protected void Lock(List<bool> locks, int piece)
    {
        locks[piece] = !locks[piece];
        Sound.PlayUI(locks[piece] ? Sound.UI.UI_ItemLock : Sound.UI.UI_Click);
        Cloud.SetSaveTime(60);
        UpdateScene();
    }

    static IEnumerable<string> Told(StatName stat, double times)
    {
        string number = Tool.NumberToString((float)times, -1);
        if (number != "1") yield return $"{Word.GetStatName(stat)} {Word.GetColorString($"×{number}", Resource.GetEnableColor(times > 1))}";
    }
}
