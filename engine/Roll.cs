namespace Engine;

/// <summary>Who takes part, in order of arrival. Coming and going while all are called is fine: who comes waits for the next call.</summary>
sealed class Roll<T> where T : class
{
    readonly List<T?> all = [];
    readonly Dictionary<T, int> places = new(ReferenceEqualityComparer.Instance);
    int gone;

    public void Add(T one) { places[one] = all.Count; all.Add(one); }
    public void Remove(T one) { if (places.Remove(one, out int at)) { all[at] = null; gone++; } }

    public void Each<A>(Action<T, A> act, A with)
    {
        int count = all.Count;
        for (int i = 0; i < count; i++)
        {
            if (all[i] is not { } one || !((Node)(object)one).Awake) continue;
            try { act(one, with); }
            catch (Exception e) when (Faults.Outlived(e)) { }
        }
        if (gone > 32 && gone * 2 > all.Count) Close();
    }

    void Close()
    {
        all.RemoveAll(static one => one == null);
        for (int i = 0; i < all.Count; i++) places[all[i]!] = i;
        gone = 0;
    }
}
