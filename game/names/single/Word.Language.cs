namespace Single;

public partial class Word
{
    /// <summary>Also the columns of the word tables.</summary>
    public enum Language
    {
        None = -1, Korean, English, German, Spanish, Japanese, French, Chinese_Traditional, Chinese_Simplified,
        NumOf,
    }
}
