using static Single.Logic;

namespace Scene;

public partial class Growth
{
    sealed class AcceHolder : OptionHolder
    {
        static AcceOptionData Own => Data.AcceOption;
        protected override int Places => MaxAcceOptionCount;
        public override double[] Rates => AcceOptionRates;
        public override int RollCost(int slot) => AcceOptionCostList[slot];
        public override StatName NameOf(int kind) => ConvertStatName((AcceOption)kind);
        public override StatInfo[] Tiers(int set, int slot, int kind) => GetAcceOption(slot, (AcceOption)kind);
        protected override Option Read(int set, int slot) => new((int)Own.optionList[set][slot], Own.optionIndexList[set][slot]);
        protected override void Write(int set, int slot, Option drawn)
        {
            Own.optionList[set][slot] = (AcceOption)drawn.Kind;
            Own.optionIndexList[set][slot] = drawn.Tier;
        }
    }

    sealed class DarkHolder : OptionHolder
    {
        static DarkOptionData Own => Data.DarkOption;
        protected override int Places => MaxDarkOptionCount;
        public override double[] Rates => DarkOptionRates;
        public override int RollCost(int slot) => darkOptionCostList[slot];
        public override StatName NameOf(int kind) => ConvertStatName((DarkOption)kind);
        public override StatInfo[] Tiers(int set, int slot, int kind) => GetDarkOption(slot, (DarkOption)kind);
        protected override Option Read(int set, int slot) => new((int)Own.optionList[set][slot], Own.optionIndexList[set][slot]);
        protected override void Write(int set, int slot, Option drawn)
        {
            Own.optionList[set][slot] = (DarkOption)drawn.Kind;
            Own.optionIndexList[set][slot] = drawn.Tier;
        }
    }

    sealed class PetHolder : OptionHolder
    {
        static PetData Own(int pet) => Data.BossPetDataList[(BossPet.Name)pet];
        protected override int Places => Data.BossPetDataList.Count;
        protected override int High => 1;
        public override double[] Rates => PetOptionRates;
        public override int RollCost(int pet) => petOptionCostList[pet];
        public override StatName NameOf(int kind) => ConvertStatName((PetOption)kind);
        public override StatInfo[] Tiers(int set, int pet, int kind) => GetBossPetOption((BossPet.Name)pet, (PetOption)kind);
        protected override Option Read(int set, int pet) => new((int)Own(pet).option, Own(pet).optionIndex);
        protected override void Write(int set, int pet, Option drawn)
        {
            Own(pet).option = (PetOption)drawn.Kind;
            Own(pet).optionIndex = drawn.Tier;
        }
    }

    /// <summary>A sign has no values of its own: it raises the level of its kind in the set.</summary>
    sealed class DestinyHolder : OptionHolder
    {
        protected override int Places => MaxDestinyCount;
        public override double[] Rates => destinyPerList;
        public override Item.Icon[] Icons => destinyIconList;
        public override int RollCost(int slot) => DestinyOptionCost;
        public override StatName NameOf(int kind) => destinyStatNameList[kind];
        public override StatInfo[] Tiers(int set, int slot, int kind) =>
            [GetDestinyStat(kind, GetDestinyLevel(set, kind) + (Data.DestinyIndexList[set][slot] == kind ? 0 : 1))];
        protected override Option Read(int set, int slot) => new(Data.DestinyIndexList[set][slot], 0);
        protected override void Write(int set, int slot, Option drawn) => Data.DestinyIndexList[set][slot] = drawn.Kind;

        public override void AddTo(PlayerStat sheet, int set)
        {
            for (int kind = 0; kind < destinyStatNameList.Length; kind++)
                if (GetDestinyLevel(set, kind) is > 0 and var level) sheet.Add(GetDestinyStat(kind, level));
        }
    }
}
