/*
 * Gathers the names of pictures from enums, popup frames and the monster table, and asks Assets
 * for each of them. A name without a sprite is listed when the test fails.
 */
using Single;
using Util.Static;

namespace Tests.Content;

/// <summary>Whatever the code can name, somebody has drawn.</summary>
public class PictureTests
{
    /// <summary>
    /// Several enums may share a folder, as Item.Icon and Mage.Skin do.
    /// </summary>
    static readonly (string Folder, Type Names)[] families =
    [
        ("Item", typeof(Item.Name)), ("Icon", typeof(Item.Icon)), ("Icon", typeof(Scene.Mage.Skin)),
        ("Store", typeof(Scene.Shop.Icon)), ("Summon", typeof(Summon.Name)), ("BossPet", typeof(BossPet.Name)), ("BossPet", typeof(BossPet.Skin)),
        ("Skill/Passive", typeof(Skill.PassiveSkill.Name)), ("Skill/Special", typeof(Skill.SpecialSkill.Name)), ("HUD/State", typeof(Skill.State.Name)),
    ];

    [Fact]
    public void Every_name_has_its_picture()
    {
        // Without ui.json there are no pictures to look for, so the test is skipped and doesn't
        // fail.
        Assert.SkipUnless(File.Exists(Path.Combine(Assets.Art, "ui.json")), "no pictures have been drawn");
        // None and NumOf are no things to draw. Shared cuts the number off a box, so LevelBox1 and
        // LevelBox2 both ask for LevelBox, and Distinct keeps one of them.
        var names = families.SelectMany(f => Enum.GetNames(f.Names).Where(n => n is not ("None" or "NumOf")).Select(n => $"{f.Folder}/{Shared(n)}"))
            .Concat(Enum.GetValues<Popup.Frame>().Select(f => Resource.GetFrame(f).Name))
            .Concat(CsvReader.Read("MonsterSpawnInfo").Select(row => $"Entity/{row["이름"]}"));
        Assert.Equal([], names.Distinct().Where(n => !Assets.HasSprite(n)));
    }

    /// <summary>Boxes of one kind look alike.</summary>
    static string Shared(string name) => name.StartsWith("LevelBox") || name.StartsWith("WaitBox") ? name.TrimEnd("0123456789".ToCharArray()) : name;
}
