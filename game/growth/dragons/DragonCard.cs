using Controller;

/// <summary>A dragon as it is, or as it will be: how it looks, its stars, and what it does.</summary>
class DragonCard : Card
{
    readonly Summon.Name dragon;
    readonly SkeletonControllerUI figure;
    readonly StarGrid stars;
    readonly Lines text, more;
    readonly TextPanel cool;

    public DragonCard(Area area, Summon.Name dragon, bool next) : base(area, next ? "card-chosen" : "card", 28)
    {
        this.dragon = dragon;
        var room = Room;
        var light = room.CutTop(room.H * .46f, 24);
        if (next) Add(new Glow(light.MidX, light.MidY, light.H * .7f, "#ffb0a0"));
        figure = Add(new SkeletonControllerUI($"Summon/{dragon}") { Area = light.In(60, 6), Stands = true });
        figure.SetLoopAnimation("Idle", 1);
        stars = Add(new StarGrid(room.CutTop(62, 16)));
        more = Add(new Lines(room.CutBottom(96, 8), "", 34, Side.Centre, middle: true));
        cool = Add(new TextPanel(room.CutBottom(42, 4), 32, Side.Centre));
        text = Add(new Lines(room, "", 34, Side.Centre));
    }

    public void Show(int level, bool broken)
    {
        figure.SetSkin(Summon.GetSkinName(dragon, level, broken));
        (stars.Count, stars.IsBroken) = (Scene.SummonInfo.GetStarLevel(level, broken), broken);
        text.Text = Word.GetSummonSkillDis(dragon, level, broken);
        cool.SetCoolTime(Logic.GetSummonSkillInfo(dragon, level)!.GetCoolTime(broken));
        more.Text = broken ? $"{Word.GetColorString(Word.GetName(Scene.SummonInfo.SkillOf(Logic.GetSummonInfo(dragon)!)), Theme.Bad)} {Word.GetSummonLeaderSkillDis(dragon)}" : "";
    }
}
