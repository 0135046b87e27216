namespace Art.Interface;

/// <summary>The colours of the interface: the mage's robe, its gold hem, its cream lining and the coral scarf.</summary>
static class Theme
{
    // surfaces, "top>bottom"
    public const string Robe = "#8b7ff6>#5546c6", Paper = "#fffbf2>#fdeedb", Card = "#ffffff>#fff6e9", Well = "#f3dfca>#f8e8d6",
        Hem = "#ffeb9e>#f3a83a", Scarf = "#ff9f8e>#e04a74";

    // what a button says: yes (the one deed of a screen), no (any other), plain (beside the matter), warn (loses something), off
    public const string Yes = "#ffe98c>#ffb42e", YesLip = "#d8701f", No = "#a2e8ff>#4a9ff5", NoLip = "#2c5fc4", Plain = "#c4baff>#8f82ee",
        PlainLip = "#5a4bbd", Warn = "#ffa597>#ee4f6c", WarnLip = "#a82a5c", Off = "#d9d2e6>#bfb5d3", OffLip = "#9a8eb5";

    // letters and signs
    public const string Ink = "#4a2b66", Soft = "#7d5c8b", Rim = "#3d2060";

    public static readonly string[] Elements = ["Light", "Fire", "Water", "Nature", "Dark"];

    public static string Element(string e) =>
        e switch
        {
            "Light" => "#ffe98c>#ffb02e",
            "Fire" => "#ffa95c>#ee4538",
            "Water" => "#8fe6ff>#3f8ff0",
            "Nature" => "#c2f07a>#3fae5f",
            "Dark" => "#c99bf5>#6f3cb8",
            _ => "#d9d2e6>#a79bc0",
        };

    /// <summary>Frames of grades: C (letters J I H), B (G F E), A (D C B), S (A S L), U, W.</summary>
    public static readonly string[] Grades = ["C", "B", "A", "S", "U", "W"];

    public static (string Rim, string Face) Grade(string g) =>
        g switch
        {
            "C" => ("#dbe2f2>#93a0c6", "#f4f7fd>#d3dcee"),
            "B" => ("#b4f08a>#3fa868", "#f0ffe0>#b4eaa6"),
            "A" => ("#9fe2ff>#3c82ea", "#e6f8ff>#a3d2fb"),
            "S" => ("#e0a8ff>#8a46dc", "#f9eaff>#d5b0f8"),
            "U" => ("#ffe88a>#f08a1e", "#fffbe0>#ffd577"),
            "W" => ("#ff9fc4>#ffd86a>#7fe8c8>#7aa8ff", "#fffdf6>#ffe0f0>#cfe6ff"),
            _ => ("#e8d3c2>#c8a894", "#fbeee0>#ecd8c6"),
        };

    public static string Frame(string letter) =>
        "JIH".Contains(letter) ? "C" : "GFE".Contains(letter) ? "B" : "DCB".Contains(letter) ? "A" : "ASL".Contains(letter) ? "S" : letter;

    public static SKColor Hex(string s, float alpha = 1) => SKColor.Parse(s).WithAlpha((byte)(255 * alpha));
}
