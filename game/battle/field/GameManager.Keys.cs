/// <summary>For testers: K fells whoever stands in the field, H heals the mage, O lets the time run out.</summary>
public abstract partial class GameManager
{
    protected override bool KeyDown(Key key, bool repeats)
    {
        if (!Cloud.IsAdmin || player is not { isAlive: true } mage || key is not (Key.K or Key.H or Key.O)) return base.KeyDown(key, repeats);
        if (key == Key.H) mage.SetHpPer(100);
        else if (key == Key.O) GameTime = Math.Min(GameTime, World.StepSeconds);
        else foreach (var monster in Field.monsterList.ToArray()) monster.EntityKill(mage);
        return true;
    }
}
