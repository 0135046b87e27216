using GameCamera;
using Monster;
using ItemInfo = Single.Popup.ItemInfo;

namespace Game;

/// <summary>
/// A run of a side mode. It plays one step: who wins it is paid and sees what he got, and the next run begins by itself or the campaign
/// goes on; whoever loses or leaves has lost nothing but time.
/// </summary>
public abstract class SideManager : GameManager
{
    const double Cheers = 2;

    /// <summary>What the run has brought.</summary>
    protected IReadOnlyList<ItemInfo> rewards { get; set; } = [];

    /// <summary>As strong as the step is.</summary>
    protected MonsterStat Strength => GetMonsterStat(Scene.Battle.GetStandardStage(BattleType, Stage));

    protected override void Enter()
    {
        base.Enter();
        Scene.Battle.Try(BattleType);
        SetBackground(Place);
    }

    protected new virtual string Place => $"{sceneName}";

    protected override void InitPlayer()
    {
        base.InitPlayer();
        if (GameMaxTime > 0) SetDamageRank(player!); // where no clock runs, nobody asks who is quickest
    }

    /// <summary>Who goes on by himself doesn't come home to the guide's reward: the hand shows the way out.</summary>
    protected override void UpdateUI()
    {
        base.UpdateUI();
        Tutorial.UpdateClearCount();
        PointAt(AutoStageIndex > 0 && Tutorial.IsDone ? gameUI?.Front<Control>("Leave") : null);
    }

    // ---- what most of them begin with
    /// <summary>The mage stands there, and the picture follows him.</summary>
    protected void PlaceMage(float x, bool isFlip = false)
    {
        SetPlayer(new(x, 0, 0), isFlip);
        BattleCamera.SetTargetEntity(player!);
    }

    /// <summary>The same through a portal, with a word to whoever waits there.</summary>
    protected void ArriveMage(float x, bool isFlip, Action then)
    {
        PlaceMage(x, isFlip);
        OpenPortal();
        player!.SetShowPose(then);
    }

    /// <summary>Where he stands.</summary>
    protected void OpenPortal()
    {
        Sound.PlaySfx(Sfx.Cast_Light7);
        Blows.Show(Fx.None_Portal, player!.Position);
    }

    /// <summary>Puts somebody on the field, who looks at the mage.</summary>
    protected MonsterEntity Put(string key, Vector3 place, MonsterStat? strength = null)
    {
        var monster = SetMonster(SpawnMonster(key, place), strength ?? Strength, Field, true);
        monster.SetTargetDirection(player!.Position);
        return monster;
    }

    // ---- its end
    /// <summary>Nothing comes after what is being fought now: with it the run is won.</summary>
    protected virtual bool IsLast => true;
    protected override void Book() { if (IsLast) rewards = Scene.Battle.Win(BattleType, Stage); }

    /// <summary>Stands above what it brought.</summary>
    protected virtual Control? Crown => null;
    protected void ShowRewards(Action next) => Popup.GetBattleRewardPopUp(next, rewards, AutoStageIndex, Crown);

    /// <summary>The last foe is falling: whoever leaves now has won, too.</summary>
    protected bool IsPaid => Field.IsWon && IsLast;

    protected override void GoExitStage()
    {
        if (!IsPaid) { base.GoExitStage(); return; }
        IsGame = false; // he doesn't wait for the cheers
        Sound.PlayUI(Sound.UI.UI_Win);
        ShowRewards(() => MoveScene(SceneName.Stage));
    }

    /// <summary>Light and joy, without a reward.</summary>
    protected void Cheer(FieldInfo field) => base.GameClear(field);

    protected override void GameClear(FieldInfo field)
    {
        if (field.IsBattle) return;
        Cheer(field);
        Real.Run(this, Popup.Barred([Cheers], () => ShowRewards(ContentsRetryCheck)));
    }
}
