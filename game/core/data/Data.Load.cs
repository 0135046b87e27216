using System.Runtime.CompilerServices;

namespace Single;

/// <summary>What happens to the player's state at login.</summary>
public partial class Data
{
    /// <summary>In the order in which they are read.</summary>
    static readonly (DataSet Name, Action Read, Action Write)[] sets =
    [
        (DataSet.LogData, GetLogData, SetLogData),
        (DataSet.Summon, GetSummonInfoData, SetSummonData),
        (DataSet.Time, GetTimeData, SetTimeData),
        (DataSet.Party, GetPartyInfoData, SetPartyData),
        (DataSet.Skill, GetSkillInfoData, SetSkillData),
        (DataSet.Growth, GetGrowthInfoData, SetGrowthData),
        (DataSet.Equip, GetEquipInfoData, SetEquipData),
        (DataSet.Contents, GetContentsData, SetContentsData),
        (DataSet.Ability, GetAbilityInfoData, SetAbilityData),
        (DataSet.Item, GetItemInfoData, SetItemData),
        (DataSet.Mission, GetMissionInfoData, SetMissionData),
        (DataSet.Bingo, GetBingoInfoData, SetBingoData),
        (DataSet.Costume, GetCostumeData, SetCostumeData),
        (DataSet.LoginCheck, GetLoginCheckData, SetLoginCheckData),
        (DataSet.Event, GetEventData, SetEventData),
        (DataSet.Shop, GetShopData, SetShopData),
        (DataSet.Collection, GetCollectionData, SetCollectionData),
        (DataSet.StatLevel, GetStatLevelData, SetStatLevelData),
        (DataSet.Charm, GetCharmInfoData, SetCharmData),
    ];

    public static void ActivateData()
    {
        // this build would cut what it doesn't know
        if (DataVersion > AppVersion)
        {
            store.Close();
            Cloud.GoUpdate();
            return;
        }
        LoadData(() =>
        {
            CheckVersion();
            Logic.UpdateLogic();
            Within(PlayerLevel, Logic.MaxPlayerLevel);
            Within(StageIndex, Logic.stageInfoList.Length - 1);
            Within(StagePresetIndex, (int)Scene.Party.Game.Stage3);
            Within(CostumeIndex, Logic.costumeInfo.Count - 1);
            Within(TutorialIndex, int.MaxValue);
            Within(EventSweepIndex, int.MaxValue);
        });
    }

    /// <summary>The first fight would stumble over such a value.</summary>
    static void Within(int value, int most, [CallerArgumentExpression(nameof(value))] string key = "")
    {
        if (value < 0 || value > most) throw new InvalidDataException($"{key} is {value}, not 0 to {most}");
    }

    /// <summary>
    /// Reads all sets, fills them up to the size of the rule tables, and writes them back. When one can't be read, or the rules can't reckon
    /// with it, the file is kept under another name and nothing more is saved: at the next login the cloud's copy takes over.
    /// </summary>
    public static void LoadData(Action? next)
    {
        // saved lists are cut to the size of their tables
        if (!Logic.Ready) throw new InvalidOperationException("The rule tables come before the player's state");
        try
        {
            foreach (var set in sets) set.Read();
            next?.Invoke();
        }
        catch (Exception e)
        {
            Faults.Report($"The player's state can't be read: {e}");
            store.SetAside();
            Cloud.GoDataError();
        }
    }
}
