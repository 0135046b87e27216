/// <summary>A price in pieces of equipment, or in words.</summary>
public class CostUI : Control
{
    const int Most = 4;

    readonly Text? titleText;
    readonly Control costTrans;
    readonly Lines costText;
    readonly ItemUI[] costList;

    public CostUI(Area area, Words title = default)
    {
        Area = area;
        var room = Inside;
        if (!title.IsEmpty) titleText = Add(new Text(room.CutTop(50, 10), title, 38, ink: Theme.Soft));
        costTrans = Add(new Control { Area = room });
        float size = MathF.Min(room.H, (room.W - (Most - 1) * Area.Gap) / Most);
        costList = [.. Enumerable.Range(0, Most).Select(i => costTrans.Add(new ItemUI(new(i * (size + Area.Gap), (room.H - size) / 2, size, size))))];
        costText = Add(new Lines(room, "", 36, ink: Theme.Soft, middle: true) { Active = false });
    }

    public string TitleText { set { if (titleText != null) titleText.Text = value; } }

    public void SetEquipCostInfo(Scene.Equipment.InfoData[] info)
    {
        (costTrans.Active, costText.Active) = (true, false);
        for (int i = 0; i < Most; i++)
        {
            costList[i].Active = i < info.Length;
            if (i >= info.Length) continue;
            var (type, index, count) = info[i];
            int owned = Scene.Equipment.GetCount(type, index);
            costList[i].SetEquipInfo(type, index, owned, true);
            costList[i].SetCountCostText(owned, count);
        }
    }

    public void SetCostText(string text)
    {
        (costTrans.Active, costText.Active) = (false, true);
        costText.Text = text;
    }
}
