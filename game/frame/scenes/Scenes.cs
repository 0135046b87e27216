namespace Single.Manager;

/// <summary>Who stands behind each scene's name.</summary>
public static class Scenes
{
    public static Dictionary<Load.SceneName, Func<CanvasUI>> All { get; } = new()
    {
        [Load.SceneName.Title] = () => new global::Scene.Title(),
        [Load.SceneName.Exit] = () => new global::Scene.Exit(),
        [Load.SceneName.Loading] = () => new global::Scene.Loading(),
        [Load.SceneName.Configure] = () => new global::Scene.Configure(),
        [Load.SceneName.RandomShop] = () => new global::Scene.RandomShop(),
        [Load.SceneName.Equipment] = () => new global::Scene.Equipment(),
        [Load.SceneName.LabItemSelect] = () => new global::Scene.LabItemSelect(),
        [Load.SceneName.Growth] = () => new global::Scene.Growth(),
        [Load.SceneName.Skill] = () => new global::Scene.CharacterSkill(),
        [Load.SceneName.SummonInfo] = () => new global::Scene.SummonInfo(),
        [Load.SceneName.SummonSelect] = () => new global::Scene.SummonSelect(),
        [Load.SceneName.Party] = () => new global::Scene.Party(),
        [Load.SceneName.Mission] = () => new global::Scene.Mission(),
        [Load.SceneName.LoginCheck] = () => new LoginCheck(),
        [Load.SceneName.Charm] = () => new global::Scene.Charm(),
        [Load.SceneName.Collection] = () => new global::Scene.Collection(),
        [Load.SceneName.EquipmentSelect] = () => new global::Scene.EquipmentSelect(),
        [Load.SceneName.Mage] = () => new global::Scene.Mage(),
        [Load.SceneName.Contents] = () => new global::Scene.Battle(),
        [Load.SceneName.Shop] = () => new global::Scene.Shop(),
        [Load.SceneName.Jar] = () => new Jar(),
        [Load.SceneName.Bingo] = () => new global::Scene.Bingo(),
        [Load.SceneName.Event] = () => new Single.Event(),
        [Load.SceneName.Rank] = () => new global::Scene.Rank(),
        [Load.SceneName.Story] = () => new global::Game.StoryManager(),
        [Load.SceneName.Stage] = () => new global::Game.StageManager(),
        [Load.SceneName.ContentsTower] = () => new global::Game.TowerManager(),
        [Load.SceneName.ContentsGold] = () => new global::Game.GoldManager(),
        [Load.SceneName.ContentsProof] = () => new global::Game.ProofManager(),
        [Load.SceneName.ContentsAssault] = () => new global::Game.AssaultManager(),
        [Load.SceneName.ContentsStone] = () => new global::Game.StoneManager(),
        [Load.SceneName.ContentsCoin] = () => new global::Game.CoinManager(),
        [Load.SceneName.ContentsAtk] = () => new global::Game.AtkManager(),
        [Load.SceneName.ContentsHp] = () => new global::Game.HpManager(),
        [Load.SceneName.ContentsGrade] = () => new global::Game.GradeManager(),
        [Load.SceneName.ContentsRuins] = () => new global::Game.RuinsManager(),
        [Load.SceneName.ContentsBoss] = () => new global::Game.BossManager(),
        [Load.SceneName.ContentsTreasure] = () => new global::Game.TreasureManager(),
    };

    public static CanvasUI Make(Load.SceneName scene) =>
        All.TryGetValue(scene, out var make) ? make() : throw new NotSupportedException($"there is no scene '{scene}'");
}
