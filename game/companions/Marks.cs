/// <summary>Whom a dragon has struck in this cast: each gets one mark, when the last strike has ended.</summary>
public sealed class Marks
{
    readonly List<Held<Entity>> struck = [];

    public void Add(Entity one, BattleBullet? _) { if (!struck.Contains(one)) struck.Add(one); }

    public void Give(CharacterEntity by)
    {
        foreach (var held in struck)
            if (held.Now is { isAlive: true } one) by.SetState(one, new Skill.Mark());
        struck.Clear();
    }
}
