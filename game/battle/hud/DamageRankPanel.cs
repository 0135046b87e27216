/// <summary>One who deals damage. The best of all is gold.</summary>
public sealed class DamageRankPanel : Control
{
    const double DoTime = .5;

    readonly Control face;
    readonly White entityNameText, entityValueText;
    readonly Bar damageGage;

    public DamageRankPanel(Area area)
    {
        Area = area;
        var room = Inside;
        face = Add(new Control { Area = room.CutLeft(room.H, 20) });
        var top = room.CutTop(room.H * .56f, 0);
        entityValueText = Add(new White(top.CutRight(140, 8), "", 32, Side.Right, thick: .14f));
        entityNameText = Add(new White(top, "", 31, thick: .14f));
        damageGage = Add(new Bar(room.CutTop(28), "sky"));
    }

    public string Value => entityValueText.Text;
    public bool IsBest { get; private set; }
    /// <summary>Beside the best.</summary>
    public float Share => damageGage.Share;

    public void SetPanel(CharacterEntity entity, string nameText)
    {
        var (name, info) = Whose(entity, nameText);
        name.On(entityNameText);
        face.Clear();
        face.Add(new ItemUI(face.Inside, info) { Solid = false });
    }

    static (Words, Popup.ItemInfo) Whose(CharacterEntity mage, string name)
    {
        if (name == CharacterEntity.EntityName)
        {
            var face = Popup.GetCostumeUI((Scene.Mage.Skin)Data.CostumeIndex, -1);
            return (Cloud.NickName == "" ? Word.Label.Menu_Mage : Tags.Escape(Cloud.NickName), face);
        }
        if (Enum.TryParse<Summon.Name>(name, out var dragon))
        {
            var own = Data.SummonDictionary[dragon];
            var info = Popup.GetSummonUI(dragon, own.level, -1, own.limitBreak, false);
            info.infoIcon = null; // the frame says it already
            return (Tool.ToEnum<Word.Name>(name), info);
        }
        var element = mage.ActiveSkill?.SkillElement ?? Entity.ElementType.None;
        return (Tool.ToEnum<Word.Info>($"Special_{name}"), Popup.GetFriendUI(name, element, -1, false));
    }

    public void SetValue(float value, double damage, bool isBest)
    {
        Span<char> text = stackalloc char[32];
        entityValueText.Write(text[..Tool.UnitToString(damage, text)]);
        entityValueText.Ink = isBest ? Resource.GetColor(Resource.CustomColor.Yellow) : Theme.White;
        IsBest = isBest;
        damageGage.Colour = isBest ? "gold" : "sky";
        damageGage.ShareTo(value, DoTime);
    }
}
