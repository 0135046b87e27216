namespace Single;

/// <summary>Pictures, colours and models by name.</summary>
public static partial class Resource
{
    static readonly Ink[] colors =
    [
        "#ffe27a", "#7fe08a", "#ff6a4a", "#ff9fc8", "#4a9ff5", "#3fc07a", "#dc3350", "#b06af0", "#7d6f96", "#8ff0d0", "#a2e8ff", "#ffb04a", "#fff3a0",
    ];

    public static Ink GetColor(CustomColor color) => colors[(int)color];
}
