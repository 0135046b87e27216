using Skill;

/// <summary>A skill in full: its slot, its name, how often it comes, and what it does.</summary>
public partial class SkillInfoUI : Control
{
    const float Head = 130;

    readonly Caption skillName;
    readonly Lines skillDis;
    readonly Text levelText;
    readonly Picture lockObject;

    public ItemUI icon { get; }
    public TextPanel skillCool { get; }

    public SkillInfoUI(Area area, float em = 36)
    {
        Area = area;
        var room = Inside;
        var head = room.CutTop(Head, 14);
        icon = Add(new ItemUI(head.CutLeft(Head, 26)) { Name = "Icon" });
        lockObject = Add(new Picture { Piece = "Sign/lock", Area = icon.Area.Inner(70, 70), Active = false });
        skillName = Add(new Caption(head.CutTop(70, 4), "", 50, Side.Left) { Name = "Name" });
        levelText = Add(new Text(head, "", em, ink: Theme.Soft) { Active = false });
        skillCool = Add(new TextPanel(head, em) { Name = "Cool" });
        skillDis = Add(new Lines(room, "", em) { Name = "Text" });
    }

    public bool IsCoolActive { set => skillCool.Active = value; }
    public bool IsLock { set => lockObject.Active = icon.IsFade = value; }

    /// <summary>Without it the name begins at the edge.</summary>
    public bool IsIconActive
    {
        set
        {
            icon.Active = value;
            foreach (var line in new Label[] { skillName, levelText, skillCool })
                (line.X, line.Width) = value ? (Head + 26, Width - Head - 26) : (0, Width);
        }
    }

    void Show(string name, string? text, bool cools, Ink? ink = null)
    {
        (skillName.Text, skillName.Ink, skillDis.Text) = (name, Theme.OnPaper(ink ?? Ink.White), text ?? "");
        levelText.Active = false;
        IsCoolActive = cools;
    }

    public void SetActiveSkillInfo(ActiveSkill.Name skill, int level)
    {
        icon.SetActiveSkillInfo(skill, level);
        if (skill == ActiveSkill.Name.None) { Show(Word.GetName(Word.Name.None), " - ", false); return; }
        var ink = Resource.GetElementColor(ActiveSkill.GetSkillElement(skill));
        Show(Word.GetActiveSkillName(skill, level), Word.GetActiveSkillDis(skill, level), true, ink);
        skillCool.SetCoolCount(Logic.GetActiveSkillData(skill, level)!.coolCount);
    }

    public void SetPassiveSkillInfo(PassiveSkill.Name skill, int level)
    {
        icon.SetPassiveSkillInfo(skill, level);
        if (skill == PassiveSkill.Name.None) Show(" - ", " - ", false);
        else Show(Word.GetPassiveSkillName(skill), Word.GetPassiveSkillDis(skill, level), false);
    }

    public void SetSpecialSkillInfo(SpecialSkill.Name skill, int level)
    {
        icon.SetSpecialSkillInfo(skill, level);
        if (skill == SpecialSkill.Name.None) { Show(" - ", " - ", false); return; }
        Show(Word.GetSpecialSkillName(skill), Word.GetSpecialSkillDis(skill, level), true);
        var info = Logic.GetSpecialSkillData(skill, level)!;
        if (info.IsCount) skillCool.SetCoolCount(info.CoolCount);
        else if (info.CoolTime > 0) skillCool.SetCoolTime(info.CoolTime);
        else skillCool.Text = ""; // it never has to rest
    }

    public void SetSummonSkillInfo(Summon.Name summon, int level, bool isLimit)
    {
        icon.SetSummonInfo(summon, level, isLimit, -1);
        Show(Word.GetSummonName(summon), Word.GetSummonSkillDis(summon, level, isLimit), true);
        float time = Logic.GetSummonSkillInfo(summon, level)!.GetCoolTime(isLimit), haste = Logic.playerMainStat.summonAccel;
        if (haste > 0) skillCool.SetCoolTime(time, time * haste / (haste + 100)); else skillCool.SetCoolTime(time);
    }

    public void SetSummonLeaderInfo(Summon.Name summon)
    {
        icon.SetSummonInfo(summon, Logic.GetMaxSummonLevel(summon), true, -1);
        Show(Word.GetSummonName(summon), Word.GetSummonLeaderSkillDis(summon), false);
    }

    public void SetLabItemInfo(int index, int level)
    {
        icon.SetLabItemInfo(index, level, -1);
        Show(Word.GetLabItemName(index), Word.GetStatLine(Logic.LabItemLevelInfo.GetStat(index, level)), false);
    }

    // looks without a stat say nothing here

    public void SetCostumeInfo(Scene.Mage.Skin skin, int level)
    {
        if (Logic.GetCostumeInfo(skin).SkinStat is var stat && stat == Scene.Mage.SkinStat.None) return;
        icon.SetCostumeInfo(skin, Math.Max(0, level));
        Show(Word.GetCostumeName(skin), Worth(stat, level), false);
    }

    public void SetPetSkinInfo(BossPet.Skin skin, BossPet.Name pet, int level)
    {
        if (Logic.bossPetSkinInfo[skin].SkinStat is var stat && stat == Scene.Mage.SkinStat.None) return;
        icon.SetBossPetSkinInfo(skin, pet, Math.Max(0, level));
        Show(Word.GetPetSkinName(skin), Worth(stat, level), false);
    }

    /// <summary>What its stars are worth; before the first one it is still nothing.</summary>
    static string Worth(Scene.Mage.SkinStat stat, int level)
    {
        var first = Logic.costumeStatList[Math.Max(0, level - 1)].stats[stat];
        return Word.GetStatLine(level >= 1 ? first : Logic.GetStatInfo(first.stat, "0"));
    }
}
