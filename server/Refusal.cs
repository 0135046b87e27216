using Wire;

namespace Server;

/// <summary>Ends a call with a number that the game understands.</summary>
public sealed class Refusal(Trouble trouble) : Exception(trouble.Code.ToString())
{
    public Refusal(Code code) : this(new Trouble(code)) { }
    public Trouble Trouble => trouble;

    public int Status => trouble.Code switch
    {
        Code.NoAccount or Code.UnknownToken or Code.SignedInElsewhere => 401,
        Code.NotAllowed or Code.Blocked => 403,
        Code.NotThere => 404,
        Code.Taken or Code.NotHigher or Code.AnotherSaveIsAhead => 409,
        Code.TooMuch => 429,
        _ => 400,
    };

    /// <summary>What comes from outside is as it should be, or the call makes no sense.</summary>
    public static void Unless(bool sound) { if (!sound) throw new Refusal(Code.Senseless); }
}
