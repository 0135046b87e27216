using Scene;

namespace Single;

/// <summary>The mission jar wakes up as its missions are done, and spits out the prize of the stage.</summary>
public partial class Jar : SceneUI
{
    public override Load.SceneName sceneName => Load.SceneName.Jar;
    protected override Ground Ground => Ground.Teal;

    public override void UpdateMoneyArea()
    {
        if (IsRunning) Item.SetMoneyArea(Item.Name.BingoToken, Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);
        else Item.SetMoneyArea(Item.Name.JarReset, Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);
    }

    protected override void Start()
    {
        base.Start();
        Watch();
    }

    void Button_JarStart()
    {
        if (IsRunning) return;
        if (Data.JarFree) Begin(default, Sound.UI.UI_Decide);
        else if (!Item.IsOrMore(Item.Name.JarReset, 1)) { Click(); GoShop(Shop.Menu.Etc); }
        else if (Begin((Item.Name.JarReset, 1), Sound.UI.UI_Click)) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.JarResetDis_1), 3);
    }

    bool Begin(Price price, Sound.UI sound)
    {
        if (!Deal(price, () => Data.JarIndex = 0, sound)) return false;
        LayJar();
        UpdateScene();
        return true;
    }

    /// <summary>Does what this stage asks for.</summary>
    protected override bool TestKey()
    {
        if (!IsRunning) return false;
        foreach (var mission in MissionList) Mission.AddCount(mission, GetTutorialMissionGoal(mission));
        LookAnew();
        return true;
    }

    void Button_GetReward()
    {
        if (!IsRunning || !IsJarClear) return;
        StopTimeUpdate(); // the jar would fall asleep before the prize is out
        var got = GetEndReward();
        figure!.SetIdleAnimation("Idle", 1);
        figure!.SetAnimation("Idle3", 1);
        Sound.PlaySfxUI(Sfx.Etc_Sound5);
        App.Globals.Run(Popup.Barred([.5], () =>
        {
            if (!Destroyed)
            {
                LayJar();
                SetTimeUpdate(Watch);
            }
            Got(60, [got]);
        }));
    }
}
