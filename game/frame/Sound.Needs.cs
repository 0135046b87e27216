// The least that the sound asks of services that are still to come. Whoever builds one takes its lines from here.
namespace Single
{
    public partial class SaveMode
    {
        public static bool IsSaveMode { get; set; }
    }
}
