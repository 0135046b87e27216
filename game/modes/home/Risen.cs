/// <summary>How far the mage has come by what he was given: the levels run up, and the points that they brought wait to be spent.</summary>
sealed class Risen : Control
{
    const double Climb = 1.2;

    readonly int before, now;
    readonly Controller.SkeletonControllerUI mage;
    readonly White level;

    /// <summary>Null: he stands where he stood.</summary>
    public static Risen? Since(int level) => Data.PlayerLevel > level ? new(level, Data.PlayerLevel) : null;

    Risen(int before, int now)
    {
        (Name, Size) = ("Risen", new(1960, 380));
        (this.before, this.now) = (before, now);
        mage = Add(new Controller.SkeletonControllerUI("Mage", Logic.GetCostumeInfo((Scene.Mage.Skin)Data.CostumeIndex).ID) { Area = new(600, 366, 0, 0), Zoom = 1.5f });
        level = Add(new White(new(780, 76, 1180, 150), Word.GetLevel(before), 120, ink: Theme.Bright));
        int points = Logic.GetStatPoint(now) - Data.abilityDictionary.Values.Sum();
        if (points > 0 && Game.StageManager.OpenCheck(Game.StageManager.MainMenu.Mage))
            Add(new White(new(780, 232, 1180, 80), Word.GetPair(Word.GetLabel(Word.Label.Mage_Point), points), 54) { Name = "Points" });
    }

    protected override void Start()
    {
        Single.Sound.PlayUI(Single.Sound.UI.UI_LevelUp);
        mage.SetIdleAnimation("Idle", 1);
        mage.SetAnimation("Victory", 1, null);
        string from = Word.GetLevel(before);
        level.Over(Climb, share => level.Text = $"{from} → {Word.GetLevel((int)float.Lerp(before + 1, now, share))}", () => level.Punch(.15f, .3));
    }
}
