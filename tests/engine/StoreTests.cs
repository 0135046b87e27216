using State = Engine.StoreFile.State;

namespace Tests.Engines;

public sealed class StoreTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("store").FullName;
    readonly ValueStore store = new();
    readonly Action<string> tell = Faults.Tell;
    readonly List<string> told = [];

    string Place => Path.Combine(folder, "values");

    public StoreTests() => Faults.Tell = told.Add;

    public void Dispose()
    {
        store.Close();
        Faults.Tell = tell;
        Directory.Delete(folder, recursive: true);
    }

    void Save(int stage)
    {
        store.Set("Stage", stage);
        store.Save();
        Assert.True(store.Settle());
    }

    [Fact]
    public void Values_come_back_as_they_were_set()
    {
        Assert.Equal(State.Missing, store.Open(Place));
        store.Set("whole", 5);
        store.Set("double", 5.0);
        store.Set("huge", 1e300);
        store.Set("single", .1f);
        store.Set("yes", true);
        store.Set("text", "\"빙고\"\n5.0");
        Assert.Equal("""{"whole":5,"double":5.0,"huge":1E+300,"single":0.10000000149011612,"yes":true,"text":"\"빙고\"\n5.0"}""", store.ToJson());
        store.Save();

        Assert.Equal(State.Sound, store.Open(Place));
        Assert.Equal((5, 5.0, 1e300, .1f, true, "\"빙고\"\n5.0"), (store.Get("whole", 0), store.Get("double", 0.0),
            store.Get("huge", 0.0), store.Get("single", 0f), store.Get("yes", false), store.Get("text", "")));
    }

    /// <summary>Another program may have rewritten 5.0 as 5, or worse.</summary>
    [Fact]
    public void A_value_of_another_kind_is_taken_if_it_fits()
    {
        store.Open(Place);
        store.Set("whole", 5);
        store.Set("huge", 1e300);
        store.Set("text", "five");
        Assert.Equal((5.0, "5", true), (store.Get("whole", 0.0), store.Get("whole", ""), store.Get("whole", false)));
        Assert.Equal((-1, -1), (store.Get("huge", -1), store.Get("text", -1)));
    }

    [Fact]
    public void A_closed_store_holds_nothing()
    {
        store.Set("Stage", 3);
        Assert.Equal(-1, store.Get("Stage", -1));
        store.Open(Place);
        Assert.Equal(-1, store.Get("Stage", -1));
    }

    [Fact]
    public void A_file_that_ends_at_any_byte_gives_way_to_the_older_one()
    {
        store.Open(Place);
        Save(1);
        Save(2);
        byte[] newest = File.ReadAllBytes(Place), older = File.ReadAllBytes(Place + ".old");
        for (int end = 0; end < newest.Length; end++)
        {
            File.WriteAllBytes(Place, newest[..end]);
            File.WriteAllBytes(Place + ".old", older);
            Assert.Equal((State.Older, 1), (store.Open(Place), store.Get("Stage", 0)));
            Assert.Equal(newest[..end], File.ReadAllBytes(Place + ".bad1"));
            // the damaged file doesn't push out the good one
            Save(3);
            Assert.Equal(older, File.ReadAllBytes(Place + ".old"));
            Assert.Equal((State.Sound, 3), (store.Open(Place), store.Get("Stage", 0)));
            foreach (string file in Directory.GetFiles(folder)) File.Delete(file);
        }
    }

    [Fact]
    public void Damage_is_no_absence()
    {
        store.Open(Place);
        Save(1);
        Save(2);
        foreach (string file in Directory.GetFiles(folder)) File.WriteAllText(file, File.ReadAllText(file).Replace("Stage\":", "Stage\":9"));
        Assert.Equal((State.Damaged, 0), (store.Open(Place), store.Get("Stage", 0)));
        Assert.Equal(2, Directory.GetFiles(folder, "*.bad*").Length);
        Assert.Equal(2, told.Count);
    }

    [Fact]
    public void A_save_that_fails_says_so_and_leaves_what_was_there()
    {
        store.Open(Place);
        Save(1);
        Directory.CreateDirectory(Place + ".new");
        store.Set("Stage", 2);
        store.Save();
        Assert.False(store.Settle());
        Assert.Equal((State.Sound, 1), (new ValueStore().Open(Place), 1));
        Directory.Delete(Place + ".new");
        Save(2);
    }

    /// <summary>Another user's file, or a disk that fails for now: it is neither moved nor replaced by what is older.</summary>
    [Fact]
    public void What_can_not_be_read_just_now_stays_as_it_is()
    {
        store.Open(Place);
        Save(1);
        Save(2);
        File.Move(Place, Place + "-away");
        Directory.CreateDirectory(Place);
        Assert.Equal((State.Locked, false), (store.Open(Place), store.IsOpen));
        store.Set("Stage", 3);
        store.Save();
        store.Settle();
        Directory.Delete(Place);
        File.Move(Place + "-away", Place);
        Assert.Equal((State.Sound, 2), (store.Open(Place), store.Get("Stage", 0)));
    }

    /// <summary>It may be another place's, and somebody there can still mend it.</summary>
    [Fact]
    public void What_is_copied_stays_as_it_is_also_where_it_is_damaged()
    {
        store.Open(Place);
        Save(1);
        Save(2);
        File.AppendAllText(Place, "?");
        var copy = new ValueStore();
        copy.OpenEmpty(null);
        Assert.Equal((State.Older, 1), (copy.Copy(Place), copy.Get("Stage", 0)));
        Assert.Equal([Place, Place + ".old"], Directory.GetFiles(folder).Order());
    }

    /// <summary>Whoever starts next reads what lies under the open name, and what waits under the other one only where there is nothing.</summary>
    [Theory]
    [InlineData(true, ""), InlineData(true, ".old")]
    [InlineData(false, ""), InlineData(false, ".old")]
    public void Wherever_a_move_is_broken_off_the_newest_is_read_then_and_after_the_next_try(bool away, string stuck)
    {
        string waits = Place + "-anna", from = away ? Place : waits, to = away ? waits : Place;
        store.Open(from);
        Save(1);
        Save(2);
        store.Close();
        Directory.CreateDirectory(to + stuck);
        Assert.ThrowsAny<SystemException>(() => StoreFile.Move(from, to, newestLast: away));
        Directory.Delete(to + stuck);
        if (store.Open(Place) == State.Missing) store.Open(waits);
        Assert.Equal(2, store.Get("Stage", 0));
        store.Close();
        StoreFile.Move(from, to, newestLast: away);
        Assert.Equal((State.Sound, 2), (store.Open(to), store.Get("Stage", 0)));
        Assert.True(File.Exists(to + ".old"));
    }

    [Fact]
    public void Only_the_user_can_read_his_secrets()
    {
        if (OperatingSystem.IsWindows()) return;
        using var player = new OwnPlayer();
        Storage.Secrets.Set("Token", "abc");
        Assert.True(Storage.Secrets.Settle());
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Storage.PathOf("secrets")));
    }

    /// <summary>Who plays, and with which key: the power may go between the two.</summary>
    [Fact]
    public void Changes_that_belong_together_are_written_together()
    {
        var secrets = new ValueStore(prompt: true);
        secrets.Open(Place);
        secrets.Set("Player", "anna");
        secrets.Settle();
        secrets.AtOnce(() =>
        {
            secrets.Set("Player", "bert");
            secrets.AtOnce(() => secrets.Set("Key", "his"));
            secrets.Settle();
            Assert.Equal(("anna", ""), Written());
        });
        secrets.Close();
        Assert.Equal(("bert", "his"), Written());

        (string, string) Written()
        {
            store.Open(Place);
            return (store.Get("Player", ""), store.Get("Key", ""));
        }
    }

    [Fact]
    public void A_second_program_can_not_play_with_the_same_files()
    {
        using var player = new OwnPlayer();
        using (new FileStream(Storage.PathOf("lock"), FileMode.Create, FileAccess.Write, FileShare.None)) Assert.False(Storage.Claim());
        Assert.True(Storage.Claim());
    }

    /// <summary>He closes the game and opens it again at once.</summary>
    [Fact]
    public async Task A_second_program_waits_for_the_first_to_end_and_reads_what_that_has_written()
    {
        using var player = new OwnPlayer();
        var first = new FileStream(Storage.PathOf("lock"), FileMode.Create, FileAccess.Write, FileShare.None);
        var end = Task.Run(() =>
        {
            Thread.Sleep(200);
            var secrets = new ValueStore(prompt: true);
            secrets.Open(Storage.PathOf("secrets"));
            secrets.Set("Player", "first");
            secrets.Close();
            first.Dispose();
        });
        Assert.True(Storage.Claim(patience: 30));
        await end;
        Assert.Equal("first", Storage.Secrets.Get("Player", ""));
    }
}
