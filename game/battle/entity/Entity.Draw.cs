/// <summary>How it is seen: its shadow, its figure, and what hangs over its head.</summary>
public abstract partial class Entity
{
    public virtual float Nearer => 0;
    public virtual void Settle() { Trans.Settle(); rigController.trans.Settle(); }

    public virtual void Draw(Battlefield field, Pass pass)
    {
        if (pass == Pass.Shadow && shadow) field.DrawShadow(rigController.Actor, rigController.trans);
        else if (pass == Pass.Body) field.Draw(rigController.Actor, rigController.trans);
    }
}
