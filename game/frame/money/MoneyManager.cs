using Util.Custom;

namespace Single.Manager;

/// <summary>The currency bar at the upper right, above all screens. Each screen says what it shows.</summary>
public partial class MoneyManager : CanvasController
{
    const int Most = 4;
    const float Step = 296;

    readonly MoneyPanel[] _moneyPanelList;
    public Control MoneyGrid { get; }
    /// <summary>Where it begins.</summary>
    public Control First => Array.Find(_moneyPanelList, panel => panel.Active) ?? MoneyGrid;

    public MoneyManager()
    {
        (Name, Depth) = ("Money", 900);
        var strip = new Area(2920 - Most * Step, 40, Most * Step, 74);
        MoneyGrid = safeArea.Add(new Control { Name = "Grid", Area = strip, Pin = Pin.Top | Pin.Right, Active = false });
        _moneyPanelList = [.. Enumerable.Range(0, Most).Select(i => MoneyGrid.Add(new MoneyPanel { Area = new(i * Step, 0, Step, 74) }))];
    }

    protected override void Enter() => Item.instance = this;
    protected override void Leave() { if (Item.instance == this) Item.instance = null; }

    public void OpenMoneyArea()
    {
        MoneyGrid.Active = true;
        foreach (var panel in _moneyPanelList) panel.UpdateArea();
    }

    /// <summary>The last one stands at the edge.</summary>
    public void SetMoneyArea(Item.Name[] items)
    {
        MoneyGrid.Active = true;
        for (int i = 0; i < Most; i++)
        {
            var panel = _moneyPanelList[i];
            panel.Active = i < items.Length;
            if (!panel.Active) continue;
            panel.X = (Most - Math.Min(Most, items.Length) + i) * Step;
            panel.SetMoneyArea(items[i]);
        }
    }

    public void CloseMoneyArea() => MoneyGrid.Active = false;

    /// <summary>Its amount has changed.</summary>
    public void UpdateMoneyArea(Item.Name item)
    {
        foreach (var panel in _moneyPanelList)
            if (panel.Active && panel.moneyItem == item) { panel.UpdateArea(); return; }
    }
}
