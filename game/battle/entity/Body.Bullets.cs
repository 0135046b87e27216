/// <summary>Shots that it holds ready and launches later by their key.</summary>
public abstract partial class Body
{
    readonly Dictionary<string, Held<BattleBullet>> PreBulletDic = [];

    public void AddBullet(string key, BattleBullet bullet)
    {
        if (GetBullet(key) is { isEnable: true } old) old.DestroyBullet();
        PreBulletDic[key] = bullet;
    }

    public BattleBullet? GetBullet(string key) => PreBulletDic.GetValueOrDefault(key).Now;
    public List<BattleBullet> GetBullets(IEnumerable<string> keys) => [.. keys.Select(GetBullet).OfType<BattleBullet>()];

    public void StartBullet(string key)
    {
        if (!PreBulletDic.Remove(key, out var held) || held.Now is not { } bullet) return;
        bullet.SetStiff(0);
        bullet.StartBullet();
    }

    public void ClearBullet() => PreBulletDic.Clear();

    /// <summary>None of them will fly, and nothing warns of them any more.</summary>
    public void DestroyBullet()
    {
        foreach (var bullet in PreBulletDic.Values) bullet.Now?.DestroyBullet();
        PreBulletDic.Clear();
        Single.Effect.CallOff(this);
    }

    public void SetBulletStiff(float time) { foreach (var bullet in PreBulletDic.Values) bullet.Now?.SetStiff(time); }
    public void EndBulletStiff() => SetBulletStiff(0);
}
