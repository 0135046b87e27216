// The least that the clock asks of services that are still to come. Whoever builds one takes its lines from here.
namespace Single.Manager
{
    public partial class PostManager
    {
        public static void CheckPostBox() { }
    }
}
