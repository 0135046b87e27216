using Single;
using static Single.Popup;
using Equip = Scene.Equipment.Equip;

namespace Tests.Frame;

/// <summary>What slots show.</summary>
public sealed class SlotTests : IDisposable
{
    readonly OwnPlayer player = new();
    public void Dispose() => player.Dispose();

    [Fact]
    public void A_thing_looks_like_its_grade_its_element_and_its_rank()
    {
        (ItemInfo Info, Sprite? Frame, Sprite? Badge, Sprite? Icon, int Level)[] all =
        [
            (GetEquipUI(Equip.Weapon, -1, 1), Resource.GetSprite("slot-U"), Resource.GetSprite("Equipment/Grade/Text/U"), Resource.GetSprite("Icon/None"), 0),
            (GetEquipUI(Equip.Hat, 4, 1), Resource.GetSprite("slot-B"), Resource.GetSprite("Equipment/Grade/Text/F"), Resource.GetSprite("Equipment/Icon/Hat/Hat_5"), 0),
            (GetCharmUI(Scene.Charm.Type.Ring, -1, 1), Resource.GetSprite("slot-none"), Resource.GetSprite("Equipment/Grade/Text/None"), null, 0),
            (GetSummonUI(Summon.Name.Fire_Fox, 3, -1, true, false), Resource.GetSprite("board-Fire"), Resource.GetSprite("Element/Fire"), Resource.GetSprite("Summon/Fire_Fox1"), 9),
            (GetActiveSkillUI(Skill.ActiveSkill.Name.Fire, 5), Resource.GetSprite("Skill/Active/Fire_3"), Resource.GetSprite("Element/Fire"), null, 5),
            (GetActiveSkillUI(Skill.ActiveSkill.Name.None, 5), Resource.GetSprite("Skill/Active/None"), null, null, -1),
            (GetMonsterUI("Nature_Golem", false)!, Resource.GetSprite("board-Nature"), Resource.GetSprite("Element/Nature"), Resource.GetSprite("Entity/Nature_Golem"), 0),
        ];
        foreach (var (info, frame, badge, icon, level) in all) Assert.Equal((frame, badge, icon, level), (info.frame, info.infoIcon, info.icon, info.level));
        Assert.Null(GetMonsterUI("Nobody", false));
    }

    [Fact]
    public void Equal_things_are_added_up_where_the_first_one_stood()
    {
        ItemInfo Of(Item.Name item, double count) => GetItemUI(item, count, Popup.Frame.Item);
        var merged = OrganizeItemUI([Of(Item.Name.LevelBox7, 1), Of(Item.Name.Dia, 2), Of(Item.Name.LevelBox45, 3), Of(Item.Name.LevelBox7, 4)]);
        Assert.Equal([(Item.Name.LevelBox7, 8), (Item.Name.Dia, 2)], merged.Select(i => (i.itemName, i.count)));
    }

    [Fact]
    public void A_click_uses_the_slot_or_tells_what_it_holds()
    {
        var world = new World { Screen = Canvas.Design };
        var popup = world.Root.Add(new Popup());
        var slot = new ItemUI(new(100, 100, 200, 200), GetItemUI(Item.Name.Dia, 1, Popup.Frame.Item));
        world.Root.Add(new Canvas { Children = [slot] });
        world.Advance(.02);

        int taps = 0;
        slot.SetListener(() => taps++);
        slot.Invoke();
        Assert.Equal((1, null), (taps, popup.Find("Rect/SafeArea/ItemInfo")));
        slot.IsButton = false;
        slot.Invoke();
        Assert.Equal(1, taps);
        Assert.True(Holds(popup, "ItemInfo"));
        world.End();
    }

    static bool Holds(Node node, string name) => node.Name == name || node.Children.Any(child => Holds(child, name));
}
