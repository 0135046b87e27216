using static Single.Logic;

namespace Scene;

/// <summary>The mage with all its numbers, the points that levels bring, and its wardrobe.</summary>
public partial class Mage : SceneUI
{
    /// <summary>The points as they would be; only "OK" keeps them.</summary>
    readonly Dictionary<StatName, int> points = new(Data.abilityDictionary);

    public override Single.Manager.Load.SceneName sceneName => Single.Manager.Load.SceneName.Mage;
    public override void UpdateMoneyArea() => Item.SetMoneyArea(Item.Name.BreakStone, Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);

    static int Earned => GetStatPoint(Data.PlayerLevel);
    int Spent => points.Values.Sum();
    int Left => Earned - Spent;
    bool IsPending => Spent != Data.abilityDictionary.Values.Sum();

    protected override void Start()
    {
        base.Start();
        if (Tutorial.IsFirstMissionIndex(Tutorial.Mission.UseAbilityPoint)) Button_AbilityInfo();
        Watch();
    }

    // ---- points
    void Button_AddStat(StatName ability)
    {
        if (Left < 1) return;
        Click();
        points[ability]++;
        UpdateScene();
    }

    void Button_ConfirmStat()
    {
        if (Left < 0) return;
        Deal(default, () => Keep(points), Sound.UI.UI_Decide, saveWithin: 60);
    }

    static void Keep(Dictionary<StatName, int> chosen)
    {
        foreach (var ability in AbilityList) Data.abilityDictionary[ability] = chosen[ability];
    }

    void Button_CancelStat()
    {
        Click();
        DropPending();
    }

    void DropPending()
    {
        foreach (var ability in AbilityList) points[ability] = Data.abilityDictionary[ability];
        UpdateScene();
    }

    void Button_ResetStat()
    {
        if (Data.abilityDictionary.Values.Sum() < 1) return;
        foreach (var ability in AbilityList) points[ability] = 0;
        Deal(default, () => Keep(points), Sound.UI.UI_StatReset);
    }

    /// <summary>At most what the others leave.</summary>
    void Slider_AllAbilityChange(StatName ability, int many)
    {
        points[ability] = Math.Clamp(many, 0, Earned - (Spent - points[ability]));
        UpdateScene();
    }

    /// <summary>The mage as it would be with these points.</summary>
    PlayerStat Preview()
    {
        var sheet = new PlayerStat(playerMainStat);
        foreach (var (ability, each) in abilityDictionary) sheet.AddPlayerStat(each, points[ability] - Data.abilityDictionary[ability]);
        return sheet;
    }

    /// <summary>To the ability that lags behind until the points are set that are asked for, then to "OK".</summary>
    public override void UpdateTutorial()
    {
        const Tutorial.Mission kind = Tutorial.Mission.UseAbilityPoint;
        if (Tutorial.Asks(kind)) PointAt(IsPending && (Left < 1 || Spent >= Tutorial.GetTutorialInfoCount(kind)) ? confirm : plus);
    }
}
