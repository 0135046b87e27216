using Product = Scene.Shop.ProductItem;

/// <summary>
/// Practice instead of money: it asks, charges nothing, and then behaves like a real store. A purchase stays open in its file until the
/// game has booked it, and is reported again after each start.
/// </summary>
public static class Desk
{
    public enum Answer { Bought, Pending, Cancelled, Failed }

    /// <summary>Somebody plays with practice money, in a folder of his own.</summary>
    public static bool Practice { get; set; }
    /// <summary>The keys by which testers give themselves things: never into a real adventure.</summary>
    public static bool HasTestKeys => Practice && Cloud.IsAdmin;
    /// <summary>What the next purchases come to, and after how long.</summary>
    public static Answer Next { get; set; }
    public static float Delay { get; set; } = .8f;

    static readonly ValueStore open = new(prompt: true);
    static string opened = "";

    static ValueStore Open
    {
        get
        {
            if (opened != Storage.Folder) open.Open(Storage.PathOf("desk"));
            opened = Storage.Folder;
            return open;
        }
    }

    /// <summary>Bought, and not booked yet.</summary>
    public static IEnumerable<(int Id, Product Product)> Reports => Entries.Where(one => one.Paid).Select(one => (one.Id, one.Product));
    /// <summary>Paid or not: nobody should buy it twice meanwhile.</summary>
    public static IEnumerable<Product> Waiting => Entries.Select(one => one.Product);

    /// <summary>Each as "number product", with a star while the payment is pending.</summary>
    static IEnumerable<(int Id, Product Product, bool Paid)> Entries => Open.Get("Open", "").Split(';', StringSplitOptions.RemoveEmptyEntries)
        .Select(text => text.Split(' ')).Where(parts => parts.Length == 2)
        .Select(parts => (int.TryParse(parts[0], out int id) ? id : 0, Tool.TryToEnum<Product>(parts[1].TrimEnd('*'), out var product) ? product : Product.None, !parts[1].EndsWith('*')));

    static void Keep(IEnumerable<(int Id, Product Product, bool Paid)> all) =>
        Open.Set("Open", string.Join(';', all.Select(one => $"{one.Id} {one.Product}{(one.Paid ? "" : "*")}")));

    public static void Buy(Product product, Action<Answer, int> told) => Tool.DelayAction(Delay, () =>
    {
        int id = Random.Shared.Next(1, int.MaxValue);
        if (Next is Answer.Bought or Answer.Pending) Keep([.. Entries, (id, product, Next == Answer.Bought)]);
        told(Next, id);
    });

    /// <summary>A pending payment has come in after all, or never will.</summary>
    public static void Settle(bool paid) => Keep(paid ? [.. Entries.Select(one => one with { Paid = true })] : [.. Entries.Where(one => one.Paid)]);

    /// <summary>The game has booked it: it isn't reported again.</summary>
    public static void Confirm(int id) => Keep([.. Entries.Where(one => one.Id != id)]);

    public static void Forget()
    {
        open.Close();
        (opened, Next, Delay) = ("", Answer.Bought, .8f);
    }
}
