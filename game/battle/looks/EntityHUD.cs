/// <summary>What hangs over one who fights: health, name, the icons of his states.</summary>
public partial class EntityHUD
{
    /// <summary>One icon, known by its key; none when the key is empty.</summary>
    public readonly record struct IconInfo(string Key, Single.Popup.ItemInfo? Info)
    {
        public static IconInfo GetStateIcon(Skill.State.Name state, int count) => new($"State_{state}", null);
    }
}
