using Single;

namespace Scene;

/// <summary>The title in each of its states, for the gallery.</summary>
public partial class Title
{
    static Node Shown(Action<Title> state)
    {
        var title = new Title { opened = true };
        title.Add(new Popup.First(() => { title.Skip(); state(title); }));
        return title;
    }

    [Show] static Node TitleStart() => Shown(title => title.ShowStart());
    [Show] static Node TitleNight() => new Title { opened = true };
    [Show] static Node TitleWays() => Shown(_ => SetLoginActive(true));
    [Show] static Node TitleTerms() => Shown(title =>
    {
        Configure.Pages["TermsURL"] = Configure.Pages["PrivacyURL"] = "https://example.com";
        title.Ask(new TermsPanel());
    });
    [Show] static Node TitleOffline() => Shown(_ => GoOffline(503));
    [Show] static Node TitleGuest() => Popup.Shown(() => ActiveGuestPopup(() => { }), new House());
}
