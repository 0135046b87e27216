using System.Reflection;
using static Entity;
using static Entity.Buff;

namespace Tests.Battle;

public class BuffTests
{
    [Fact]
    public void Percentages_compound_and_points_add()
    {
        using var arena = new Arena();
        foreach (var name in new[] { BuffName.Active_Speed, BuffName.Boss_Skill })
        {
            var buff = GetSimpleBuff(name, 10, false, false);
            (buff.buffAtkPer, buff.buffCriticalRate) = (50, 5);
            arena.Mage.AddBuff(buff);
        }
        Assert.Equal((22.5, 10f), (Math.Round(arena.Mage.entityStat.currentAtk, 5), arena.Mage.entityStat.currentCriticalRate));

        arena.Run(10.1);
        Assert.Equal((10, 0), (arena.Mage.entityStat.currentAtk, arena.Mage.entityStat.buffList.Count));
    }

    static FieldInfo[] Fields<T>(string start) => [.. typeof(T).GetFields().Where(field => field.Name.StartsWith(start))];

    /// <summary>Whatever a buff has for a stat raises that one, and no other.</summary>
    [Fact]
    public void Each_buff_raises_the_stat_of_its_name()
    {
        using var arena = new Arena();
        var stats = Fields<Single.Stat>("current").Where(stat => stat.Name != "currentHp").ToArray();
        foreach (var raise in Fields<Buff>("buff").Where(field => field.FieldType == typeof(float)))
        {
            var sheet = new Single.Stat(null, arena.Mage.entityStat);
            sheet.UpdateStat();
            object?[] before = [.. stats.Select(stat => stat.GetValue(sheet))];
            var buff = new Buff();
            raise.SetValue(buff, 50f);
            sheet.InsertBuff(buff);
            string name = raise.Name == "buffSkillAccel" ? "SummonAccel" : raise.Name[4..];
            var raised = stats.Where((stat, i) => !stat.GetValue(sheet)!.Equals(before[i])).Select(stat => stat.Name[7..]);
            Assert.Equal((raise.Name, name), (raise.Name, string.Join(' ', raised) is var one && name == one + "Per" ? name : one));
        }
    }

    /// <summary>What is given to each fighter anew doesn't go along: how much more he leaves, and bears.</summary>
    [Fact]
    public void A_copy_is_as_strong_in_everything()
    {
        var sheet = new Single.Stat(null, null);
        var own = Fields<Single.Stat>("Def").Where(stat => !stat.Name.StartsWith("DefAdd") || stat.Name == "DefAddDamage").ToArray();
        foreach (var (i, stat) in own.Index()) stat.SetValue(sheet, Convert.ChangeType(10 + i, stat.FieldType));
        var copy = new Single.Stat(null, sheet);
        copy.UpdateStat();
        foreach (var stat in own) // the most health is no sum
            Assert.Equal((stat.Name, stat.GetValue(sheet)), (stat.Name, (stat.Name == "DefMaxHp" ? stat : typeof(Single.Stat).GetField("current" + stat.Name[3..])!).GetValue(copy)));
    }

    [Fact]
    public void The_same_buff_again_lives_longer_but_grows_no_stronger()
    {
        using var arena = new Arena();
        foreach (var (time, power) in new[] { (5f, 10f), (8f, 100f), (2f, 100f) })
        {
            var buff = GetSimpleBuff(BuffName.Active_Dark, time, false, false);
            buff.buffAtkPer = power;
            arena.Mage.AddBuff(buff);
        }
        var only = Assert.Single(arena.Mage.entityStat.buffList);
        Assert.Equal(8, only.buffTime);
        Assert.Equal(11, arena.Mage.entityStat.currentAtk, 5);
    }

    [Fact]
    public void Immunity_throws_off_what_is_bad_and_keeps_it_off()
    {
        using var arena = new Arena();
        arena.Mage.AddState(new Skill.Stun(9, false));
        arena.Mage.AddState(new Skill.Freeze(9, true)); // absolute: stays
        arena.Mage.AddState(new Skill.Immune(2));
        Assert.Equal((false, true), (arena.Mage.CheckState(Skill.State.Name.Stun), arena.Mage.CheckState(Skill.State.Name.Freeze)));

        arena.Mage.AddState(new Skill.Stun(9, false));
        Assert.False(arena.Mage.CheckState(Skill.State.Name.Stun));

        arena.Run(2.1);
        arena.Mage.AddState(new Skill.Stun(9, false));
        Assert.False(arena.Mage.MoveAble);
    }

    [Fact]
    public void A_tick_comes_after_each_full_interval()
    {
        using var arena = new Arena();
        arena.Mage.SetHp(10);
        var buff = GetSimpleTickBuff(3.5f);
        buff.tickHealPer = 10;
        arena.Mage.AddBuff(buff);

        arena.Run(.9);
        Assert.Equal(10, arena.Mage.entityStat.currentHp);
        arena.Run(5);
        Assert.Equal(40, arena.Mage.entityStat.currentHp, 3);
    }

    /// <summary>In single precision a second would take 51 steps.</summary>
    [Theory]
    [InlineData(.2f, 10)]
    [InlineData(1, 50)]
    [InlineData(1.2f, 60)]
    [InlineData(8, 400)]
    public void A_time_takes_as_many_steps_as_it_has(float seconds, int steps)
    {
        using var arena = new Arena();
        var (mage, ends) = (arena.Mage, new List<string>());
        mage.AddBuff(GetSimpleBuff(BuffName.Boss_Skill, seconds, false, false));
        mage.SetStiff(seconds);
        mage.SetDelayAction(seconds, () => ends.Add("own")); // stands still for as long
        global::GameManager.SetDelayAction(seconds, () => ends.Add("fight"));

        arena.Run((steps - 1) * .02);
        Assert.Equal((1, 0, 0), (mage.entityStat.buffList.Count, mage.GetStiffSpeed(), ends.Count));
        arena.Run(.02);
        Assert.Equal((0, 1, "fight"), (mage.entityStat.buffList.Count, mage.GetStiffSpeed(), string.Join(' ', ends)));

        mage.DoMove(new(3, 0, 0), seconds, 0, () => ends.Add("there"));
        arena.Run((steps - 1) * .02);
        Assert.DoesNotContain("there", ends);
        arena.Run(.02);
        Assert.Equal((new(3, 0, 0), "there"), (mage.Position, ends[^1]));
    }

    [Fact]
    public void Nobody_is_slowed_to_a_standstill()
    {
        using var arena = new Arena();
        var buff = GetSimpleBuff(BuffName.Boss_Skill, 10, true, false);
        buff.buffAtsPer = -100;
        arena.Mage.AddBuff(buff);
        Assert.True(arena.Mage.entityStat.currentAts > 0);
    }
}
