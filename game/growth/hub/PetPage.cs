namespace Scene;

public partial class Growth
{
    /// <summary>Bosses that were beaten follow as pets, one at a time, in any costume.</summary>
    sealed partial class PetPage : Page
    {
        /// <summary>Who follows, and in what; it is kept when the screen closes.</summary>
        BossPet.Name tempPetIndex = (BossPet.Name)Data.BossPetIndex;
        BossPet.Skin tempPetSkinIndex = (BossPet.Skin)Data.BossPetSkinIndex;
        /// <summary>Who is looked at.</summary>
        BossPet.Name petIndex;
        bool petSkinMode;

        public PetPage(Growth hub) : base(hub) => petIndex = Model;

        /// <summary>The costumes are shown on who follows; before the first one is called, on who is looked at.</summary>
        BossPet.Name Model => tempPetIndex >= 0 ? tempPetIndex : petIndex;
        /// <summary>A costume that is only lent may be gone by now.</summary>
        BossPet.Skin Worn => IsOwned(tempPetSkinIndex) ? tempPetSkinIndex : BossPet.Skin.None;
        static bool IsOwned(BossPet.Skin skin) => skin == BossPet.Skin.None || Data.BossPetSkinDataDic[skin].IsActive;

        public override bool Keep()
        {
            if ((Data.BossPetIndex, Data.BossPetSkinIndex) == ((int)tempPetIndex, (int)Worn)) return false;
            (Data.BossPetIndex, Data.BossPetSkinIndex) = ((int)tempPetIndex, (int)Worn);
            GameManager.UpdatePlayerBossPet();
            Cloud.SetSaveTime(60);
            return true;
        }

        public override bool Leave()
        {
            if (!petSkinMode) return true;
            SetPetSkinMode(false);
            return false;
        }

        void Button_SelectPet(BossPet.Name pet)
        {
            Click();
            Look(pet);
        }

        void Look(BossPet.Name pet)
        {
            petIndex = pet;
            Hub.LayPage();
            Hub.UpdateScene();
        }

        public override void Throw(int set, int pet)
        {
            if (pet != (int)petIndex) Look((BossPet.Name)pet);
            base.Throw(set, pet);
        }

        void Button_CallPet()
        {
            Sound.PlayUI(Sound.UI.UI_Decide);
            tempPetIndex = petIndex;
            Hub.UpdateScene();
            body?.SetAnimation("pose_1", 1);
        }

        void SetPetSkinMode(bool on)
        {
            Click();
            petSkinMode = on;
            Hub.LayPage();
            Hub.UpdateScene();
        }

        // ---- costumes
        void Button_WearingPetSkin(BossPet.Skin skin)
        {
            if (IsOwned(skin))
            {
                Sound.PlayUI(Sound.UI.UI_Decide);
                tempPetSkinIndex = skin;
                Hub.UpdateScene();
            }
            else if (Logic.bossPetSkinInfo[skin] is { BuyAble: true } info)
                Popup.CheckCostPopup(Word.Info.Popup_BuyCostume, () => Buy(skin, info.BuyCost), Popup.GetItemUI(Item.Name.Coin, info.BuyCost, Popup.Frame.Item));
        }

        void Buy(BossPet.Skin skin, int cost)
        {
            if (Hub.Deal((Item.Name.Coin, cost), () => AddCostume(skin), Sound.UI.UI_Decide))
                Popup.GetItemPopUp(null, Popup.GetPetSkinUI(skin, Model, -1));
        }

        void Button_UpgradeCostume(BossPet.Skin skin)
        {
            Click();
            int level = Data.BossPetSkinDataDic[skin].Level;
            Hub.Open(new NextLevel(() => Button_GoUpgradeCostume(skin), (info, next) => info.SetPetSkinInfo(skin, Model, level + next))
                .For(Item.Name.BreakStone, Logic.costumeStatList[level].cost));
        }

        void Button_GoUpgradeCostume(BossPet.Skin skin)
        {
            var own = Data.BossPetSkinDataDic[skin];
            if (!own.IsActive || own.Level >= Logic.MaxCostumeUpgrade) return;
            if (!Hub.Deal((Item.Name.BreakStone, Logic.costumeStatList[own.Level].cost), () => own.Level++, Sound.UI.UI_RevolutionSound)) return;
            Hub.ClosePopup();
            Completion.Show(Hub, Word.GetPetSkinName(skin), new(BossPet.GetSkinKey(skin, Model), null, 4.4f, "Idle", "Idle", "Upgrade"), new(own.Level - 2, own.Level - 1, Logic.MaxCostumeUpgrade));
        }
    }

    /// <summary>Once is enough.</summary>
    public static void AddCostume(BossPet.Skin skin)
    {
        if (Data.BossPetSkinDataDic[skin].IsActive) return;
        Data.BossPetSkinDataDic[skin].Level = 0;
        Logic.UpdateLogic();
    }
}
