/// <summary>Who has dealt how much: the mage, his dragons, and what else fights for him. Closed it is a sign at the edge.</summary>
public sealed class DamageRank : Control
{
    const int Most = 6;
    const float Row = 94, Head = 92;

    static DamageRank? instance;

    readonly Engine.Button damagePanelButton;
    readonly Glass damagePanel;
    readonly White damageTotalText;
    readonly List<DamageRankPanel> damagePanelList = [];
    readonly List<double> damageList = [];
    Action? showFaces;
    bool isOpen;

    /// <summary>Its sign stands in the middle of `sign`; opened, its corner lies at `open`.</summary>
    public DamageRank(System.Numerics.Vector2 sign, System.Numerics.Vector2 open)
    {
        (Size, Pin) = (Canvas.Design, Pin.Left | Pin.Top);
        damagePanelButton = Add(new Engine.Button { Name = "Damage", Area = new(sign.X - 60, sign.Y - 44, 120, 112), Tap = Button_OpenPanel, Active = false });
        damagePanelButton.Add(new Glass(new(-14, -8, 148, 132), "glass-soft") { Solid = false });
        damagePanelButton.Add(new Picture { Piece = "Menu/Damage", Area = new(18, 2, 84, 84) });
        damagePanelButton.Add(new White(new(-14, 80, 148, 36), Word.Name.Stat_Damage, 28, Side.Centre, thick: .2f));

        damagePanel = Add(new Glass(new(open.X, open.Y, 560, Head), pad: 0) { Active = false });
        damagePanel.Add(new White(new(28, 18, 220, 64), Word.Name.Stat_Damage, 42));
        damageTotalText = damagePanel.Add(new White(new(250, 18, 206, 64), "", 36, Side.Right, Theme.Bright));
        damagePanel.Add(new Round(new(472, 20, 60, 60), Deed.Plain, "Sign/close") { Tap = Button_ClosePanel });
        for (int i = 0; i < Most; i++)
            damagePanelList.Add(damagePanel.Add(new DamageRankPanel(new(28, Head + i * Row, 504, Row - 12)) { Active = false }));
    }

    /// <summary>Those who take part, in their order.</summary>
    public IEnumerable<DamageRankPanel> Rows => damagePanelList.Where(row => row.Active);

    protected override void Enter() => instance = this;
    protected override void Leave() { if (instance == this) instance = null; }

    /// <summary>A new ranking, all at 0.</summary>
    public static void StartPanel(CharacterEntity characterEntity, List<string> nameList) =>
        instance?.SetRankPanel(characterEntity, nameList);

    void SetRankPanel(CharacterEntity mage, List<string> names)
    {
        damageList.Clear();
        for (int i = 0; i < Most; i++)
        {
            damagePanelList[i].Active = i < names.Count;
            damagePanelList[i].SetValue(0, 0, false);
        }
        showFaces = () => { for (int i = 0; i < Most && i < names.Count; i++) damagePanelList[i].SetPanel(mage, names[i]); };
        showFaces();
        damagePanel.Height = Head + Math.Min(names.Count, Most) * Row + 12;
        damageTotalText.Text = "0";
        damagePanelButton.Active = !isOpen;
    }

    /// <summary>They may be called or look otherwise now; what they have dealt stays.</summary>
    public static void UpdateFaces() => instance?.showFaces?.Invoke();

    /// <summary>The totals, in the order of the names.</summary>
    public static void UpdatePanel(IEnumerable<double> damage)
    {
        if (instance is not { } rank) return;
        rank.damageList.Clear();
        rank.damageList.AddRange(damage);
        if (rank.isOpen) rank.UpdateRankPanel();
    }

    void UpdateRankPanel()
    {
        double sum = 0, most = -1;
        int best = -1;
        for (int i = 0; i < damageList.Count; i++)
        {
            sum += damageList[i];
            if (damageList[i] > most) (most, best) = (damageList[i], i);
        }
        Span<char> text = stackalloc char[32];
        damageTotalText.Write(text[..Tool.UnitToString(sum, text)]);
        for (int i = 0; i < Most && i < damageList.Count; i++)
            if (most > 0) damagePanelList[i].SetValue((float)(damageList[i] / most), damageList[i], i == best);
            else damagePanelList[i].SetValue(0, 0, false);
    }

    void Button_OpenPanel() => Unfold(true);
    void Button_ClosePanel() => Unfold(false);

    void Unfold(bool open)
    {
        Sound.PlayUI(Sound.UI.UI_Click);
        (isOpen, damagePanelButton.Active, damagePanel.Active) = (open, !open, open);
        if (!open) return;
        UpdateRankPanel();
        damagePanel.Appear(1, 0); // not before its letters and pictures are there
    }
}
