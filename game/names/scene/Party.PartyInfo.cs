using Skill;

namespace Scene;

public partial class Party
{
    /// <summary>A loadout: who fights, and with which growth.</summary>
    public class PartyInfo
    {
        public Summon.Name leaderIndex = Summon.Name.None;
        public ActiveSkill.Name activeSkill = ActiveSkill.Name.None;
        /// <summary>By places; None leaves one empty.</summary>
        public List<Summon.Name> summonList = [];
        public int labItemIndex = -1;
        public int accePresetIndex, darkPresetIndex, destinyPresetIndex;

        public PartyInfo() { }

        /// <summary>Takes over who fights, and nothing else.</summary>
        public PartyInfo(PartyInfo other)
        {
            leaderIndex = other.leaderIndex;
            activeSkill = other.activeSkill;
            summonList = [.. other.summonList];
        }
    }
}
