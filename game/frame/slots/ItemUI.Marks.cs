/// <summary>What screens put on a slot, and what a click does.</summary>
public partial class ItemUI
{
    Picture? band;
    White? title;
    Dot? dot;

    /// <summary>The chosen one of several.</summary>
    public bool IsSelect { get; set; }
    /// <summary>Never owned, or cooling down.</summary>
    public bool IsFade { get; set; }
    /// <summary>Received already.</summary>
    public bool IsDone { get; set; }
    public bool IsLock { get; set; }
    /// <summary>The sign in the upper left: an element or a grade.</summary>
    public bool IsElement { get; set; } = true;
    Ink FrameTint { get; set; } = Ink.White;
    public Ink IconTint { get; set; } = Ink.White;
    /// <summary>How much of it is dimmed while it is.</summary>
    public float FadeFill { get; set; } = 1;

    /// <summary>Something can be done with it.</summary>
    public bool IsDot
    {
        get => dot?.Active == true;
        set
        {
            if (!value && dot == null) return;
            (dot ??= Add(new Dot(0, 0, MathF.Min(40, 40 * k)))).Active = value;
            PlaceDot();
        }
    }

    /// <summary>Beside the words of the band.</summary>
    void PlaceDot()
    {
        if (dot != null) dot.Area = (IsActive ? new Area(184 * k, -14 * k, 0, 0) : new(168 * k, 8 * k, 0, 0)).Inner(dot.Height, dot.Height);
    }

    /// <summary>The band at its upper edge: worn, with you, new.</summary>
    public bool IsActive
    {
        get => band?.Active == true;
        set
        {
            if (!value && band == null) return;
            Band().Active = value;
            PlaceDot();
        }
    }

    /// <summary>Never looked at.</summary>
    public bool IsNew
    {
        set
        {
            if (value) SetActiveTitle(Word.Label.Shop_New);
            IsActive = value;
        }
    }

    public void SetActiveTitle(Words words)
    {
        Band();
        words.On(title!);
        // as wide as it needs, but never over the sign at the left
        float most = (badge == null ? 158 : 118) * k, wide = Math.Min(most, Typeset.Measure(words.ToString(), title!.Em, true) + 26 * k);
        band!.Area = new(178 * k - wide, -13 * k, wide, 42 * k);
        title.Area = band.Inside.In(6 * k, 0);
    }

    Picture Band()
    {
        if (band != null) return band;
        band = Add(new Picture { Piece = "tag-warm" });
        title = band.Add(new White(default, "", 29 * k, Side.Centre, rim: Theme.WarmRim, thick: .13f));
        return band;
    }

    public void SetLevelText(string text) { level.Text = text; Place(); }
    /// <summary>One star less than are shown; below 0 none.</summary>
    public void SetStarCount(int highest) { stars = highest; Place(); }
    public void SetCountText(string text) { count.Text = text; Place(); }
    public void SetCountColor(Ink ink) => count.Ink = ink;
    public void SetFrameSprite(Popup.Frame kind) => frame = Resource.GetFrame(kind);

    /// <summary>Whoever shares the record sees it too.</summary>
    public void SetCount(double amount)
    {
        if (itemInfo == null) return;
        itemInfo.count = amount;
        SetCountText(itemInfo.MiniCount);
    }

    /// <summary>Owned and needed, in the colour of whether it is enough.</summary>
    public void SetCountCostText(int owned, int cost) => Cost($"{Math.Max(0, owned)}", owned, cost);

    public void SetItemCostText(Item.Name item, int cost)
    {
        double owned = Math.Max(0, Item.GetItemCount(item));
        Cost($"{owned:0}", owned, cost);
    }

    void Cost(string owned, double have, int cost)
    {
        SetCountText($"{owned} / {cost}");
        SetCountColor(Resource.GetEnableColor(have >= cost));
    }

    /// <summary>How far a piece of equipment is forged.</summary>
    public void SetEquipAddInfo(int forged, int star)
    {
        if (forged >= 0) SetLevelText($"+{forged}");
        if (star >= 0) SetStarCount(star);
    }

    public void SetListener(Action? action) => Tap = action;

    /// <summary>A click does something.</summary>
    bool Answers => IsButton && Tap != null || itemInfo is { itemName: not Item.Name.None };
    public override bool TakesFocus => base.TakesFocus && Answers;

    public override void Invoke()
    {
        if (!Enabled || IsButton && Tap != null) base.Invoke();
        else ShowCard(Vector2.Transform(Size / 2, Pixels), null);
    }

    protected override bool Rest(Touch touch) => ShowCard(touch.Pixel, this);

    bool ShowCard(Vector2 pixel, Control? rests)
    {
        if (itemInfo is not { itemName: not Item.Name.None and var item }) return false;
        Popup.ActiveItemInfoPopup(item, pixel, rests);
        return true;
    }

    protected override bool Gives => Answers;
}
