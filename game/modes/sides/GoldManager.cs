using GameCamera;

namespace Game;

/// <summary>A den of thieves: they sit around their chief until somebody strikes.</summary>
public sealed partial class GoldManager : SideManager
{
    const string Axe = "Nature_ThiefAxe", Gun = "Nature_ThiefGun", Chief = "Nature_ThiefBoss";
    const int Crowd = 25, Axes = 13;
    const float RingDistance = 2.4f;

    public override GameManager.Game BattleType => GameManager.Game.Gold;
    protected override void SetBattleField() => BattleField = PlayerField = new(-30, -7, 60, 14);

    protected override void SetGame()
    {
        foreach (string thief in (string[])[Axe, Gun, Chief]) SetMonsterPrefab(thief);
        BattleCamera.SetPosition(Vector3.Zero);
        StartStep(null);
        SetDelayAction(2, () => ArriveMage(20, true, () => StartGame(false, true)));
        base.SetGame();
    }

    public override void StartStep(string? id)
    {
        base.StartStep(id);
        Field.ClearCount = Crowd + 1;
        var chief = Put(Chief, new(-10, 0, -1.5f));
        var places = GetFieldPositionList(Vector3.Zero, Crowd, false, RingDistance)!;
        Tool.Shuffle(places);
        foreach (var (i, place) in places.Index()) Put(i < Axes ? Axe : Gun, place).AppearAnimation(null, null);
        chief.AppearAnimation(null, null);
    }
}
