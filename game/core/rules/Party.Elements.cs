namespace Scene;

public partial class Party
{
    /// <summary>Who is strong against it.</summary>
    public static Element GetRecommendElement(Element element) => element switch
    {
        Element.Light => Element.Dark,
        Element.Fire => Element.Water,
        Element.Water => Element.Nature,
        Element.Nature => Element.Fire,
        Element.Dark => Element.Light,
        _ => Element.None,
    };
}
