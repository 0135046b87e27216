using Character;

/// <summary>The player's mage in this fight, and what the growth screens change of it while it fights.</summary>
public abstract partial class GameManager
{
    public PlayerCharacter? player { get; private set; }
    public static PlayerCharacter? GetPlayerCharacter() => _instance?.player;

    protected virtual void InitPlayer()
    {
        Single.Logic.UpdateLogic();
        player = Figures.Add(new PlayerCharacter());
        player.SetSkin((Scene.Mage.Skin)Single.Data.CostumeIndex);
        player.InitCharacter(GetCharacterInfo(null));
        player.Active = false; // until it is put on the field
        Field.friendList.Add(player);
    }

    public CharacterEntity.InitInfo GetCharacterInfo(string? id) => new()
    {
        field = _GetField(id), summon = GetPlayerSummonNameList(BattleType), summonIndex = Scene.Party.GetPartyInfo(BattleType).leaderIndex,
    };

    /// <summary>An empty slot keeps its place.</summary>
    public static List<(Summon.Name, int, bool)> GetPlayerSummonNameList(Game game) =>
        [.. Scene.Party.GetPartyInfo(game).summonList.Select(name => name < 0 ? (name, 0, false)
            : (name, Single.Data.SummonDictionary[name].level, Single.Data.SummonDictionary[name].limitBreak))];

    public CharacterEntity.InitInfo GetPlayerEmptyInfo() => new()
    {
        field = Field, nickName = "", summonIndex = Summon.Name.None, petIndex = BossPet.Name.None,
        skillIndex = Skill.ActiveSkill.Name.None, labItemIndex = -1,
        stat = new(null, null) { DefMoveSpeed = (float)Single.Logic.defaultPlayerStat[Single.Logic.StatName.DefSpeed].value },
    };

    public void SetPlayer(Vector3 startPos, bool isFlip)
    {
        player!.Active = true;
        player.SetPosition(startPos, isFlip ? -Vector3.UnitX : Vector3.UnitX);
        player.SetCharacter(true);
        SkillManager.CheckBattleStart(player);
    }

    public static void SetPlayerControlMode(bool mode, bool isView)
    {
        if (GetPlayerCharacter() is not { } mage) return;
        mage.controlMode = mode;
        Controller.StickController.SetControlMode(mode, mage, isView);
        GameCamera.BattleCamera.SetControlMode(mode);
    }

    public static void SetPlayerMoveMode(bool mode) { if (GetPlayerCharacter() is { } mage) mage.moveMode = mode; }

    // ---- changed in a menu while the campaign goes on; other modes keep what they began with
    static PlayerCharacter? Campaigner => IsStage ? GetPlayerCharacter() : null;

    public static void UpdatePlayerStat() { if (Campaigner is { } mage) { mage.UpdateDefaultStat(false); UpdateCharacterHp(); } }
    public static void UpdatePlayerActiveSkill() { Campaigner?.UpdateActiveSkill(); DamageRank.UpdateFaces(); }
    public static void UpdatePlayerPassiveSkill() => Campaigner?.UpdatePassiveSkill();
    public static void UpdatePlayerSpecialSkill()
    {
        if (Campaigner is not { } mage) return;
        mage.UpdateSpecialSkill();
        _instance!.SetDamageRank(mage); // he may have called somebody new
    }
    public static void UpdatePlayerLabItem() => Campaigner?.UpdateLabItem();
    public static void UpdatePlayerBossPet() => Campaigner?.UpdateBossPet();

    public static void UpdatePlayerSummon()
    {
        if (Campaigner is not { } mage) return;
        mage.UpdateSummonList(GetPlayerSummonNameList(GameType), Scene.Party.GetPartyInfo(GameType).leaderIndex);
        _instance!.SetDamageRank(mage); // others fight now
    }

    public static void UpdatePlayerCostume()
    {
        if (Campaigner is not { } mage) return;
        mage.SetSkin((Scene.Mage.Skin)Single.Data.CostumeIndex);
        _instance!.playerUI?.UpdateSkin();
        DamageRank.UpdateFaces();
    }

    public static void UpdatePlayerName() { _instance?.playerUI?.UpdateName(); DamageRank.UpdateFaces(); }
    public static void ResetPlayerCoolTime() => GetPlayerCharacter()?.ResetCoolTime();

    public static void UpdateCharacterHp()
    {
        if (GetPlayerCharacter() is { } mage) _instance!.playerUI?.UpdateHp(mage.entityStat);
    }

    public static void UpdateCharacterExp() => _instance?.playerUI?.UpdateExp();
}
