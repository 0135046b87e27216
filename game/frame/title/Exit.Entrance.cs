namespace Scene;

/// <summary>The testers' way in: the upper corners take presses, left is no and right is yes. Ten seconds of rest forget them.</summary>
public partial class Exit
{
    const double Memory = 10;

    readonly List<bool> holePassword = [];
    Routine? forgetting;

    void OfferEntrance(Wire.Entrance entrance)
    {
        var buttonGrid = overArea.Add(new Control { Name = "Grid", Size = Design, Pin = Pin.All });
        buttonGrid.Add(new Unfocused { Name = "False", Size = new(240, 240), Pin = Pin.Left | Pin.Top, Tap = () => Press(false) });
        buttonGrid.Add(new Unfocused { Name = "True", Area = new(Design.X - 240, 0, 240, 240), Pin = Pin.Right | Pin.Top, Tap = () => Press(true) });

        void Press(bool on)
        {
            holePassword.Add(on);
            forgetting?.Stop();
            forgetting = After(Memory, holePassword.Clear);
            if (holePassword.Count != Wire.Entrance.Length || !entrance.Takes(holePassword)) return;
            Sound.PlayUI(Sound.UI.UI_Decide);
            holePassword.Clear();
            buttonGrid.Destroy();
            // one try
            Popup.TextFieldPopup("입력", text => { if (entrance.Takes(text)) PassEntrance(); }, "");
        }
    }

    static void PassEntrance()
    {
        IsTesterInside = true;
        Load.Show(Load.SceneName.Title);
    }
}
