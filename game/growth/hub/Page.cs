namespace Scene;

public partial class Growth
{
    /// <summary>A tab. What is chosen on it lives as long as the screen, and is kept when that closes.</summary>
    abstract class Page(Growth hub)
    {
        protected Growth Hub => hub;
        public virtual Item.Name[] Money => [Item.Name.Gold, Item.Name.Stone, Item.Name.Dia];
        public abstract Popup.Hint[] Help { get; }
        public abstract void Lay(Control on, Area room);

        /// <summary>To the dice of a place.</summary>
        public virtual void Throw(int set, int place) => Hub.OpenOption(set, place);

        /// <summary>What the guide wants to be clicked here.</summary>
        public virtual Control? Wanted => null;
        /// <summary>False: it has left only a part of itself.</summary>
        public virtual bool Leave() => true;
        /// <summary>Hands over what was chosen. True: the mage is stronger or weaker by it.</summary>
        public virtual bool Keep() => false;
        /// <summary>Which of its sets Keep will take off, and which it puts on.</summary>
        public virtual (int Old, int New)? NewSet => null;
    }

    /// <summary>A tab that keeps its options in three sets. The campaign's team takes the one that was shown last.</summary>
    abstract class SetPage : Page
    {
        protected int Set { get; private set; }
        /// <summary>In the team's loadout.</summary>
        protected abstract ref int Kept { get; }

        protected SetPage(Growth hub) : base(hub) => Set = Kept;

        public override (int Old, int New)? NewSet => Kept == Set ? null : (Kept, Set);

        public override void Throw(int set, int place)
        {
            if (Set != set) { Set = set; Hub.LayPage(); }
            base.Throw(set, place);
        }

        public override bool Keep()
        {
            if (Kept == Set) return false;
            Kept = Set;
            return true;
        }

        /// <summary>The headline of the sets, and the choice between them.</summary>
        protected void LaySets(Control on, Area room, Words title)
        {
            var sets = on.Add(new Segments(room.CutRight(383, 16), ["1", "2", "3"], Set, set => { Click(); Set = set; Hub.UpdateScene(); }, 38) { Name = "Sets" });
            sets.SetTick(Kept);
            on.Add(new Text(room.CutRight(260, 20), Word.Label.Option_Set, 36, Side.Right, Theme.Soft));
            on.Add(new Text(room, title, 50, loud: true));
        }
    }

    /// <summary>A treasure in the light, on the land where it belongs, with its level at the lower edge.</summary>
    sealed class Showcase : Control
    {
        readonly Tag tag;

        public Controller.SkeletonControllerUI Figure { get; }
        public string Level { set => (tag.Text, tag.Active) = (value, true); }

        public Showcase(Area area, string place, float x, Ink light, string figure)
        {
            Area = area;
            var land = Add(new Vista(Inside, place, x, 14, .62f)).Scene;
            land.Add(new Glow(area.W / 2, area.H / 2, area.H * .55f, light, .85f));
            land.Add(new Twinkles(Inside.In(80, 60), 22));
            Figure = land.Add(new Controller.SkeletonControllerUI(figure) { Area = Inside.In(90, 66) });
            Figure.SetLoopAnimation("Idle", 1);
            tag = Add(new Tag("", area.W / 2, area.H - 8, 44, true, Side.Centre) { Active = false });
        }
    }
}
