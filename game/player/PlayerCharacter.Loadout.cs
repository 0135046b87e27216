using Controller;

namespace Character;

/// <summary>Taken from what is saved; a part of it anew whenever the player changes that part.</summary>
public sealed partial class PlayerCharacter
{
    static Scene.Party.PartyInfo Party => Scene.Party.GetPartyInfo(GameManager.GameType);

    public override void InitCharacter(InitInfo info)
    {
        UpdateDefaultStat(true); // before the rest: the display asks for the full health
        controlMode = false;
        base.InitCharacter(info with
        {
            nickName = "", petIndex = (BossPet.Name)Data.BossPetIndex, petSkin = (BossPet.Skin)Data.BossPetSkinIndex,
            skillIndex = Party.activeSkill, labItemIndex = Party.labItemIndex,
            activeSkill = new(Data.SkillActiveDictionary), passiveSkill = new(Data.SkillPassiveDictionary), specialSkill = new(Data.SkillSpecialDictionary),
        });
        SetIdleVoice(ActiveSkill);
        GameController.SetPlayer(this);
        BattleHUD.SetPlayer(this);
        SummonSpawnCheck();
        SkillManager.CheckParty(this);
    }

    public void UpdateActiveSkill()
    {
        SetActiveSkill(Party.activeSkill, Data.SkillActiveDictionary);
        ActiveSkill?.SetMaxCoolCount(1);
        SetIdleVoice(ActiveSkill);
        SkillManager.CheckActiveChange(this);
        SkillManager.CheckParty(this);
        GameController.UpdatePlayer();
    }

    public void UpdatePassiveSkill() => SetPassiveSkill(Data.SkillPassiveDictionary);
    public void UpdateSpecialSkill() { SetSpecialSkill(Data.SkillSpecialDictionary); BattleHUD.UpdatePlayer(); }
    public void UpdateLabItem() => SetLabItemSkill(Party.labItemIndex);
    public void UpdateBossPet() => SetPet((BossPet.Skin)Data.BossPetSkinIndex, (BossPet.Name)Data.BossPetIndex);

    public void UpdateSummonList(List<(Summon.Name, int, bool)> summon, Summon.Name leader)
    {
        SetSummonList(summon, leader);
        foreach (var dragon in summonList) dragon.SetCoolTimePer(1);
        SummonSpawnCheck();
        SkillManager.CheckParty(this);
        GameController.UpdatePlayer();
    }
}
