/*
 * Checks how text is measured, laid out and drawn, and how font files and single glyphs are read.
 * Layout tests go through the Set helper or Typeset.Measure and compare widths, line counts, sizes
 * and the order of signs. Drawing tests count the corners a Batch gains, four for a letter. Font
 * tests write whole or altered bytes to a temporary path and open a Face on it. Lettering.Language
 * and Faults.Tell are shared by the whole process, so a test that sets one puts the old value
 * back.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.Numerics;

namespace Tests.Engines;

public class TextTests
{
    /// <summary>
    /// The em given here is only the size asked for. The layout may shrink the text, and the size
    /// it settled on is read back from Em.
    /// </summary>
    static Typeset Set(string text, float wide, float tall = 0, Wrap wrap = Wrap.None, Side side = Side.Left, float em = 40)
    {
        var set = new Typeset();
        set.Set(text, new(em, new(wide, tall), Wrap: wrap, Side: side));
        return set;
    }

    /// <summary>
    /// Both strings go through the same parser, so a case holds when their widths agree. A doubled
    /// &lt; stands for one that is shown: "&lt;#12345&gt;" has five digits, is no colour, and must
    /// be as wide as "&lt;&lt;#12345&gt;". Marks may also close crosswise or without having been
    /// opened.
    /// </summary>
    [Theory]
    [InlineData("<#ff0000>Lumi</color>", "Lumi")]
    [InlineData("<#FF0000><size=80>Lu</size></color><size=20>mi</size>", "<size=80>Lu</size><size=20>mi")]
    [InlineData("<size=80><#FF0000>Lu</size>mi</color>", "<size=80>Lu</size>mi")]
    [InlineData("</color></size>Lumi", "Lumi")]
    [InlineData("I <3 you", "I <<3 you")]
    [InlineData("<#12345>", "<<#12345>")]
    [InlineData("<size=big>", "<<size=big>")]
    [InlineData("a < b", "a << b")]
    public void Marks_take_no_room_and_what_is_no_mark_is_text(string text, string same) =>
        Assert.Equal(Typeset.Measure(same, 40), Typeset.Measure(text, 40), .01f);

    /// <summary>What is drawn from left to right.</summary>
    [Theory]
    [InlineData("سلام", "\uFEE1\uFEFC\uFEB3")]
    [InlineData("Hi سلام!", "Hi \uFEE1\uFEFC\uFEB3!")]
    [InlineData("عدد 15 Fox!", "!15 Fox \uFEA9\uFEAA\uFECB")]
    [InlineData("بَبـب", "\uFE90ـ\uFE92\uFE91")]
    [InlineData("پدر", "\uFEAD\uFEAA\uFB58")]
    public void Arabic_letters_join_and_run_to_the_left(string text, string seen) => Assert.Equal(seen, Set(text, 0).Seen);

    /// <summary>
    /// The whole file has to pass first, or the refusals after it would prove nothing. Then come a
    /// file cut to 20,000 bytes, an empty one, and one of full length in which a single bit is
    /// flipped.
    /// </summary>
    [Fact]
    public void A_damaged_font_is_never_read()
    {
        byte[] sound = File.ReadAllBytes(Directory.GetFiles(Assets.Fonts, "Baloo2_800ExtraBold.ttf", SearchOption.AllDirectories)[0]);
        string place = Path.GetTempFileName();
        bool Good(byte[] file) { File.WriteAllBytes(place, file); return new Face(place).Good; }

        Assert.True(Good(sound));
        Assert.False(Good(sound[..20_000]));
        Assert.False(Good([]));
        sound[200_000] ^= 1;
        Assert.False(Good(sound));
        File.Delete(place);
    }

    /// <summary>Systems keep the signs of several countries in one file.</summary>
    [Fact]
    public void A_collection_of_faces_is_read_and_a_damaged_one_is_not()
    {
        byte[] font = File.ReadAllBytes(Directory.GetFiles(Assets.Fonts, "Baloo2_800ExtraBold.ttf", SearchOption.AllDirectories)[0]);
        const int head = 16;
        // The header of a collection is 16 bytes: the tag, a version, the count of faces (1) and
        // the place where the only face starts, which is 16 itself.
        byte[] all = [.. "ttcf"u8, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, head, .. font];
        // places of tables count from the start of the file
        for (int entry = head + 12, tables = font[5]; tables > 0; tables--, entry += 16)
        {
            var at = all.AsSpan(entry + 8, 4);
            BinaryPrimitives.WriteUInt32BigEndian(at, BinaryPrimitives.ReadUInt32BigEndian(at) + head);
        }
        string place = Path.GetTempFileName();
        File.WriteAllBytes(place, all);
        Assert.True(new Face(place, country: "JP").Glyph('a') > 0);
        all[200_000] ^= 1;
        File.WriteAllBytes(place, all);
        Assert.False(new Face(place).Good);
        File.Delete(place);
    }

    /// <summary>
    /// Damage to the shapes must leave the face usable: it still counts as good, reading its glyphs
    /// throws nothing, and the trouble is reported through Faults.Tell.
    /// </summary>
    [Fact]
    public void A_letter_whose_shape_is_damaged_costs_only_itself()
    {
        byte[] font = File.ReadAllBytes(Directory.GetFiles(Assets.Fonts, "NotoSansKR_700Bold.ttf", SearchOption.AllDirectories)[0]);
        // The fixed seed spoils the same bytes on every run.
        var chance = new Random(1);
        // the shapes fill most of the file, and are too large a table to be looked at before
        for (int i = 0; i < font.Length / 50; i++) font[font.Length / 2 + chance.Next(font.Length / 4)] = (byte)chance.Next(256);
        string place = Path.GetTempFileName();
        File.WriteAllBytes(place, font);
        var told = new List<string>();
        var tell = Faults.Tell;
        // Reports are gathered in a list while the test runs. The handler is static, so without
        // the finally below later tests would report into this list.
        Faults.Tell = told.Add;
        try
        {
            var face = new Face(place);
            Assert.True(face.Good);
            // Steps of 200 through the Korean syllables try 56 of them, enough to meet damaged
            // shapes without reading all 11,172.
            for (int code = '가'; code < '힣'; code += 200) Glyphs.Get(new(face, face.Glyph(code), 10, 0, 0), now: true);
            Assert.NotEmpty(told);
        }
        finally
        {
            Faults.Tell = tell;
            File.Delete(place);
        }
    }

    /// <summary>
    /// The text is drawn once, with no second frame to catch up in, and all six signs must be
    /// there: 6 * 4 = 24 corners.
    /// </summary>
    [Fact]
    public void A_number_is_seen_in_the_frame_that_brings_it()
    {
        Glyphs.Clear(); // other tests may just have filled the sheet
        var batch = new Batch();
        batch.Start(new(800, 600));
        var brush = new Brush(batch, Matrix3x2.CreateScale(.9371f), 1);
        // The batch may hold corners of its own after Start, so only the growth is counted.
        int ground = batch.Corners;
        Set("1.874A", 0, em: 31).Draw(brush, Ink.White, Ink.White, default, 0);
        Assert.Equal(6 * 4, batch.Corners - ground);
    }

    /// <summary>More letters than a frame has time for.</summary>
    [Fact]
    public void A_text_is_seen_whole_or_not_at_all()
    {
        const int words = 15, length = 40;
        // Text i starts 40 syllables after the one before it, so no two texts share a letter and
        // 600 different glyphs are needed.
        var texts = Enumerable.Range(0, words).Select(i => Set(new([.. Enumerable.Range(i * length, length).Select(n => (char)('가' + n))]), 0, em: 41)).ToArray();
        var batch = new Batch();
        int[] seen = new int[words];
        // Each round is one frame. It goes on until all 15 * 40 * 4 = 2400 corners are drawn in
        // the same frame, or ten seconds have passed. The counts are overwritten each time, so the
        // sum speaks of the latest frame only.
        for (long end = Environment.TickCount64 + 10_000; seen.Sum() < words * length * 4 && Environment.TickCount64 < end; Thread.Sleep(1))
        {
            Glyphs.Turn();
            batch.Start(new(800, 600));
            for (int i = 0; i < words; i++)
            {
                int before = batch.Corners;
                texts[i].Draw(new Brush(batch, Matrix3x2.Identity, 1), Ink.White, Ink.White, default, 0);
                seen[i] = batch.Corners - before;
            }
            // A text may be missing from a frame while its glyphs are not ready, but it must add
            // either nothing or all 160 corners.
            Assert.All(seen, corners => Assert.True(corners is 0 or length * 4, $"{corners / 4} of {length} letters"));
        }
        Assert.Equal(words * length * 4, seen.Sum());
    }

    /// <summary>
    /// The number has a minus, thousands and a fraction, so each country's own signs for these turn
    /// up in the result.
    /// </summary>
    [Fact]
    public void Every_country_s_numbers_can_be_written()
    {
        var numbers = CultureInfo.GetCultures(CultureTypes.SpecificCultures).Select(country => (-1234567.8).ToString("#,##0.#", country));
        // Format characters need no glyph, as they only steer direction. Some countries put them
        // beside the minus, and the last check makes sure that they take no width.
        Assert.DoesNotContain(numbers.SelectMany(number => number).Distinct(),
            sign => char.GetUnicodeCategory(sign) != UnicodeCategory.Format && Lettering.Find(sign, loud: true).Glyph == 0);
        Assert.Equal(Typeset.Measure("-12", 40), Typeset.Measure("\u061C-12\u200E", 40));
    }

    /// <summary>
    /// A name set as Plain shows its marks as they are typed. Once escaped and read as marked text,
    /// it must come out equally wide.
    /// </summary>
    [Theory]
    [InlineData("<#ff0000>Boo")]
    [InlineData("<<size=300>Boo</size>")]
    [InlineData("<")]
    [InlineData("<icon=Item/Dia>")]
    [InlineData("<br>")]
    public void Words_of_players_hold_no_marks(string name)
    {
        var plain = new Typeset();
        plain.Set(name, new(40, default, Plain: true));
        Assert.Equal(plain.Width, Typeset.Measure(Tags.Escape(name), 40), .01f);
    }

    /// <summary>
    /// Room is a share of the width the text has at size 40, and least is the smallest share of
    /// that size allowed. "Upgrade" with half its width shrinks to .7, size 28, and then reports
    /// that it overflows instead of getting smaller.
    /// </summary>
    [Theory]
    [InlineData("Upgrade", 1, Wrap.None, 1, 1, false)]
    [InlineData("Upgrade", .8f, Wrap.None, 1, .8f, false)]
    [InlineData("Upgrade", .5f, Wrap.None, 1, .7f, true)]
    [InlineData("Verbessern", .85f, Wrap.Halves, 1, .85f, false)]
    [InlineData("Alle Belohnungen abholen", .6f, Wrap.Halves, 2, .86f, false)]
    [InlineData("すべての報酬を受け取る", .6f, Wrap.Halves, 2, .86f, false)]
    [InlineData("Blockbrecher-Chance", .7f, Wrap.Halves, 2, .86f, false)]
    [InlineData("Alle Belohnungen abholen", .55f, Wrap.Text, 3, 1, false)]
    [InlineData("すべての報酬を、受け取る。", .65f, Wrap.Text, 2, 1, false)]
    public void What_is_too_long_shrinks_or_breaks_but_stays_readable(string text, float room, Wrap wrap, int lines, float least, bool overflows)
    {
        float whole = Typeset.Measure(text, 40);
        var set = Set(text, whole * room, 200, wrap);
        Assert.Equal((lines, overflows), (set.Lines, set.Overflows));
        Assert.InRange(set.Em / 40, least - .01f, 1);
        if (!overflows) Assert.InRange(set.Width, 0, whole * room + .01f);
    }

    /// <summary>
    /// The first layout gives the height at full size. Four fifths of it can be met by shrinking,
    /// with 28 as the lowest size accepted; three tenths cannot. The 200 letters without a space
    /// show that a word wider than the room is broken as well.
    /// </summary>
    [Fact]
    public void Running_text_shrinks_until_it_fits_and_says_when_it_never_will()
    {
        string text = string.Join(' ', Enumerable.Repeat("dragons like honey", 12));
        var large = Set(text, 800, 0, Wrap.Text);
        var small = Set(text, 800, large.Height * .8f, Wrap.Text);
        Assert.InRange(small.Em, 28, 39);
        Assert.False(small.Overflows);
        Assert.True(Set(text, 800, large.Height * .3f, Wrap.Text).Overflows);
        Assert.True(Set(new string('w', 200), 800, 0, Wrap.Text).Width <= 800);
    }

    [Fact]
    public void Centred_text_leaves_no_single_word_in_its_last_line()
    {
        string text = "You get the rewards right away and more";
        // The room holds everything but the last word, so plain filling would leave "more" alone
        // below. When centred, the widest line must stay under three quarters of the room, which
        // takes more words down.
        float room = Typeset.Measure("You get the rewards right away and", 40) + 1;
        Assert.Equal(2, Set(text, room, 0, Wrap.Text).Lines);
        Assert.InRange(Set(text, room, 0, Wrap.Text, Side.Centre).Width, room * .4f, room * .75f);
    }

    /// <summary>Rooms in which plain filling would tear 完全, 账号, ダメージ and 5秒, or leave a stub.</summary>
    [Theory]
    [InlineData("Japanese", 16, "進行状況と購入した商品はすべて|完全に削除され、元に戻せません。")]
    [InlineData("Japanese", 11, "大きく育てた火の玉で|ダメージを与えます。")]
    [InlineData("Japanese", 10, "スキルを使うと敵が|5秒間動けません。")]
    [InlineData("Chinese_Simplified", 20, "游客的冒险只存在这台设备上，|请到设置绑定账号。")]
    [InlineData("Korean", 9, "모든 진행이|사라집니다.")]
    public void Lines_end_where_a_reader_would_pause(string language, float signs, string expected)
    {
        string before = Lettering.Language;
        Lettering.Language = language;
        // The bar marks the expected break and is no part of the text. In Korean it becomes a
        // space, which belongs to the first line, so the second starts one further on: the bar in
        // the last case is at 6 and Start(1) is 7.
        var set = Set(expected.Replace("|", language == "Korean" ? " " : ""), signs * 40 * .9f, 0, Wrap.Text);
        Lettering.Language = before;
        Assert.Equal((2, expected.IndexOf('|') + (language == "Korean" ? 1 : 0)), (set.Lines, set.Start(1)));
    }

    /// <summary>Names of players and chat come in any of them.</summary>
    [Fact]
    public void Every_language_finds_the_letters_of_all()
    {
        string before = Lettering.Language;
        var languages = Members.Of<Single.Word.Language>().Select(language => $"{language}").ToArray();
        var words = Util.Static.CsvReader.Read("WordSentence").SelectMany(row => languages.Select(language => row[language]));
        // Distinct signs of all languages are tried in each language and in both letterings. Those
        // without a glyph are strung together, so a failure names them.
        var signs = string.Concat(words).Distinct().Where(sign => sign > ' ').ToArray();
        foreach (string language in languages)
        {
            Lettering.Language = language;
            foreach (bool loud in new[] { false, true })
                Assert.Equal("", string.Concat(signs.Where(sign => Lettering.Find(sign, loud).Glyph == 0)));
        }
        Lettering.Language = before;
    }
}
