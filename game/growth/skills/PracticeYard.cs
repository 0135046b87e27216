using Skill;

namespace Scene;

/// <summary>
/// A corner of the running fight, so far away that nobody from there comes near: here a mage shows a straw man his spells, just as they are cast.
/// </summary>
sealed class PracticeYard : Vista
{
    const string Ground = "PracticeYard";
    const float Away = 5000, Rate = .62f;
    static readonly Vector3 middle = new(Away, 0, 8);

    /// <summary>It feels everything, and nothing harms it.</summary>
    sealed class StrawMan() : Monster.MonsterEntity("Target")
    {
        public override void DamagedHp(BattleBullet.Info info, double damage) => rigController.SetAnimation("Hit", 1);
    }

    readonly GameManager? fight = GameManager.Now;
    readonly Camera camera = new() { Focus = middle, Rate = Rate };
    GameManager.FieldInfo? field;
    Character.OtherCharacter? mage;

    public PracticeYard(Area area) : base(area, "ContentsProof", middle.X, middle.Z, Rate) => Scene.Add(new View(this) { Size = area.Size, Pin = Pin.All });

    protected override void Start()
    {
        if (fight == null) return;
        fight.SetFieldInfo(Ground);
        field = fight._GetField(Ground);
        field.IsOver = true; // no blow begins a battle here
        foreach (var place in (Vector3[])[new(3.5f, 0, -2), new(5.8f, 0, .5f), new(6.4f, 0, -3.6f)])
        {
            var target = fight.Figures.Add(new StrawMan { Field = field, isAlive = true, Position = middle + place });
            target.entityStat.DefMaxHp = 1e12;
            target.UpdateStat();
            target.SetMaxHp();
            target.SetLocalScale(.72f);
            target.Active = true;
            field.monsterList.Add(target);
        }

        mage = fight.GetOtherCharacter();
        mage.SetSkin((Mage.Skin)Data.CostumeIndex);
        mage.InitCharacter(new()
        {
            field = field, skillIndex = ActiveSkill.Name.None, summonIndex = Summon.Name.None, petIndex = BossPet.Name.None, labItemIndex = -1,
            stat = new(null, null) { DefMaxHp = 1, DefAts = 1, DefAttackRange = 20, DefAccuracy = 100, DefAtk = GameManager.GetPlayerCharacter()?.entityStat.currentAtk ?? 1 },
        });
        mage.SetPosition(middle + new Vector3(-5, 0, -2), Vector3.UnitX);
        mage.SetCharacter(false);
        field.friendList.Add(mage);
        camera.Settle();
        (fight.Scenery.Beside, Sound.Corner) = (camera, middle);
    }

    protected override void Leave()
    {
        if (fight == null || field == null || mage == null) return;
        if (fight.Scenery.Beside == camera) (fight.Scenery.Beside, Sound.Corner) = (null, null); // else it was laid anew
        if (fight.Destroyed) return;
        Effect.ClearBullet(field);
        foreach (var target in field.monsterList) target.Destroy();
        field.monsterList.Clear();
        field.friendList.Clear();
        mage.Halt();
        mage.Active = false;
    }

    public void Cast(ActiveSkill.Name spell, int level) { if (mage != null) ActiveSkill.GetSkill(spell, level, mage).StartSkill(1, false); }

    /// <summary>Who is there, before the place.</summary>
    sealed class View(PracticeYard yard) : Control
    {
        protected override void Draw(in Brush brush, Vector2 size) =>
            yard.fight?.Scenery.DrawBeside(brush.Batch, new(brush.Place.M31, brush.Place.M32, size.X * brush.Zoom, size.Y * brush.Zoom));
    }
}
