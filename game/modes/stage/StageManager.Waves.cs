using GameCamera;
using Monster;
using static Single.Drop;

namespace Game;

/// <summary>Who stands in the field of a step, and what he carries.</summary>
public partial class StageManager
{
    const int WaveCount = 60, Places = 127;
    const float RingDistance = 2.4f;

    /// <summary>The waves come from the right in one cycle and from the left in the other.</summary>
    bool fieldFlip;

    /// <summary>The centre of a step; the boss always stands in the middle.</summary>
    Vector3 GetNextFieldPosition(int step) => step >= MaxStep ? Vector3.Zero : (fieldFlip ? 1 : -1) * new Vector3(35 * (step + 1), 0, 5 * (1 - 2 * step));

    IEnumerable<Wait> SetMonster()
    {
        yield return .15;
        if (Unpacks) yield return Wait.Until(() => !Unpacks);
        var (centre, stat) = (GetNextFieldPosition(GameStep), GetMonsterStat(Data.StageIndex));
        if (GameStep >= MaxStep) SpawnBoss(stat); else SpawnWave(centre, stat);
        StartBattle(Field);
        BattleCamera.SetBattleField(centre);
    }

    void SpawnBoss(MonsterStat stat)
    {
        bossMode = true;
        Field.ClearCount = 1;
        bool isFinal = (Data.StageIndex + 1) % StagesToFinalBoss == 0;
        var boss = Put(isFinal ? chapterData.bossMonster : Tool.GetRandomElement(chapterData.subBossMonsters), Vector3.Zero, stat);
        boss.SetDropItem(DropName.Exp, 100 * stageData.exp, 100, .3f, 6, 5);
        boss.SetDropItem(DropName.Gold, 100 * stageData.gold, 100, .3f, 6, 5);
        if (Tool.IsSuccessAction(.02f)) boss.SetDropItem(DropName.HighEquipTicket, 1, 1, .8f, 3, 10);
        if (Data.StageKillCount >= TreasureMapCount) boss.SetDropItem(DropName.TreasureMap, 1, 1, .5f, 3, 8);
    }

    void SpawnWave(Vector3 centre, MonsterStat stat)
    {
        Field.ClearCount = WaveCount;
        bool gold = CheckDropTime(DropTime.Gold), elite = !gold && CheckDropTime(DropTime.Elite), leader = gold || elite;
        var places = GetFieldPositionList(centre, Places, leader, RingDistance)!;
        Tool.Shuffle(places);
        for (int i = 0; i < (leader ? WaveCount - 1 : WaveCount); i++)
        {
            var monster = Put(Tool.GetRandomElement(chapterData.normalMonsters), places[i], stat);
            monster.SetDropItem(DropName.Exp, stageData.exp, 1, .3f, 2, 5);
            monster.SetDropItem(DropName.Gold, stageData.gold, 1, .3f, 2, 5);
            if (i == 1) SetNormalAddReward(monster);
        }
        if (leader) SetLeader(Put(gold ? GoldMonsterName : chapterData.eliteMonster, centre, stat), gold);
    }

    MonsterEntity Put(string key, Vector3 place, MonsterStat stat)
    {
        var monster = SetMonster(SpawnMonster(key, place), stat, Field, true);
        monster.ShowFade();
        return monster;
    }

    void SetLeader(MonsterEntity monster, bool gold)
    {
        Effect.SetEntityBuff(BuffEffect.Name.BossAuraRing, monster, default, -1); // to be found in the crowd
        monster.SetDropItem(DropName.Exp, 5 * stageData.exp, 5, .5f, 3, 8);
        monster.SetDropItem(DropName.Gold, 5 * stageData.gold, 5, .5f, 3, 8);
        if (gold)
        {
            monster.SetDropItem(DropName.BingoTicket, 1, 1, .5f, 3, 8);
            monster.SetDropItem(DropName.StageEquipTicket, stageData.equipTicket, 1, .5f, 3, 8);
        }
        else monster.SetDropItem(DropName.Stone, stageData.stone, 1, .5f, 3, 8);
        if (Tool.IsSuccessAction(gold ? 3 : .1f)) monster.SetDropItem(DropName.HighEquipTicket, 1, 1, .8f, 3, 10);
        monster.AddDownAction(() => SetDropTime(gold ? DropTime.Gold : DropTime.Elite));
    }

    /// <summary>One of each wave may carry more.</summary>
    void SetNormalAddReward(MonsterEntity monster)
    {
        if (CheckDropTime(DropTime.Equip))
        {
            monster.SetDropItem(DropName.StageEquipTicket, stageData.equipTicket, 1, .5f, 3, 8);
            monster.AddDownAction(() => SetDropTime(DropTime.Equip));
        }
        if (OpenCheck(Single.Manager.Load.SceneName.Charm) && CheckDropTime(DropTime.Charm))
        {
            monster.SetDropItem(DropName.CharmToken, 1, 1, .5f, 3, 8);
            monster.AddDownAction(() => SetDropTime(DropTime.Charm));
        }
    }
}
