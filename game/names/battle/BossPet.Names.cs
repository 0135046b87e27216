public partial class BossPet
{
    public new enum Name
    {
        None = -1, Shark, Lava, Yeti, Goblin, Oak, Doll, Clown, Blade, Jelly, Reaper, IceQueen, Chimera, JellyFish,
        HolyKnight, NumOf,
    }

    public enum Skin { None, TailedTit, StarDog, Dino, Nightmare, Angel, SnackQueen, PirateShark, NumOf }
}
