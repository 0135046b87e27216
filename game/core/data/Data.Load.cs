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
        (DataSet.Ground, static () => { }, SetGroundData), // paid when all else is there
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
            PayGround();
        });
    }

    /// <summary>
    /// Reads all sets, fits them to the rule tables, and writes them back. What fails even so is a fault of the rules and no damage: nothing
    /// more is saved, and the file waits as it is for a build that can reckon with it.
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
            bool borrowed = IsBorrowed;
            store.Close();
            if (borrowed) Cloud.GoTitle(); // the player's own is all right
            else Cloud.GoDataError(Word.Sentence.Exit_DataUnknown);
        }
    }
}
