public partial class EntityHUD
{
    /// <summary>One icon, known by its key; none when the key is empty.</summary>
    public readonly record struct IconInfo(string Key, Popup.ItemInfo? Info)
    {
        static readonly Dictionary<(Skill.State.Name, int), IconInfo> states = [];

        /// <summary>Asked with every hit that takes a charge: each is made once.</summary>
        public static IconInfo GetStateIcon(Skill.State.Name state, int count)
        {
            if (!states.TryGetValue((state, count), out var icon))
                states[(state, count)] = icon = new($"State_{state}", Popup.GetStateUI(state, count));
            return icon;
        }

        public static IconInfo GetSummonIcon(Summon.Name summon, int level, bool isLimit) =>
            new($"Summon_{summon}", Popup.GetSummonUI(summon, level, -1, isLimit, true));
        public static IconInfo GetActiveIcon(Skill.ActiveSkill.Name skill, int level) =>
            new($"Active_{skill}", Popup.GetActiveSkillUI(skill, level));
        public static IconInfo GetPassiveIcon(Skill.PassiveSkill.Name skill, int level) =>
            new($"Passive_{skill}", Popup.GetPassiveSkillUI(skill, level));
        public static IconInfo GetSpecialIcon(Skill.SpecialSkill.Name skill, int level) =>
            new($"Special_{skill}", Popup.GetSpecialSkillUI(skill, level));
        public static IconInfo GetLabItemIcon(int index) => new($"LabItem_{index}", Popup.GetLabItemUI(index, -1, -1));
        public static IconInfo GetMonsterIcon(string monster) => new("Monster_" + monster, Popup.GetMonsterUI(monster, true));
        public static IconInfo GetEmptyIcon() => new("", null);
    }
}
