// The least that the rules ask of services that are still to come. Whoever builds one takes its lines from here.

public partial class Inventory
{
    public static void UpdateData() { }
}
