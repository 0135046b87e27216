using static Single.Logic;

/// <summary>Stats below each other, with a title.</summary>
public class StatPanel : Control
{
    public enum Title { Have, Equip, Summon, Random }

    static readonly (Word.Name Name, Resource.CustomColor Color)[] titles =
    [
        (Word.Name.HaveOption, Resource.CustomColor.Violet), (Word.Name.EquipOption, Resource.CustomColor.Lime),
        (Word.Name.SummonOption, Resource.CustomColor.Lime), (Word.Name.RandomOption, Resource.CustomColor.Violet),
    ];

    readonly Text titleText;
    readonly Gain[] statPanelList;
    readonly Text single;
    StatInfo[] _statInfo = [];

    /// <summary>Room for a title and so many rows.</summary>
    public StatPanel(Area area, int rows, float em = 38)
    {
        Area = area;
        var room = Inside;
        titleText = Add(new Text(room.CutTop(em * 1.5f, 8), "", em + 6, loud: true) { Name = "Title" });
        float tall = MathF.Min(em * 1.9f, room.H / rows);
        Gain Row(int i) => Add(new Gain(new(room.X, room.Y + i * tall, room.W, tall), em: em) { Name = $"{i}", Active = false });
        statPanelList = [.. Enumerable.Range(0, rows).Select(Row)];
        single = Add(new Text(room with { H = tall }, "", em + 10, Side.Centre, loud: true) { Active = false });
    }

    public void SetTitle(Title kind, string suffix)
    {
        if (!Enum.IsDefined(kind)) return;
        var (name, color) = titles[(int)kind];
        SetTitle(Word.GetName(name) + suffix, Resource.GetColor(color));
    }

    public void SetTitle(string text) => SetTitle(text, Ink.White);
    public void SetTitle(string text, Ink color) { titleText.Text = text; SetTitleColor(color); }
    public void SetTitleColor(Ink color) => titleText.Ink = Theme.OnPaper(color);

    public void SetStat(StatInfo[] stats) => SetPetStat(BossPet.Name.None, stats);

    /// <summary>A pet cheers with its own name.</summary>
    public void SetPetStat(BossPet.Name pet, StatInfo[] stats)
    {
        _statInfo = stats;
        single.Active = false;
        for (int i = 0; i < statPanelList.Length; i++)
        {
            var row = statPanelList[i];
            row.Active = i < stats.Length;
            if (!row.Active) continue;
            string name = Word.GetStatName(stats[i].stat);
            row.NameLabel.Text = pet != BossPet.Name.None && stats[i].stat == StatName.CheerDamage ? $"{Word.GetBossPetName(pet)} {name}" : name;
            row.Set(Word.GetStatValue(stats[i]));
        }
    }

    /// <summary>One stat: its name is the title, its value stands in the middle.</summary>
    public void SetSingleStat(StatInfo stat)
    {
        SetStat([stat]);
        SetTitle(Word.GetStatName(stat.stat));
        (statPanelList[0].Active, single.Active, single.Text) = (false, true, Word.GetStatValue(stat));
    }

    /// <summary>The best that a roll can bring.</summary>
    public void SetHigh(bool[] high)
    {
        for (int i = 0; i < Math.Min(high.Length, statPanelList.Length); i++) SetHigh(i, high[i]);
    }

    public void SetHigh(int index, bool high) => statPanelList[index].NameLabel.Gradient(high);

    /// <summary>It has just grown.</summary>
    public void UpgradeEffect(int index)
    {
        if (index < 0 || index >= Math.Min(_statInfo.Length, statPanelList.Length)) return;
        var value = statPanelList[index].Value;
        value.Scale = System.Numerics.Vector2.One;
        value.Punch(.2f, .1);
    }

    public void SetStatColor(Ink color) { for (int i = 0; i < _statInfo.Length; i++) SetStatColor(i, color); }

    public void SetStatColor(int index, Ink color)
    {
        if (index < 0 || index >= Math.Min(_statInfo.Length, statPanelList.Length)) return;
        statPanelList[index].NameLabel.Ink = statPanelList[index].Value.Ink = Theme.OnPaper(color);
    }
}
