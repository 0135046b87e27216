/// <summary>A card to press. The chosen one has a golden frame; the one under the pointer is only a little paler.</summary>
public class CardButton : Engine.Button
{
    static readonly Looks looks = new("card", "card-hover", Off: "card-done"), on = new("card-chosen");

    readonly float pad;

    public CardButton(Area area, bool chosen = false, float pad = 24) => (Area, this.pad, Chosen) = (area, pad, chosen);

    public bool Chosen { set => Looks = value ? on : looks; }
    /// <summary>The room inside, for its children.</summary>
    public Area Room => Inside.In(pad);
}
