namespace Scene;

public partial class Growth
{
    /// <summary>The accessory: a hundred steps make a tier, paid in gold. The step over to the next tier is a deed of its own.</summary>
    sealed partial class AccePage(Growth hub) : SetPage(hub)
    {
        /// <summary>As many steps at once as there is gold for.</summary>
        bool isMax = true;
        /// <summary>Shown together while one goes on pressing.</summary>
        (int Steps, double Stat) gained;
        Routine? forgets;

        protected override ref int Kept => ref Data.PartyDictionary[Campaign].accePresetIndex;

        static AcceInfo Info => Logic.GetAcceInfo(Data.AcceLevel);
        static bool IsLast => Data.AcceLevel >= Logic.MaxAcceLevel - 1;
        static int StepsLeft => AcceMaxUpgrade - Data.AcceUpgrade;
        static int Affordable => StepsLeft < 1 ? 0 : Item.GetDivCount(Item.Name.Gold, Info.upgradeCost, StepsLeft);
        static double Damage(int step) => Info.addDamage + step * Info.upgradeAddDamage;

        /// <summary>From level 50 and 100 on it looks richer.</summary>
        static string GetAcceSkinName(int level) => level switch { < 50 => "Skin", < 100 => "Skin1", _ => "Skin2" };

        void Button_UpgradeAcce()
        {
            int steps = isMax ? Affordable : Math.Min(1, StepsLeft);
            if (steps < 1 || !Hub.Deal((Item.Name.Gold, steps * Info.upgradeCost), () =>
            {
                Data.AcceUpgrade += steps;
                gained = (gained.Steps + steps, gained.Stat + steps * Info.upgradeAddDamage);
            }, isMax ? Sound.UI.UI_UpGradeSound : Sound.UI.UI_Click, (Mission.Name.AcceUpgrade, steps), saveWithin: 30)) return;
            damage!.Value.Punch(.12f, .1);
            forgets?.Stop();
            forgets = Hub.After(1, () => { Forget(); Hub.UpdateScene(); });
        }

        void Forget() => gained = default;

        void Button_LevelUpAcce()
        {
            if (StepsLeft > 0 || IsLast) return;
            if (!Hub.Deal((Item.Name.Gold, Info.levelUpCost), () =>
            {
                Forget();
                (Data.AcceUpgrade, Data.AcceLevel) = (0, Data.AcceLevel + 1);
            }, Sound.UI.UI_GradeUpSound2, saveWithin: 30)) return;
            if (AcceOptionLevelList.Contains(Data.AcceLevel)) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_UnLockOption), 3);
            var picture = new Controller.SkeletonControllerUI("Accessory", GetAcceSkinName(Data.AcceLevel)) { Clip = "Idle" };
            Popup.LevelUpPopUp(picture, Data.AcceLevel - 1, Data.AcceLevel, Word.GetTier, level => new(Logic.StatName.CriticalDamage, Logic.GetAcceInfo(level).criDamage));
        }
    }
}
