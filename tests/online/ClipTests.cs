using Single;

namespace Tests.Online;

public sealed class ClipTests
{
    /// <summary>Without practice nobody waits, and with it nobody is paid before the end, or twice.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_clip_pays_once(bool practises)
    {
        using var game = Play.New();
        Desk.Practice = practises;
        int paid = 0;
        Popup.AdCheckPopup(() => paid++);
        game.Run(seconds: .5);
        Assert.Equal(practises ? 0 : 1, paid);
        if (!practises) return;
        game.Click("Yes").Run(seconds: 3).Click("Yes").Run(seconds: .5);
        Assert.Equal(0, paid);
        game.Run(seconds: 3).Click("Yes").Run(seconds: 1);
        Assert.Equal((1, false), (paid, Popup.IsActive));
    }
}
