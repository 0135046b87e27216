namespace Single;

/// <summary>
/// How collections come into the store, by data set. Each save writes all of them: nobody has to remember what he changed. Who can't wait
/// for the next one asks for a set by itself.
/// </summary>
public partial class Data
{
    /// <summary>Data sets that wait to be written, and for how many seconds still.</summary>
    public static readonly Dictionary<DataSet, float> reservationDictionary = [];

    /// <summary>Asks for a set to be written after so many seconds. An earlier wish stands.</summary>
    public static void SetReservationData(DataSet data, float time)
    {
        if (!reservationDictionary.TryGetValue(data, out float left) || time < left) reservationDictionary[data] = time;
    }

    /// <summary>Writes a set into the store at once. The file follows with the next save.</summary>
    public static void SetData(DataSet data)
    {
        foreach (var set in sets) if (set.Name == data) set.Write();
    }

    /// <summary>A set that can't be written keeps its last text, and the others go on.</summary>
    public static void SetAllData()
    {
        foreach (var set in sets)
            try { set.Write(); }
            catch (Exception e) when (Faults.Outlived(e)) { }
        reservationDictionary.Clear();
    }

    static void WriteDue(double seconds)
    {
        if (!Cloud.IsCloud || reservationDictionary.Count == 0) return;
        for (DataSet set = 0; set < DataSet.NumOf; set++)
        {
            if (!reservationDictionary.TryGetValue(set, out float left)) continue;
            reservationDictionary[set] = left - (float)seconds;
            if (left <= 0 && reservationDictionary.Remove(set)) SetData(set);
        }
    }
}
