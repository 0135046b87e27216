namespace Scene;

public partial class Growth
{
    /// <summary>Which half of the laboratory is open: inventions, or its levels.</summary>
    public static bool LabItemMode = true;

    /// <summary>Five tools, inventions of which each team takes one along, and levels that the tools open.</summary>
    sealed partial class LabPage : Page
    {
        /// <summary>For the team; it goes along when the screen closes.</summary>
        int templabItemIndex;
        int labItemIndex;

        static Party.PartyInfo Team => Data.PartyDictionary[gameMenu];
        LabItemData Own => Data.LabItemList[labItemIndex];
        bool Owned => Own.itemCount >= 0;

        public LabPage(Growth hub) : base(hub)
        {
            templabItemIndex = Team.labItemIndex;
            labItemIndex = templabItemIndex >= 0 ? templabItemIndex : Math.Max(0, Data.LabItemList.FindIndex(own => own.itemCount >= 0));
        }

        public override bool Keep()
        {
            if (Team.labItemIndex == templabItemIndex) return false;
            Team.labItemIndex = templabItemIndex;
            Cloud.SetSaveTime(60);
            if (gameMenu == Campaign) GameManager.UpdatePlayerLabItem();
            return gameMenu == Campaign;
        }

        void Button_LabMenu(int menu)
        {
            Click();
            LabItemMode = menu == 0;
            LayView();
            Hub.UpdateScene();
        }

        // ---- tools
        void Button_LabToolDraw()
        {
            DrawnTool drawn = default;
            if (!Hub.DealSecretly((Item.Name.LightCrystal, LabToolDrawCost), () => drawn = DrawLabTool(), Sound.UI.UI_Decide)) return;
            Brew("LabTool", 1, () => LabToolResultPopup(drawn));
        }

        /// <summary>It boils, or grinds, and bangs. Nobody can click anything meanwhile.</summary>
        void Brew(string figure, double seconds, Action next)
        {
            Sound.PlaySfxUI(figure == "LabTool" ? Sound.SFX.Cast_Light : Sound.SFX.Cast_Light2);
            var show = new Control { Name = "Brew", Size = Design, Pin = Pin.All };
            show.Add(new Glow(1480, 720, 700, "#c8f0ff", .6f));
            show.Add(new Controller.SkeletonControllerUI(figure) { Area = new(1480, 1000, 0, 0), Zoom = 3, Pin = Pin.Middle }).SetAnimation("animation", 1);
            Hub.OpenPopup(show);
            Hub.PopupCloseEnable(false);
            Hub.After(seconds, () =>
            {
                Hub.ClosePopup();
                Hub.Reveal();
                next();
            });
        }

        // ---- inventions
        void Button_LabItemDraw()
        {
            int item = -1;
            if (!Hub.DealSecretly((Item.Name.CreationStone, LabItemDrawCost), () => item = DrawLabItem(), Sound.UI.UI_Decide)) return;
            Brew("LabItem", 1.45, () =>
            {
                labItemIndex = item;
                Hub.UpdateScene();
                Popup.GetItemPopUp(() => Flash(item, Logic.LabItemInfoList[item].IsSkill ? "Effect3" : "Effect2"), Popup.GetLabItemUI(item, -1, -1));
            });
        }

        void Button_LabItem(int item)
        {
            Click();
            labItemIndex = item;
            Hub.UpdateScene();
        }

        void Button_LabItemEquip()
        {
            if (!Owned) return;
            Click();
            templabItemIndex = labItemIndex;
            Hub.UpdateScene();
        }

        void Button_GoLabItemUpgrade()
        {
            int item = labItemIndex;
            if (!LabItemUpgradeAble(item)) return;
            Hub.Deal(default, () =>
            {
                var own = Data.LabItemList[item];
                own.itemCount -= Logic.LabItemLevelInfo.GetCost(item, own.itemLevel + 1);
                own.itemLevel++;
            }, Sound.UI.UI_GradeUpSound2);
            Hub.ClosePopup();
            Flash(item, "animation");
        }

        // ---- levels
        void Button_GoLabLevel()
        {
            if (!LabLevelOpen || Logic.LabLevelInfoList[Data.LabLevel + 1] is not { } next) return;
            if (!Hub.Deal(new(() => Equipment.PayEquip(next.EquipCost)), () => Data.LabLevel++, Sound.UI.UI_SkillGet)) return;
            LayView();
            if (view!.Front<Control>($"Level{Data.LabLevel}") is { } row) Flash(row, "Idle");
        }
    }
}
