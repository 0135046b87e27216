using static Single.Logic;

/// <summary>Something has reached its next level: its picture in the light, and what that brings.</summary>
public class LevelUp : Dialog
{
    public LevelUp(Control picture, string before, string now, StatInfo from, StatInfo to) : base(Word.Label.LevelUp_Done, 1200, 800)
    {
        Name = "LevelUp";
        var light = Room.CutTop(340, 24);
        Add(new Rays(light.MidX, light.MidY, 340));
        Add(picture).Area = light.Square;
        Add(new Text(Room.CutTop(90, 16), $"{before} → {Word.GetColorString(now, Theme.Good)}", 60, Side.Centre, loud: true));
        Add(new Gain(Room.CutTop(80), Word.GetStatName(from.stat), Word.GetStatValue(from), Word.GetStatValue(to), 44));
    }

    /// <summary>After a night there are ten in a row: it goes by itself.</summary>
    protected override void Start() => After(1.8, () => Leave?.Invoke());
}
