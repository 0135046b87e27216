using Character;
using GameCamera;
using Monster;
using Skill;
using static Single.Sound.SFX;

namespace Game;

/// <summary>
/// How it all began: a little mage hides in a bush and sees what a great one can do. Nobody plays here, so there is no player's mage, no
/// panel and no clock; it can be left at any moment, and comes again until the first chest is opened.
/// </summary>
public sealed partial class StoryManager : GameManager
{
    const int Strength = 600;
    const string Axe = "Fire_MegaAxe", Scarecrow = "Fire_Undead", Eye = "Fire_Eye";
    static readonly Vector3 hiding = new(-15, 0, 5);

    OtherCharacter newMage = null!, highMage = null!;
    BattleObject bushRig = null!;
    MonsterEntity[] monsters = [];

    public override Load.SceneName sceneName => Load.SceneName.Story;
    public override Sound.BGM GameBGM => Sound.BGM.BGM_Stage2;
    public override GameManager.Game BattleType => GameManager.Game.None;
    public override float GameMaxTime => -1;

    protected override void SetBattleField() => BattleField = PlayerField = new(-50, -10, 100, 20);
    public override void UpdateMoneyArea() { }
    protected override void UpdateUI() { }
    /// <summary>They fall when the story says so, and that is all.</summary>
    protected override void _MonsterDown(MonsterEntity monster) { }

    protected override void StartScene()
    {
        Item.CloseMoneyArea();
        SetBackground($"{sceneName}");
        SetScript();
        LayScript();
        Cast();
        StartAction();
        Battle.Run(this, StoryLoop());
    }

    /// <summary>A new player sees it as soon as he has left the title.</summary>
    public static void Expect()
    {
        Engine.Place.Ahead(nameof(Load.SceneName.Story));
        foreach (string figure in (string[])["Mage", "Story_Bush", "Story_Bubble", "Summon/Light_Warrior", "Summon/Fire_Fox", Axe, Scarecrow, Eye]) Figure.Ahead(figure);
    }

    // ---- who is there
    void Cast()
    {
        bushRig = Put("Story_Bush", hiding);
        newMage = Enter(GetPlayerEmptyInfo(), new(-40, 0, 0), Scene.Mage.Skin.Costume1);
        highMage = Enter(GetPlayerEmptyInfo() with
        {
            skillIndex = ActiveSkill.Name.Water, activeSkill = new() { [ActiveSkill.Name.Water] = 7 },
            passiveSkill = new() { [PassiveSkill.Name.Bounce] = 1, [PassiveSkill.Name.DoubleAttack] = 1 },
            specialSkill = new() { [SpecialSkill.Name.Hammer] = 1, [SpecialSkill.Name.Element] = 3, [SpecialSkill.Name.BigBang] = 5 },
            summon = [(Summon.Name.Light_Warrior, 4, false), (Summon.Name.Fire_Fox, 4, false)], summonIndex = Summon.Name.Light_Warrior,
            stat = new(null, null) { DefMaxHp = 1e12, DefAccuracy = 100, DefAttackRange = 20, DefAts = 2 },
        }, new(25, 0, 0), Scene.Mage.Skin.Costume7);
        highMage.AddState(new Invincible(-1, false));
        highMage.isAutoSkill = false;
        Field.friendList.Add(highMage);

        monsters = [Meet(Axe, new(35, 0, 0), 7), Meet(Scarecrow, new(40, 0, -5), 12), Meet(Eye, new(40, 0, 5), 13)];
        BattleCamera.SetTargetPosition(new(-20, 0, 0));
        BattleCamera.SetPosition(new(-20, 0, 0));
    }

    OtherCharacter Enter(CharacterEntity.InitInfo info, Vector3 place, Scene.Mage.Skin skin)
    {
        var mage = GetOtherCharacter();
        mage.SetSkin(skin);
        mage.InitCharacter(info);
        mage.SetPosition(place, Vector3.UnitX);
        mage.SetCharacter(false);
        return mage;
    }

    MonsterEntity Meet(string key, Vector3 place, float range)
    {
        SetMonsterPrefab(key);
        var monster = SetMonster(SpawnMonster(key, place), GetMonsterStat(Strength), Field, false);
        monster.entityStat.DefAttackRange = range;
        monster.UpdateStat();
        monster.SetTargetDirection(highMage.Position);
        return monster;
    }

    BattleObject Put(string figure, Vector3 place, bool floats = false)
    {
        var thing = Figures.Add(new BattleObject(figure) { Floats = floats });
        thing.Trans.Position = place;
        thing.Settle();
        thing.rig.SetIdleAnimation("Idle", 1);
        thing.rig.SetLoopAnimation("Idle", 1);
        return thing;
    }

    // ---- what happens
    IEnumerable<Wait> StoryLoop()
    {
        Sound.SetBGM(Sound.BGM.BGM_Stage4);
        if (!Cloud.IsName(Cloud.NickName)) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_GetTempName), 3); // nobody may choose such a long one
        yield return Walk(newMage, new(-20, 0, 0));

        var talkRig = Put("Story_Bubble", newMage.Position + new Vector3(2, 5, 0), floats: true);
        talkRig.rig.SetAnimation("Idle1", 1);
        Sound.PlaySfx(Skill_Sound17);
        yield return 1.5;
        talkRig.Active = false;
        Effect.SetEffect(BattleEffect.Name.None_Teleport_In, newMage.Position);
        newMage.SetPosition(hiding, Vector3.UnitX);
        newMage.Active = false; // of him only the eyes are seen
        Sound.PlaySfx(Action_Sound, hiding, .2f);
        yield return Rustle("Idle1", "Idle2");
        yield return 1;

        Sound.SetBGM(Sound.BGM.BGM_Contents6);
        BattleCamera.SetTargetPosition(new(28, 0, 0));
        yield return 2;
        yield return Tell();

        StartGame(true, false);
        var bigBang = highMage.SpecialSkillList[SpecialSkill.Name.BigBang];
        bigBang.DelayTime = 0;
        bigBang.SpecialAttackCheck();
        yield return 2.1;
        highMage.Cast(highMage.ActiveSkill!);
        yield return 1;
        highMage.summonList[0].SkillAction();
        yield return 2.2;
        monsters[2].EntityKill(highMage);
        yield return .3;
        highMage.ActiveSkillList[ActiveSkill.Name.Water] = ActiveSkill.GetSkill(ActiveSkill.Name.Water, 9, highMage)!;
        highMage.Cast(highMage.ActiveSkill!);
        yield return 1.3;
        monsters[1].EntityKill(highMage);
        yield return 1.9;
        highMage.summonList[1].SkillAction();
        yield return 2;
        monsters[0].EntityKill(highMage);
        yield return 1;
        bigBang.RemoveCheck();
        yield return 1;
        yield return Tell();
        yield return 1;

        Sound.PlaySfx(Action_Sound9, highMage.Position, .2f);
        highMage.SetAnimation("scene", 1, _ => Vanish(), null);
        yield return 1;
        Sound.SetBGM(Sound.BGM.BGM_Stage4);
        BattleCamera.SetTargetPosition(new(-10, 0, 0));
        yield return 1;
        Sound.PlaySfx(Etc_Sound6, hiding, .2f);
        yield return Rustle("Idle3", "Idle");
        newMage.Active = true;
        yield return Walk(newMage, new(-10, 0, 0));
        yield return Tell();
        MoveScene(Load.SceneName.Stage);
    }

    void Vanish()
    {
        highMage.SpecialSkillList[SpecialSkill.Name.Element].RemoveCheck();
        highMage.Active = false;
        foreach (var dragon in highMage.summonList) dragon.Active = false;
    }

    static Wait Walk(OtherCharacter mage, Vector3 to)
    {
        bool there = false;
        mage.SetMove(to, () => there = true);
        return Wait.Until(() => there);
    }

    Wait Rustle(string clip, string then)
    {
        bool done = false;
        bushRig.rig.SetIdleAnimation(then, 1, () => done = true);
        bushRig.rig.SetAnimation(clip, 1);
        return Wait.Until(() => done);
    }

    Wait Tell()
    {
        StartScript();
        return Wait.Until(() => !scriptStart);
    }
}
