namespace Single;

/// <summary>What has reached its next level says so, and one goes on below it: the next click takes the news away, and counts where it falls.</summary>
public partial class Popup
{
    LevelUp? levelUp;
    Routine? rising;
    int risenFrom;

    /// <summary>While a button is held, level comes after level: they are told together, once it is let go.</summary>
    public static void LevelUpPopUp(Control picture, int before, int now, Func<int, string> name, Func<int, Logic.StatInfo> stat)
    {
        if (_instance is not { } canvas) return;
        if (canvas.rising is not { Over: false }) canvas.risenFrom = before;
        canvas.rising?.Stop();
        canvas.rising = canvas.Run(Told());

        IEnumerable<Wait> Told()
        {
            var input = canvas.World!.Input;
            yield return Engine.Wait.Until(() => !input.Pressed && !input.IsDown(Key.Enter) && !input.IsDown(Key.Space));
            var last = canvas.safeArea.Find("LevelUp");
            last?.Destroy();
            Sound.PlayUI(Sound.UI.UI_GradeUpSound2);
            canvas.levelUp = canvas.safeArea.Add(new LevelUp(picture, name(canvas.risenFrom), name(now), stat(canvas.risenFrom), stat(now)), 0);
            if (last == null) canvas.levelUp.Appear(.5f, .1); // else quick clicks show one window, which counts on
            canvas.levelUp.After(1.8, canvas.CloseLevelUp);
        }
    }

    void CloseLevelUp()
    {
        if (levelUp is not { } told) return;
        (levelUp, told.Solid) = (null, false);
        told.FadeTo(0, .1, then: told.Destroy);
    }

    /// <summary>Its picture in the light, and what the level brings.</summary>
    sealed class LevelUp : Dialog
    {
        public LevelUp(Control picture, string before, string now, Logic.StatInfo from, Logic.StatInfo to) : base(Word.Label.LevelUp_Done, 1200, 800, closes: false)
        {
            Name = "LevelUp";
            var light = Room.CutTop(340, 24);
            Add(new Rays(light.MidX, light.MidY, 340));
            Add(picture).Area = light.Square;
            Add(new Text(Room.CutTop(90, 16), $"{before} → {Word.GetColorString(now, Theme.Good)}", 60, Side.Centre, loud: true));
            Add(new Gain(Room.CutTop(80), Word.GetStatName(from.stat), Word.GetStatValue(from), Word.GetStatValue(to), 44));
        }
    }
}
