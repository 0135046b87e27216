using Grade = Single.Item.Grade;

namespace Scene;

public partial class Equipment
{
    /// <summary>Of a piece of equipment or a charm. There are two pieces of grade U.</summary>
    public static Grade GetGrade(int index) => index switch
    {
        >= 0 and <= (int)Grade.U => (Grade)index,
        (int)Grade.U + 1 => Grade.U,
        _ => Grade.W,
    };

    public static int GetCount(Equip equip, int index) => Single.Data.equipDictionary[equip].countList[index];
}
