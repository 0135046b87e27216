namespace Scene;

public partial class Growth
{
    sealed partial class PetPage
    {
        Controller.SkeletonControllerUI? body;

        public override Item.Name[] Money => [Item.Name.OptionToken, Item.Name.Coin, Item.Name.BreakStone, Item.Name.Dia];
        public override Popup.Hint[] Help =>
        [
            new("Menu/Pet", Word.Label.Menu_Pet, Word.Label.Help_PetDis),
            new("Item/OptionToken", Word.Name.RandomOption, Word.Label.Help_PetOptionDis),
            new("Icon/SecretCostume", Word.Label.Pet_Costume, Word.Label.Help_PetCostumeDis),
        ];

        public override void Lay(Control on, Area room)
        {
            if (petSkinMode) LayCostumes(on, room); else LayPets(on, room);
        }

        void LayPets(Control on, Area room)
        {
            LayView(on, room.CutLeft(1200, 48));
            foreach (var (cell, i) in room.Cells(Logic.contentsBossInfoList.Length, 24, 26).Select((cell, i) => (cell, i)))
            {
                var pet = (BossPet.Name)i;
                var info = Popup.GetMonsterUI(Logic.GetBossInfo(i).bossName, false);
                if (info != null) info.icon = Resource.GetBossPetIcon(pet);
                var slot = on.Add(new ItemUI(cell, info) { Name = $"Pet{i}", Tap = () => Button_SelectPet(pet) });
                slot.SetActiveTitle(Word.Name.Appear);
                Hub.Live(() =>
                {
                    bool open = Logic.IsPetOpen(pet);
                    slot.Off(Word.GetNeedBossStep(i), !open);
                    (slot.IsActive, slot.IsSelect) = (pet == tempPetIndex, pet == petIndex);
                    slot.IsLock = slot.IsFade = !open;
                    slot.IconTint = open ? Ink.White : Theme.Dark;
                    // the band lies where the dot would: who follows has it on his button, as who is looked at
                    slot.IsDot = open && pet != tempPetIndex && pet != petIndex && ((int)pet == CalledPet || Logic.IsLastPet(pet));
                });
            }
        }

        void LayView(Control on, Area room)
        {
            bool open = Logic.IsPetOpen(petIndex);
            var scene = room.CutTop(room.H - 436, 64);
            var land = on.Add(new Vista(scene, "Story", 4, 14, .66f));
            land.Scene.Add(new Glow(scene.W / 2, scene.H / 2 + 60, 400, "#fff0b0", .8f));
            body = land.Stand(petIndex.ToString(), null, 110, scene.H / 170);
            if (!open) body.Actor.Tint = Theme.Dark;
            land.Add(new Ribbon(Word.GetBossPetName(petIndex), scene.W / 2, scene.H - 62, 900, 56));
            var wardrobe = land.Add(new Round(new(scene.W - 130, 22, 108, 108), Deed.Plain, "Icon/SecretCostume") { Name = "Costumes", Tap = () => SetPetSkinMode(true) });
            var news = wardrobe.Add(new Dot(98, 10));
            if (Worn != BossPet.Skin.None)
                land.Add(new ItemUI(new(22, 22, 120, 120), Popup.GetPetSkinUI(Worn, Model, -1)) { Name = "Worn", Tap = () => SetPetSkinMode(true) });

            var deeds = room.CutBottom(128, 22).Columns(2, 24);
            var option = on.Add(new Button(deeds[0], Deed.No, Word.Label.Option_Change, "Item/OptionToken", 42) { Name = "NewOption", Tap = () => Hub.Button_OptionPopup(0, (int)petIndex) });
            var call = on.Add(new Button(deeds[1], Deed.Yes, Word.Name.Call, em: 52) { Name = "Call", Tap = Button_CallPet });
            var stats = room.Columns(2, 24);
            var boss = new Logic.StatInfo(Logic.StatName.BossDamage, Logic.GetBossInfo((int)petIndex).bossDamage);
            Stat(on.Add(new Card(stats[0], pad: 22)), Word.Name.SummonOption).Show(boss, false);
            var card = on.Add(new Card(stats[1], pad: 22));
            var random = Stat(card, Word.Name.RandomOption);
            Hub.Live(() =>
            {
                var own = OptionHolder.Pet[0, (int)petIndex];
                bool high = OptionHolder.Pet.IsHigh(own);
                random.Show(OptionHolder.Pet.Stat(0, (int)petIndex, own), high);
                card.Piece = high ? "card-ready" : "card";
                news.Active = RedDot.RedDotCheck(RedDot.Type.Growth_BossPetSkin);
                option.Off(Word.GetNeedBossStep((int)petIndex), !open);
                option.IsDot = open && (int)petIndex == CalledPet;
                call.Text = Word.GetName(petIndex == tempPetIndex ? Word.Name.Appear : Word.Name.Call);
                call.Off(open ? Word.Name.Appear : Word.GetNeedBossStep((int)petIndex), !open || petIndex == tempPetIndex);
                call.IsDot = call.Enabled && Logic.IsLastPet(petIndex);
            });
        }

        readonly record struct StatLine(Caption Name, Text Value)
        {
            public void Show(Logic.StatInfo stat, bool high)
            {
                bool none = stat.stat == Logic.StatName.None;
                Name.Text = none ? "–" : Word.GetStatName(stat.stat);
                (Value.Text, Value.Ink) = (none ? "" : Word.GetStatValue(stat), high ? Theme.Price : Theme.Ink);
            }
        }

        static StatLine Stat(Card card, Words head)
        {
            var room = card.Room;
            card.Add(new Text(room.CutTop(36, 2), head, 30, ink: Theme.Soft));
            var value = card.Add(new Text(room.CutRight(200, 10), "", 50, Side.Right, loud: true));
            return new(card.Add(new Caption(room, "", 36, Side.Left)), value);
        }

        void LayCostumes(Control on, Area room)
        {
            var head = room.CutTop(120, 24);
            on.Add(new Round(head.CutLeft(92, 24).Inner(92, 92), Deed.Warn, "Sign/back") { Name = "LeaveCostumes", Tap = () => SetPetSkinMode(false) });
            Hub.Live(on.Add(new StatInfoPanel(head.CutRight(1100, 30), Logic.BuffStat.CostumeHp, Hub.UpdateScene)).UpdatePanel);
            on.Add(new Text(head, Word.Label.Pet_Costume, 52, loud: true));
            var all = Enumerable.Range(0, (int)BossPet.Skin.NumOf).Select(i => (BossPet.Skin)i).ToArray();
            foreach (var (cell, skin) in room.Grid(4, (all.Length + 3) / 4, 20, 22).Zip(all))
            {
                var row = on.Add(new CostumePetUI(cell, skin, Model)
                {
                    Name = $"Skin{skin}", Wear = () => Button_WearingPetSkin(skin), Upgrade = () => Button_UpgradeCostume(skin),
                });
                Hub.Live(() => row.UpdateCostume(Worn));
            }
        }
    }
}
