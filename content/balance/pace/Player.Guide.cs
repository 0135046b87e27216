using Scene;
using Single;
using static Single.Item;
using Kind = Tutorial.Mission;

namespace Pace;

/// <summary>The guide bar, and what it opens.</summary>
sealed partial class Player
{
    const double SecondsARow = 8;

    double rowSince = .5, hands = 24;

    /// <summary>When each row of the guide was done, and how long it had stood there. What had been passed over comes later.</summary>
    public readonly List<(int Row, double Time, double Minutes)> GuideRows = [];

    static bool GuideWantsDragons => Logic.TutorialMissionList.Skip(Data.TutorialIndex + 1).Take(2).Any(next => next.mission == Kind.DrawSummon);

    /// <summary>A feature opens when the first mission of its kind comes up.</summary>
    static bool Reached(Kind mission) => Data.TutorialIndex >= Tutorial.FirstOpenIndex(mission);

    void FollowGuide()
    {
        Tutorial.PassOver();
        while (Tutorial.Now is { } row && hands > 0)
        {
            Do(row.mission, row.missionCount - Tutorial.ClearCount);
            Tutorial.UpdateClearCount();
            if (Tutorial.ClearCount < row.missionCount) return;

            int done = Tutorial.Index;
            Gift.Of(row.reward, row.rewardCount).Give();
            if (done == Tutorial.FirstOpenIndex(Kind.PartySummon)) TakeGift(0);
            GuideRows.Add((done, Time, Time - rowSince));
            Tutorial.GoOn(done);
            rowSince = Time;
            Spend();
            hands -= SecondsARow;
        }
    }

    /// <summary>What the mission asks for, as far as it can be done by hand. The rest comes by playing and spending.</summary>
    void Do(Kind mission, int missing)
    {
        switch (mission)
        {
            case Kind.NextStage: advances = true; Data.AutoStageIndex = 1; break;
            case Kind.AutoBattle: Data.IsAutoSkill = true; break;
            case Kind.WeaponDraw: DrawPieces(missing, Equipment.Equip.Weapon); break;
            case Kind.SetEquip: Wear(); Tutorial.AddClearCount(mission, 1); break;
            case Kind.DrawSummon:
                int eggs = (int)Math.Min(Count(Name.SummonToken), missing);
                if (eggs > 0 && Pay(Name.SummonToken, eggs)) RandomShop.DrawSummon(1, eggs);
                else if (missing > 0 && Pay(Name.Dia, RandomShop.SummonDrawCost)) RandomShop.DrawSummon(1, 1);
                break;
            case Kind.GetAcceOption: RollOptions(); break;
            case Kind.InteractLevelUp: Data.InteractLevel = Math.Max(0, Data.InteractLevel); break;
            case Kind.GetElementSkill: OpenSpecials(); break;
            case Kind.StartJar: Data.JarIndex = Math.Max(0, Data.JarIndex); break;
        }
    }
}
