namespace Scene;

/// <summary>The dragons' meadow: who lives there, who goes along, and who leads. The team is handed over when the screen closes.</summary>
public partial class SummonInfo : SceneUI
{
    const int Places = 4;

    /// <summary>How the screen opens: whom it shows, and whose team may be changed.</summary>
    public static Summon.Name selectIndex = Summon.Name.None;
    public static Party.Game gameMenu;

    /// <summary>The others are hidden.</summary>
    Element filter;
    readonly List<Summon.Name> tempSummonList;
    Summon.Name tempSummonLeader;
    /// <summary>Others go along, or somebody is stronger, who may go along elsewhere too.</summary>
    bool isChange, isGrown;
    /// <summary>Of one who has broken his limit: what he does for the team.</summary>
    bool leaderMode;

    public override Load.SceneName sceneName => Load.SceneName.SummonInfo;
    protected override Ground Ground => Ground.Blue;

    public override void UpdateMoneyArea() =>
        Item.SetMoneyArea(Dialog is LimitWindow ? [Goods.BreakStone] : [Goods.BreakStone, Goods.Gold, Goods.Stone, Goods.Dia]);

    static Summon.Data Own => Data.SummonDictionary[selectIndex];
    static bool IsOwned => selectIndex != Summon.Name.None && Own.count >= 0;
    static bool IsGrown => Own.level >= Logic.GetMaxSummonLevel(selectIndex);
    bool IsAlong => tempSummonList.Contains(selectIndex);

    public SummonInfo()
    {
        var party = Data.PartyDictionary[gameMenu];
        tempSummonList = [.. party.summonList.Where(dragon => dragon != Summon.Name.None)];
        tempSummonLeader = party.leaderIndex;
        if (selectIndex == Summon.Name.None) selectIndex = tempSummonLeader;
    }

    // ---- choosing
    void Button_SelectSummon(Summon.Name dragon)
    {
        if (dragon == selectIndex) return;
        Click();
        Choose(dragon);
    }

    void Button_SelectFilter(Element element)
    {
        if (element == filter) return; // the page was only laid anew
        filter = element;
        Click();
        if (selectIndex != Summon.Name.None && element != Element.None && Logic.GetSummonElement(selectIndex) != element) Choose(Summon.Name.None);
        else CheckTutorial(); // whom it points at may be seen again, or hidden now
    }

    void Choose(Summon.Name dragon)
    {
        (selectIndex, leaderMode) = (dragon, false);
        LayDetail();
        UpdateScene();
    }

    void Button_LeaderSwitch(int view)
    {
        Click();
        leaderMode = view == 1;
        UpdateScene();
    }

    // ---- who goes along
    void Button_ActiveSummon()
    {
        if (!IsOwned || IsAlong || tempSummonList.Count >= Places) return;
        Click();
        tempSummonList.Add(selectIndex);
        TeamChanged();
    }

    void Button_UnActiveSummon() => Button_SelectParty(tempSummonList.IndexOf(selectIndex));

    void Button_SelectParty(int place)
    {
        if (place < 0 || place >= tempSummonList.Count) return;
        Click();
        tempSummonList.RemoveAt(place);
        TeamChanged();
    }

    void Button_LeaderSummon()
    {
        if (!IsAlong) return;
        Sound.PlayUI(Sound.UI.UI_Decide);
        tempSummonLeader = selectIndex;
        TeamChanged();
        Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_ChangeLeader), 3);
    }

    /// <summary>A team is never without a leader.</summary>
    void TeamChanged()
    {
        if (!tempSummonList.Contains(tempSummonLeader)) tempSummonLeader = tempSummonList.FirstOrDefault(Summon.Name.None);
        isChange = true;
        UpdateScene();
    }

    public override void EndScene()
    {
        if (isChange)
        {
            (Data.PartyDictionary[gameMenu].summonList, Data.PartyDictionary[gameMenu].leaderIndex) = ([.. tempSummonList], tempSummonLeader);
            Cloud.SetSaveTime(120);
            if (isGrown || gameMenu == Party.GetPartyType(GameManager.Game.Stage, -1)) GameManager.UpdatePlayerSummon();
        }
        Tutorial.UpdateTutorial();
        base.EndScene();
    }

    // ---- where the guide points
    public override void UpdateTutorial()
    {
        if (Tutorial.Asks(Tutorial.Mission.PartySummon)) PointAt(WayToTeam(Tutorial.GetTutorialInfoCount(Tutorial.Mission.PartySummon)));
        else if (Tutorial.Asks(Tutorial.Mission.PartyAllSummon)) PointAt(WayToTeam(Places));
        else if (Tutorial.Asks(Tutorial.Mission.UpgradeSummon)) PointAt((Dialog as GradeWindow)?.Answer
            ?? WayTo(IsUpgradeEnable(selectIndex) ? selectIndex : Data.SummonDictionary.Keys.FirstOrDefault(IsUpgradeEnable, Summon.Name.None), "GradeUp"));
    }

    /// <summary>To somebody who could come along; when enough do, to the way out.</summary>
    Control? WayToTeam(int wanted)
    {
        if (tempSummonList.Count >= wanted) return Front<Control>("Back");
        bool Free(Summon.Name dragon) => dragon != Summon.Name.None && GetCount(dragon) >= 0 && !tempSummonList.Contains(dragon);
        return WayTo(Free(selectIndex) ? selectIndex : Data.SummonDictionary.Keys.FirstOrDefault(Free, Summon.Name.None), "Call");
    }

    Control? WayTo(Summon.Name dragon, string deed) => dragon == Summon.Name.None ? null
        : dragon == selectIndex ? detail?.Front<Control>(deed)
        : list?.Front<Control>($"{dragon}") ?? list?.Find<Control>("Elements/0");
}
