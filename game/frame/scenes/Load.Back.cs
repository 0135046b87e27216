namespace Single.Manager;

/// <summary>Escape: it closes what lies on top, and last of all asks to quit.</summary>
public partial class Load
{
    protected override void Enter() => World!.Input.KeyDown += Pressed;
    protected override void Leave() => World!.Input.KeyDown -= Pressed;

    static void Pressed(Key key, bool repeats) { if (key == Key.Escape && !repeats) Back(); }

    public static void Back()
    {
        if (Popup.IsBlocked || IsMoving || Popup.CloseCard()) return;
        if (Popup.IsActive) Popup.CancelPopUp();
        else if (TestManager.Back()) { }
        else if (sceneList.Count > 1) Top!.sceneCanvas?.GoCloseScene(null);
        else if (gameUI?.Fold() == true) { }
        else if (GameManager.IsStage) Popup.QuitPopUp();
    }
}
