using Single;
using static Single.Item;

namespace Pace;

/// <summary>
/// Somebody who lives by the rules: fights, follows the guide, spends all that comes in by simple rules, sleeps. What he owns is the
/// game's own state, and the game's own sheet says how strong he is. Time counts in minutes since the first fight.
/// </summary>
sealed partial class Player
{
    public double Time = .5;
    public static int Best => Data.BestStageIndex;

    /// <summary>A new player, who has opened the chest of the prologue.</summary>
    public Player(int seed, bool fights, Habit habit = Habit.Sensible)
    {
        this.habit = habit;
        if (!Logic.Ready) Logic.Load();
        Dice.Seed(seed);
        Data.Forget();
        Data.InitLocalData();
        Data.ActivateData();
        if (fights) campaign = new(); else road.Root.Add(new Road());

        Game.StageManager.PayStart();
        Logic.UpdateLogic();
    }

    /// <summary>Without one, fights are a model.</summary>
    readonly Campaign? campaign;
    readonly World road = new();

    /// <summary>The sheet counts a loadout only while its fight runs. In this one nothing happens.</summary>
    sealed class Road : GameManager
    {
        public override Game BattleType => Game.Stage;
        public override float GameMaxTime => 0;
        protected override void StartScene() { }
    }

    /// <summary>The next one starts clean.</summary>
    public void Leave()
    {
        road.Root.Clear();
        App.End();
        Data.Forget();
    }

    static double Count(Name item) => GetItemCount(item);

    static bool Pay(Name item, double price)
    {
        if (!IsOrMore(item, price)) return false;
        UseItem(item, price);
        return true;
    }
}
