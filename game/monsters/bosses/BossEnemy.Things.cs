namespace Monster;

/// <summary>Things that he sets up on the field: his own, and whichever is switched off is free.</summary>
public abstract partial class BossEnemy
{
    readonly Dictionary<string, List<BattleSlider>> rigObjectDic = [];

    /// <summary>Signs a kind up, by its figure, so that its pictures are there in time.</summary>
    protected void SetRigObject(string figure) { if (rigObjectDic.TryAdd(figure, [])) Figure.Ahead(figure); }

    protected BattleSlider GetRigObject(string figure, Vector3 at, string idle = "Idle")
    {
        var pool = rigObjectDic[figure];
        var thing = pool.Find(one => !one.Active);
        if (thing == null) pool.Add(thing = GameManager.Now!.Effects.Add(new BattleSlider(figure)));
        thing.Active = true;
        thing.SetActive(false);
        thing.rig.SetColor(Ink.White);
        thing.rig.SetIdleAnimation(idle, 1);
        thing.rig.StartIdleAnimation();
        thing.Trans.Position = at;
        thing.Settle();
        return thing;
    }
}
