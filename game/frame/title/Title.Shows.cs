namespace Scene;

/// <summary>The title in each of its states, for the gallery.</summary>
public partial class Title
{
    static Node Exhibit(Action<Title> state)
    {
        var title = new Title { opened = true };
        title.Add(new Popup.First(() => { title.Skip(); state(title); }));
        return title;
    }

    [Show] static Node TitleStart() => Exhibit(title => title.ShowStart());
    [Show] static Node TitleNight() => new Title { opened = true };
    [Show] static Node TitleWays() => Exhibit(_ => { Cloud.Ways = [Cloud.Login.Google, Cloud.Login.Apple]; SetLoginActive(true); });
    [Show] static Node TitleOwnWay() => Exhibit(_ => { Cloud.Ways = [Cloud.Login.Mage]; SetLoginActive(true); });
    [Show] static Node TitleTerms() => Exhibit(title =>
    {
        Configure.Pages["TermsURL"] = Configure.Pages["PrivacyURL"] = "https://example.com";
        title.Ask(new TermsPanel()); // notifications join them where there are any
    });
    [Show] static Node TitleOffline() => Exhibit(_ => GoOffline(503));
    [Show] static Node TitleGuest() => Popup.Exhibit(() => ActiveGuestPopup(() => { }), new House());
}
