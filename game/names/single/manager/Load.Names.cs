namespace Single.Manager;

public partial class Load
{
    /// <summary>Every scene, also the name under which it is loaded.</summary>
    public enum SceneName
    {
        None = -1, Title, Stage, Loading, SummonInfo, Party, Growth, Equipment, Mage, Skill, RandomShop, Contents,
        Bingo, Exit, ContentsTower, ContentsGold, ContentsStone, ContentsCoin, Configure, Shop, Rank, ContentsAtk,
        ContentsHp, ContentsBoss, ContentsGrade, ContentsRuins, Mission, LoginCheck, Event, Jar, EquipmentSelect,
        SummonSelect, Collection, ContentsProof, Story, LabItemSelect, ContentsAssault, Charm, ContentsTreasure,
    }
}
