namespace Single;

/// <summary>Changed collections are written by data set, each at most once a frame.</summary>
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

    public static void SetAllData()
    {
        for (DataSet set = 0; set < DataSet.NumOf; set++) SetData(set);
        reservationDictionary.Clear();
    }

    static void WriteDue(double seconds)
    {
        if (!Cloud.IsCloud || reservationDictionary.Count == 0) return;
        for (DataSet set = 0; set < DataSet.NumOf; set++)
        {
            if (!reservationDictionary.TryGetValue(set, out float left)) continue;
            reservationDictionary[set] = left - (float)seconds;
            if (left <= 0) WriteReserved(set);
        }
    }

    static void WriteReserved()
    {
        for (DataSet set = 0; set < DataSet.NumOf; set++) WriteReserved(set);
    }

    static void WriteReserved(DataSet set)
    {
        if (reservationDictionary.Remove(set)) SetData(set);
    }
}
