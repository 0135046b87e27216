// The least that the displays of a fight ask of services that are still to come. Whoever builds one takes its lines from here.
using Single;
using Type = Single.Popup.ItemInfo.Type;

namespace Single
{
    public static partial class Resource
    {
        public static Sprite GetElementIcon(Entity.ElementType element) => Assets.Sprite($"Element/{Names.Of(element)}");
        public static Sprite GetSpecialSkillIcon(Skill.SpecialSkill.Name skill) => Assets.Sprite($"Skill/Special/{skill}");
        public static Sprite GetCostumeIcon(int costume) => Assets.Sprite($"Icon/{(Scene.Mage.Skin)costume}");
        public static Sprite GetActiveSkillIcon(Skill.ActiveSkill.Name skill, int level) =>
            Assets.Sprite(skill == Skill.ActiveSkill.Name.None ? "Skill/Active/None" : $"Skill/Active/{skill}_{level / 2 + 1}");
        public static Sprite GetElementFrame(Entity.ElementType element, bool isBuff) => Assets.Sprite($"Frame/Element/{element}_{(isBuff ? "Buff" : "Board")}");
    }

    public partial class Popup
    {
        static ItemInfo Picture(Type type, Sprite frame, int level, double count = -1) => new() { type = type, itemName = Item.Name.None, frame = frame, level = level, count = count };

        public static ItemInfo GetStateUI(Skill.State.Name state, int count) => Picture(Type.State, Assets.Sprite($"HUD/State/{Names.Of(state)}"), -1, count);
        public static ItemInfo GetActiveSkillUI(Skill.ActiveSkill.Name skill, int level) => Picture(Type.ActiveSkill, Resource.GetActiveSkillIcon(skill, level), level);
        public static ItemInfo GetPassiveSkillUI(Skill.PassiveSkill.Name skill, int level) => Picture(Type.PassiveSkill, Assets.Sprite($"Skill/Passive/{skill}"), level);
        public static ItemInfo GetSpecialSkillUI(Skill.SpecialSkill.Name skill, int level) => Picture(Type.SpecialSkill, Resource.GetSpecialSkillIcon(skill), level);

        public static ItemInfo GetLabItemUI(int item, int level, int count)
        {
            var info = Picture(Type.LabItem, Assets.Sprite("slot-none"), level, count);
            info.icon = Assets.Sprite($"Icon/Lab/Item/{item + 1}");
            return info;
        }

        public static ItemInfo GetSummonUI(Summon.Name summon, int level, int count, bool isLimitBreak, bool isBuff)
        {
            var element = summon < 0 ? Entity.ElementType.None : Tool.ToEnum<Entity.ElementType>($"{summon}".Split('_')[0]);
            var info = Picture(Type.Summon, Resource.GetElementFrame(element, isBuff), level, count);
            if (summon >= 0) (info.infoIcon, info.icon) = (Resource.GetElementIcon(element), Assets.Sprite($"Summon/{summon}{(isLimitBreak ? "1" : "")}"));
            return info;
        }

        public static ItemInfo? GetMonsterUI(string monster, int count, bool isBuff)
        {
            if (!Logic.monsterSpawnInfoList.TryGetValue(monster, out var stat)) return null;
            var info = Picture(Type.Monster, Resource.GetElementFrame(stat.elementType, isBuff), -1, count);
            (info.infoIcon, info.icon) = (Resource.GetElementIcon(stat.elementType), Assets.Sprite($"Entity/{monster}"));
            return info;
        }

        public static ItemInfo GetFriendUI(string friend, Entity.ElementType element, int count, bool isBuff)
        {
            var info = Picture(Type.Monster, Resource.GetElementFrame(element, isBuff), -1, count);
            (info.infoIcon, info.icon) = (Resource.GetElementIcon(element), Assets.Sprite($"Entity/{friend}"));
            return info;
        }

        public static ItemInfo GetCostumeUI(Scene.Mage.Skin skin, int level)
        {
            var info = Picture(Type.Costume, Resource.GetFrame(Frame.Costume1), level);
            info.icon = Resource.GetCostumeIcon((int)skin);
            return info;
        }
    }

    public partial class Word
    {
        public static string GetActiveSkillName(Skill.ActiveSkill.Name skill, int level) => GetWordInfo(Tool.ToEnum<Info>($"Active_{skill}_{level / 2 + 1}"));
    }
}

public partial class Tutorial
{
    public static int FirstOpenIndex(Mission mission) => Logic.TutorialMissionList.FindIndex(row => row.mission == mission);
}
