using Single;

namespace Tests.Online;

public sealed class ClipTests
{
    /// <summary>Without practice nobody waits, nor who has bought them away; else nobody is paid before the end, or twice.</summary>
    [Theory]
    [InlineData(false, false, false)]
    [InlineData(true, true, false)]
    [InlineData(true, false, true)]
    public void A_clip_pays_once(bool practises, bool boughtAway, bool asked)
    {
        using var game = Play.New();
        (Desk.Practice, Data.IsRemoveADs) = (practises, boughtAway);
        int paid = 0;
        Popup.AdCheckPopup(() => paid++);
        game.Run(seconds: .5);
        Assert.Equal(asked ? 0 : 1, paid);
        if (!asked) return;
        game.Click("Yes").Run(seconds: 3).Click("Yes").Run(seconds: .5);
        Assert.Equal(0, paid);
        game.Run(seconds: 3).Click("Yes").Run(seconds: 1);
        Assert.Equal((1, false), (paid, Popup.IsActive));
    }
}
