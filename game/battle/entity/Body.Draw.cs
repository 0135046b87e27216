/// <summary>How it is seen: its figure and its shadow.</summary>
public abstract partial class Body
{
    /// <summary>Where the figure is: in a crowd that is not where the rules have it.</summary>
    Transform ISeen.Trans => rigController.trans;
    public virtual float Nearer => Light > 0 ? Nearness.Friend : 0;
    public virtual float Light => GetColor().A > 0 ? .1f : 0;

    public void Settle() { Trans.Settle(); rigController.trans.Settle(); }

    public virtual void Draw(Battlefield field, Pass pass)
    {
        if (pass == Pass.Shadow && shadow) field.DrawShadow(rigController.Actor, rigController.trans);
        else if (pass == Pass.Body) field.Draw(rigController.Actor, rigController.trans);
    }
}
