using Game;
using Scene;
using Skill;
using static Single.Data;

namespace Single.Manager;

/// <summary>What those cases do for which a line isn't enough. Numbers arrive whole, and within what the case takes.</summary>
public sealed partial class TestManager
{
    /// <summary>Where kills are added up: none of them may turn round.</summary>
    static IEnumerable<int> KillCounts =>
        [StageKillCount, EventSweepCount, Tutorial.ClearCount, .. repeatMissionList.Concat(dayMissionDic.Values).Concat(jarMissionDic.Values).Select(mission => mission.count)];

    static void AddKills(double n) => Mission.AddCount(Mission.Name.Kill, (int)Math.Min(n, Math.Max(0, Many - KillCounts.Max())));

    static void GiveTickets(double n)
    {
        foreach (var ticket in (Goods[])[Goods.StageEquipTicket, Goods.HighEquipTicket, Goods.SpecialEquipTicket]) Item.AddItem(ticket, n);
    }

    /// <summary>Also from the title, where no fight is left.</summary>
    static void Go(SceneName scene)
    {
        if (GameManager.Now != null) GameManager.MoveScene(scene);
        else if (!Load.IsMoving) Load.MoveScene(scene);
    }

    static void GoStage(double n)
    {
        StageIndex = (int)n - 1;
        BestStageIndex = StageIndex - 1;
        Go(SceneName.Stage);
    }

    static void SetSteps(double n)
    {
        foreach (var (mode, own) in contentsDic) own.step = (int)Math.Min(n - 1, Battle.GetMaxStep(mode));
    }

    static void SetTickets(double n)
    {
        for (var mode = Mode.Tower; mode <= Mode.Treasure; mode++) Battle.SetTicket(mode, (int)n);
    }

    static void NextSpeed()
    {
        gameSpeedIndex = (gameSpeedIndex + 1) % 3;
        GameManager.SetGameSpeed(StageManager.SpeedOf(gameSpeedIndex));
    }

    static void SwitchNoDie()
    {
        GameManager.IsPlayerNoDie = !GameManager.IsPlayerNoDie;
        SwitchLine("NoDie", Word.Label.Test_NoDie);
        if (GameManager.GetPlayerCharacter() is not { } mage || mage.CheckState(State.Name.Invincible) == GameManager.IsPlayerNoDie) return;
        if (GameManager.IsPlayerNoDie) mage.AddState(new Invincible(-1, false));
        else mage.RemoveState(State.Name.Invincible, false);
    }

    static void SwitchLine(string key, Words words)
    {
        if (Popup.IsDebugText(key)) Popup.RemoveDebugText(key); else Popup.SetDebugText(key, $"{words}");
    }

    static void SetGrowth(double n)
    {
        (AcceLevel, AcceUpgrade) = ((int)Math.Clamp(n, 0, Logic.MaxAcceLevel - 1), 0);
        (DarkLevel, DarkUpgrade) = ((int)Math.Clamp(n, 0, Logic.MaxDarkLevel - 1), 0);
        InteractLevel = (int)Math.Min(n, Logic.MaxInteractLevel - 1);
    }

    static void SetSkills(double n)
    {
        foreach (var skill in SkillActiveDictionary.Keys) SkillActiveDictionary[skill] = (int)Math.Min(n, Logic.GetMaxActiveLevel(skill)) - 1;
        foreach (var skill in SkillPassiveDictionary.Keys) SkillPassiveDictionary[skill] = Math.Max(BornLevel(skill), (int)Math.Min(n, Logic.GetMaxPassiveLevel(skill)) - 1);
        foreach (var skill in SkillSpecialDictionary.Keys) SkillSpecialDictionary[skill] = Math.Max(BornLevel(skill), (int)Math.Min(n, Logic.GetMaxSpecialLevel(skill)) - 1);
        StatLevelDictionary[Logic.BuffStat.Awake] = 0;
    }

    /// <summary>Whoever gets a level has come along, too.</summary>
    static void RaiseDragons(double n)
    {
        foreach (var (name, dragon) in SummonDictionary)
        {
            int last = Logic.GetMaxSummonLevel(name);
            dragon.level = (int)Math.Clamp(n - 1, 0, last);
            if (dragon.level > 0) dragon.count = Math.Max(0, dragon.count);
            dragon.limitBreak = n - 1 > last && Logic.summonInfoList[name].isLimitBreak;
        }
    }

    /// <summary>The last piece has to be made, and the first one is everybody's.</summary>
    static void SetPieces(double n)
    {
        foreach (var slot in equipDictionary.Values)
            for (int piece = 0; piece < slot.countList.Count - 1; piece++) slot.countList[piece] = (int)(piece == 0 ? Math.Max(0, n) : n);
    }

    static void ForgePieces(double n) { foreach (var forged in equipAddDictionary.Values) (forged.level, forged.exp) = ((int)n, 0); }

    static void SetJewels(double n)
    {
        foreach (var jewels in charmDictionary.Values)
            for (int piece = 0; piece < jewels.countList.Count - 1; piece++) jewels.countList[piece] = (int)n;
    }

    /// <summary>The other series may be shorter.</summary>
    static void SwitchJar()
    {
        int stage = JarIndex;
        Data.JarFree = !Data.JarFree;
        JarIndex = Math.Min(stage, Jar.GetJarMaxCount(Data.JarFree) - 1);
    }

    static void BeginGuide(int row)
    {
        guidePassedList.Clear();
        guidePassedCounts.Clear();
        (TutorialIndex, TutorialClearCount) = (row, 0);
        Tutorial.UpdateTutorial();
    }

    static void JumpAhead()
    {
        (Data.PlayerLevel, PlayerExp) = (Logic.MaxPlayerLevel, 0);
        (StageIndex, BestStageIndex) = (150, 149);
        (AcceLevel, AcceUpgrade) = (Logic.MaxAcceLevel - 1, 0);
        foreach (var (name, dragon) in SummonDictionary) (dragon.count, dragon.level) = (0, Logic.GetMaxSummonLevel(name));
        foreach (var slot in equipDictionary.Values)
        {
            for (int piece = 0; piece < slot.countList.Count; piece++) slot.countList[piece] = 0;
            slot.index = slot.countList.Count - 1;
        }
        ForgePieces(Logic.MaxEquipLevel);
        foreach (var skill in SkillActiveDictionary.Keys) SkillActiveDictionary[skill] = 0;
        Party.GetPartyInfo(Mode.Stage).activeSkill = ActiveSkill.Name.Dark;
        Go(SceneName.Stage);
        if (IsBorrowed) return;
        SaveLocalData();
        if (Settle()) Popup.SystemPopUp(Word.GetSentence(Rule.Test_Saved), 3);
        Cloud.SetSaveTime(0);
    }

    static void AskReset() => Popup.CheckPopup(Word.GetWordInfo(Word.Info.Popup_BeginAnew), Word.GetSentence(Rule.Test_Reset), () =>
    {
        bool linked = IsOwnerLinked;
        ClearLocalData(true);
        // else the server's longer record would bring all of it back
        (Owner, IsOwnerLinked, IsNewBeginning) = (Cloud.Uid, linked, true);
        Inventory.UpdateData();
        TimeManager.ActiveTime();
        Go(SceneName.Story);
    }, loses: true);
}
