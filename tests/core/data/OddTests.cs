/*
 * Tries one rich save against shortened tables and odd values, and checks that the player still
 * gets into a running fight. The constructor fills Data through Own and keeps the saved bytes;
 * Enter puts them back for each attempt, lets the caller spoil something, logs in and runs the
 * game. It returns a reason instead of throwing, so a test can go through all tables or keys and
 * list every failure at once. Data, Logic and App are static, so the order of clean-up matters.
 */
using Single;
using Single.Manager;
using Util.Static;

namespace Tests.Core;

/// <summary>Whatever a save holds and however short the tables are today: the player gets in, and his fight begins.</summary>
public sealed class OddTests : IDisposable
{
    readonly OwnPlayer player = new();
    /// <summary>
    /// Kept in memory because each attempt deletes the player's files and may spoil the new one.
    /// </summary>
    readonly byte[] save;

    public OddTests()
    {
        // Own changes only what is in memory, so it must come before Save, and Save before the
        // bytes are read.
        Own();
        player.Save();
        save = File.ReadAllBytes(Storage.PathOf("player"));
    }

    public void Dispose()
    {
        App.End();
        player.Dispose();
        // Comes last: a test may have left shortened tables loaded, and later tests need the full
        // ones.
        Logic.Load();
    }

    /// <summary>Null when all went well.</summary>
    string? Enter(Action prepare, bool looksAround = false)
    {
        App.End();
        Data.Forget();
        // The pattern also takes files beside the save whose names begin the same way, so nothing
        // from the last attempt can be read in its place.
        foreach (string file in Directory.GetFiles(Storage.Folder, "player*")) File.Delete(file);
        File.WriteAllBytes(Storage.PathOf("player"), save);
        try
        {
            // Runs after the good save is written, since Plant edits that file, and before Login,
            // which has to cope with the damage. Inside the try, so a table that fails to load is
            // judged below.
            prepare();
            player.Login();
            if (!Cloud.CloudStart) return "is locked out";
            // Own set both to their maximum, so zero in both means that defaults replaced the
            // save. One of the two is enough to pass.
            if (Math.Max(Data.PlayerLevel, Data.BestStageIndex) < 1) return "begins anew";
            var world = new World();
            App.Start(world, Load.SceneName.Stage);
            for (int i = 0; i < 60; i++) world.Advance(.02);
            // Asked only once the player has started. If there is no stage manager, null > 0 is
            // false, and that counts as nobody to fight too.
            if (Data.IsStart && !(global::Game.StageManager._stageManager?.Field.monsterList.Count > 0)) return "has nobody to fight";
            if (looksAround) LookAround(world);
            return null;
        }
        catch (TableException fault) when (!Logic.Ready && fault.Message.Contains(".csv")) { return null; } // the start ends and says why
        catch (Exception fault) { return fault.ToString(); }
    }

    /// <summary>Every menu opens once.</summary>
    static void LookAround(World world)
    {
        foreach (var scene in Scenes.All.Keys.Where(IsMenu).ToArray())
        {
            Load.AddScene(scene, null);
            // A few steps let the menu run before it closes; whatever it throws ends up in Enter
            // as the reason.
            for (int i = 0; i < 4; i++) world.Advance(.03);
            Load.UnloadScene(scene, null);
        }
    }

    /// <summary>Not a fight, nor the way to one.</summary>
    static bool IsMenu(Load.SceneName scene) => scene == Load.SceneName.Contents || !$"{scene}".StartsWith("Contents", StringComparison.Ordinal)
        && scene is not (Load.SceneName.Title or Load.SceneName.Stage or Load.SceneName.Loading or Load.SceneName.Exit or Load.SceneName.Story);

    [Theory]
    [InlineData(1)]
    [InlineData(.5)]
    public void A_table_is_shorter_than_yesterday(double by)
    {
        var lost = new List<string>();
        foreach (string file in Directory.GetFiles(Path.Combine(Assets.Folder, "CSV"), "*.csv").Order())
        {
            string name = Path.GetFileNameWithoutExtension(file);
            if (name.StartsWith("Word")) continue;
            // TrimEnd keeps a final line break from counting as the last row, which would make
            // dropping one row drop nothing.
            string[] rows = File.ReadAllText(file).TrimEnd().Split('\n');
            // Below 1 the number is a share, otherwise a count of rows: with 41 rows, 0.5 drops 20
            // and 1 drops one. The content is disposed at the end of each round, so only one table
            // is short at a time.
            using var content = new OwnContent(("CSV/" + name, string.Join('\n', rows[..^(by < 1 ? (int)(rows.Length * by) : (int)by)])));
            if (Enter(Logic.Load, looksAround: true) is { } why) lost.Add($"{name}: {why}");
        }
        Assert.Empty(lost);
    }

    [Theory]
    [InlineData("-7")]
    [InlineData("2147483647")]
    [InlineData("x")]
    public void A_value_is_odd(string odd)
    {
        var lost = new List<string>();
        var store = new ValueStore();
        // An untouched login first, because Keys reads the names from the state that is loaded.
        Enter(() => { });
        foreach (string key in Keys().ToArray())
            if (Enter(() => Plant(key)) is { } why) lost.Add($"{key}: {why}");
        Assert.Empty(lost);

        IEnumerable<string> Keys()
        {
            using var all = System.Text.Json.JsonDocument.Parse(Data.ToJson()!);
            foreach (var one in all.RootElement.EnumerateObject()) yield return one.Name;
        }

        void Plant(string key)
        {
            store.Open(Storage.PathOf("player"));
            // The known text decides how the value is spoilt. With -7, [1,2.5] becomes [-7,-7] and
            // {"1":12.0} becomes {"1":-7}, as a quoted key does not follow a bracket, comma or
            // colon. With x the list is no longer valid JSON. A single value is set as a number if
            // it can be one, else as text.
            string known = store.Get(key, "");
            // in a list every number is odd
            if (known.StartsWith('[') || known.StartsWith('{')) store.Set(key, System.Text.RegularExpressions.Regex.Replace(known, @"(?<=[\[,:])-?\d+(\.\d+)?", odd));
            else if (int.TryParse(odd, out int number)) store.Set(key, number);
            else store.Set(key, odd);
            store.Save();
            // The file must be written and closed before Login opens it.
            store.Close();
        }
    }

    /// <summary>Has all there is.</summary>
    internal static void Own()
    {
        (Data.IsStart, Data.PlayerLevel) = (true, Logic.MaxPlayerLevel);
        // Nearly everything below is set to the highest value or last index that its table allows,
        // because that is what breaks when a row goes: an index of Length - 1 then points past the
        // end.
        Data.StageIndex = Data.BestStageIndex = global::Game.StageManager.MaxStage;
        Data.TutorialIndex = Logic.TutorialMissionList.Count;
        Data.guidePassedList.Add(Data.TutorialIndex - 1);
        Data.AcceLevel = Logic.MaxAcceLevel - 1; Data.AcceUpgrade = 100; Data.DarkLevel = Logic.MaxDarkLevel - 1;
        Data.DestinyLevel = Logic.MaxDestinyCount; Data.InteractLevel = Logic.MaxInteractLevel - 1; Data.LabLevel = Logic.MaxLabLevel - 1;
        Data.BossPetIndex = Logic.contentsBossInfoList.Length - 1; Data.BossPetSkinIndex = (int)BossPet.Skin.NumOf - 1;
        Data.RandomLevel = Logic.MaxRandomLevel - 1; Data.CostumeIndex = Logic.costumeInfo.Count - 1;
        Data.AchieveIndex = Logic.MaxAchieveIndex; Data.LoginIndex = Logic.loginCheckInfo.Count - 1; Data.LoginRewardIndex = Logic.loginCheckInfo.Count;
        foreach (var (name, dragon) in Data.SummonDictionary) (dragon.level, dragon.count, dragon.limitBreak) = (Logic.GetMaxSummonLevel(name), 9, Logic.summonInfoList[name].isLimitBreak);
        // These loops write only to keys that exist; adding one would end the enumeration with an
        // exception.
        foreach (var skill in Data.SkillActiveDictionary.Keys) Data.SkillActiveDictionary[skill] = Logic.GetMaxActiveLevel(skill) - 1;
        foreach (var skill in Data.SkillPassiveDictionary.Keys) Data.SkillPassiveDictionary[skill] = Logic.GetMaxPassiveLevel(skill) - 1;
        foreach (var skill in Data.SkillSpecialDictionary.Keys) Data.SkillSpecialDictionary[skill] = Logic.GetMaxSpecialLevel(skill) - 1;
        foreach (var costume in Data.CostumeDataDic.Values) costume.Level = Logic.MaxCostumeUpgrade;
        foreach (var skin in Data.BossPetSkinDataDic.Values) skin.Level = Logic.MaxCostumeUpgrade;
        foreach (var (equip, slot) in Data.equipDictionary)
        {
            for (int i = 0; i < slot.countList.Count; i++) slot.countList[i] = 5;
            slot.index = slot.countList.Count - 1;
        }
        foreach (var (equip, slot) in Data.equipAddDictionary) (slot.level, slot.transcend) = (Logic.MaxEquipLevel, Logic.equipTranscendDictionary[equip].Length - 1);
        foreach (var charm in Data.charmDictionary.Values) { for (int i = 0; i < charm.countList.Count; i++) charm.countList[i] = 5; charm.index = charm.countList.Count - 1; }
        foreach (var name in Data.collectionDictionary.Keys) Data.collectionDictionary[name] = Logic.collectionDictionary[name].Length;
        foreach (var stat in Data.StatLevelDictionary.Keys) Data.StatLevelDictionary[stat] = Logic.GetStatMaxLevel(stat);
        // step is the count, one past the last step, while dayStep is the last index.
        foreach (var (mode, data) in Data.contentsDic) (data.step, data.dayStep) = (Logic.StepsOf(mode).Count, Logic.StepsOf(mode).Count - 1);
        for (int preset = 0; preset < 3; preset++)
        {
            for (int slot = 0; slot < Logic.MaxAcceOptionCount; slot++)
            {
                // Takes the last kind of the slot and the index of its last tier, so kind and tier
                // always belong together.
                var (kind, tiers) = Logic.AcceOptionList[slot].Last();
                (Data.AcceOption.optionList[preset][slot], Data.AcceOption.optionIndexList[preset][slot]) = (kind, tiers.Length - 1);
            }
            for (int slot = 0; slot < Logic.MaxDarkOptionCount; slot++)
            {
                var (kind, tiers) = Logic.DarkOptionList[slot].Last();
                (Data.DarkOption.optionList[preset][slot], Data.DarkOption.optionIndexList[preset][slot]) = (kind, tiers.Length - 1);
            }
            for (int slot = 0; slot < Data.DestinyIndexList[preset].Count; slot++) Data.DestinyIndexList[preset][slot] = 3;
        }
        // Pets beyond the end of the option list are skipped, as there is nothing to choose for
        // them. Keys.Last and Values.Last come from the same entry.
        foreach (var (pet, own) in Data.BossPetDataList) if ((int)pet < Logic.PetOptionList.Count) (own.option, own.optionIndex) = (Logic.PetOptionList[(int)pet].Keys.Last(), Logic.PetOptionList[(int)pet].Values.Last().Length - 1);
        for (int i = 0; i < Data.LabToolList.Count; i++) Data.LabToolList[i] = Logic.LabToolInfoList.Count - 1;
        for (int i = 0; i < Data.LabItemList.Count; i++) (Data.LabItemList[i].itemCount, Data.LabItemList[i].itemLevel) = (9, Logic.LabItemLevelInfo.GetMaxLevel(i));
        foreach (var party in Data.PartyDictionary.Values)
        {
            party.labItemIndex = 5;
            // Points each party at the last of the three presets filled above, so the fight really
            // uses those options.
            party.accePresetIndex = party.darkPresetIndex = party.destinyPresetIndex = 2;
        }
        foreach (var item in Item.ItemDictionary.Keys) Data.itemDictionary[item] = new(item, 1000, false);
    }
}
