using Single;
using Single.Manager;

namespace Tests.Online;

public sealed class MailTests
{
    /// <summary>The server hears the claim, and the game never hears the answer.</summary>
    sealed class Deaf : DelegatingHandler
    {
        public Deaf() : base(Service.Line()) { }
        public int Lost { get; private set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            var answer = await base.SendAsync(request, end);
            if (!request.RequestUri!.AbsolutePath.EndsWith("/claim", StringComparison.Ordinal)) return answer;
            Lost++;
            throw new HttpRequestException("lost");
        }
    }

    static double Dia => Item.GetItemCount(Item.Name.Dia);

    [Fact]
    public void What_a_mail_and_a_coupon_hold_arrives_exactly_once()
    {
        using var company = new Company();
        var game = company.Game;
        double before = Dia;
        company.Server.Desk("mail", "Hello", "Dia=500", "Gold=7");
        company.Server.Desk("coupon", "THANKS", "Dia=30");

        PostBox.OpenPostBox();
        company.Wait(() => PostManager.postDataList.Count == 1);
        Assert.True(RedDot.RedDotCheck(RedDot.Type.PostBox));
        var deaf = new Deaf();
        Service.Carrier = deaf;
        game.Run(seconds: .5).Click("Yes"); // all of them
        company.Wait(() => deaf.Lost > 0);
        Assert.Equal(before, Dia);

        // the process is killed before an answer comes
        Service.Carrier = Service.Line();
        for (int start = 0; start < 2; start++)
        {
            game.Restart().Title();
            company.WaitFor("Start");
            game.Begin();
            company.Wait(() => Dia >= before + 500);
            game.Run(seconds: 5);
            Assert.Equal(before + 500, Dia);
        }
        company.Wait(() => PostManager.postDataList.Count == 0); // the list comes after the gifts

        string why = "";
        bool answered = false; // another answer may have brought the gems already
        Cloud.UseCoupon(" thanks ", _ => answered = true, refused => why = refused);
        company.Wait(() => answered);
        Cloud.UseCoupon("THANKS", _ => { }, refused => why = refused);
        company.Wait(() => why != "");
        Assert.Equal((before + 530, Word.GetSentence(Word.Sentence.Popup_UsedCoupon)), (Dia, why));

        var guesser = new Friend(company.Server).SignIn();
        Assert.Contains(Wire.Code.TooMuch, Enumerable.Range(0, 11).Select(guess => guesser.Refused<Wire.Coupon, Wire.Gifts>(new($"THANKS{guess}", 0)).Code));
    }

    [Fact]
    public void A_letter_that_comes_while_the_mailbox_lies_open_is_in_it()
    {
        using var company = new Company();
        bool read = false;
        PostBox.OpenPostBox();
        PostManager.CheckPostBox(() => read = true);
        company.Wait(() => read);
        company.Server.Desk("mail", "Hello", "Dia=500");
        PostManager.CheckPostBox(); // as at each full hour
        company.Wait(() => PostManager.postDataList.Count == 1);
        company.Game.Run(seconds: 1.2);
        Assert.Contains("Hello", Eye.Texts(company.Game.Find("PostBox")!));
    }

    /// <summary>Both were asked before either had come.</summary>
    [Fact]
    public void Two_answers_that_tell_of_one_gift_bring_it_once()
    {
        using var company = new Company();
        double before = Dia;
        company.Server.Desk("mail", "Hello", "Dia=500");
        PostManager.CheckPostBox();
        company.Wait(() => PostManager.postDataList.Count == 1);
        string letter = PostManager.postDataList[0].Id;
        int answers = 0;
        for (int i = 0; i < 2; i++) Cloud.Claim(false, [letter], _ => answers++);
        company.Wait(() => answers == 2);
        Assert.Equal(before + 500, Dia);
    }

    /// <summary>Its answers wait until the test lets them go.</summary>
    sealed class Slow : DelegatingHandler
    {
        public Slow() : base(Service.Line()) { }
        public TaskCompletionSource Claims { get; } = new();
        public TaskCompletionSource Saves { get; } = new();
        public volatile int Waiting;

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            var answer = await base.SendAsync(request, end);
            string call = request.RequestUri!.AbsolutePath;
            if (call is not ("/v1/claim" or "/v1/save")) return answer;
            Waiting++;
            await (call == "/v1/claim" ? Claims : Saves).Task;
            return answer;
        }
    }

    /// <summary>The last save is on its way, and with it the number of the last gift.</summary>
    [Fact]
    public void A_gift_that_comes_when_the_player_has_left_waits_for_him()
    {
        using var company = new Company();
        var game = company.Game;
        double before = Dia;
        company.Server.Desk("mail", "Hello", "Dia=500");
        PostBox.OpenPostBox();
        company.Wait(() => PostManager.postDataList.Count == 1);
        var slow = new Slow();
        Service.Carrier = slow;
        game.Run(seconds: .5).Click("Yes");
        company.Wait(() => slow.Waiting > 0);
        Cloud.GameExit();
        company.Wait(() => slow.Waiting > 1);
        foreach (var held in new[] { slow.Claims, slow.Saves })
        {
            held.SetResult();
            for (int i = 0; i < 50; i++) { game.Run(game.Frame); Thread.Sleep(2); }
        }
        Service.Carrier = Service.Line();
        game.Restart().Title();
        company.WaitFor("Start");
        game.Begin();
        company.Wait(() => Dia > before);
        game.Run(seconds: 3);
        Assert.Equal(before + 500, Dia);
    }

    /// <summary>Its gifts lie over the mailbox, and it would go with them.</summary>
    [Fact]
    public void Whoever_unpacks_one_of_two_finds_the_other_below()
    {
        using var game = Play.New(given: () => Data.shopProductList.AddRange([Scene.Shop.ProductItem.LegendPack, Scene.Shop.ProductItem.BeginnerPack]));
        game.Run(seconds: 1);
        Assert.Equal((1, true), Take());
        game.Press(Key.Enter).Run(seconds: .5); // once too often: what is unpacked can't be given back
        Assert.Equal((1, false), Left());
        Assert.Equal((0, false), Take());

        (int, bool) Left() => (Data.shopProductList.Count, game.Find("PostBox") is { IsFree: true });
        (int, bool) Take()
        {
            PostBox.OpenPostBox();
            game.Run(seconds: .5).Click("Take0").Run(seconds: 3).Press(Key.Enter).Run(seconds: .5);
            return Left();
        }
    }

    [Fact]
    public void A_server_that_is_found_later_brings_the_mail_along()
    {
        using var company = new Company();
        company.Server.Kill();
        Service.IsConnected = false;
        company.Server.Desk("mail", "Hello", "Dia=500");
        company.Game.Run(seconds: 5);
        company.Server.Start();
        company.Wait(() => PostManager.postDataList.Count == 1);
    }

    [Theory]
    [InlineData("14:59:59", "15:00")]
    [InlineData("15:00:00", "1.00:00")]
    [InlineData("22:30:00", "1.00:00")]
    [InlineData("00:00:00", "01:00")]
    public void Letters_are_looked_for_each_hour_until_fifteen(string now, string next)
    {
        var day = new DateTime(2026, 12, 24);
        Assert.Equal(day + TimeSpan.Parse(next), PostManager.NextCheck(day + TimeSpan.Parse(now)));
    }
}
