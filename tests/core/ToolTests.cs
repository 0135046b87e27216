/*
 * Checks the helpers in Tool: numbers, times and enum names as text, weighted and distinct random
 * draws, delayed actions and scroll positions. xUnit builds a new instance for each case, so the
 * constructor sets en-US before the test body and Dispose puts the former culture back. Random
 * tests seed Dice before they draw. Tests that need time step a World by hand, so nothing happens
 * until Advance is called.
 */
using System.Globalization;

namespace Tests.Core;

public sealed class ToolTests : IDisposable
{
    /// <summary>
    /// A field initializer runs before the constructor body, so this still holds the culture from
    /// before the change.
    /// </summary>
    readonly CultureInfo before = CultureInfo.CurrentCulture;

    public ToolTests() => CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
    public void Dispose() => CultureInfo.CurrentCulture = before;

    [Theory]
    [InlineData(0, "0", "0")]
    [InlineData(-0.4, "0", "0")]
    [InlineData(999.4, "999", "999")]
    [InlineData(999.5, "1A", "1A")]
    [InlineData(1234567, "1.235B", "1.235B")]
    [InlineData(12345678, "12.35B", "12.346B")]
    [InlineData(1e78, "1Z", "1Z")]
    [InlineData(2.5e81, "2.5AA", "2.5AA")]
    [InlineData(1e159, "1AAA", "1AAA")]
    [InlineData(-1234, "-1,234", "-1,234")]
    public void Big_numbers_are_short(double number, string brief, string full)
    {
        // A is 1000, B is 1000^2 and Z is 1000^26; then the label gains a letter every 26 powers,
        // so 1000^27 is AA and 1000^53 is AAA. Rounding comes before the choice of unit: 999.5
        // becomes 1000 and so 1A. For 12345678 the brief form keeps four digits, the full one
        // three decimals.
        Assert.Equal((brief, full), (Tool.UnitToString(number, false), Tool.UnitToString(number, true)));
        Span<char> text = stackalloc char[16];
        // This overload fills the caller's buffer and returns the length it wrote, so only that
        // slice is compared.
        Assert.Equal(brief, text[..Tool.UnitToString(number, text)]);
    }

    /// <summary>
    /// A long takes another overload: 999999 is still written out, 1500000 is 1.5b, and the largest
    /// long, about 9.223 * 1000^6, ends at f.
    /// </summary>
    [Theory]
    [InlineData(999999, "999,999")]
    [InlineData(1500000, "1.5b")]
    [InlineData(1000000000, "1c")]
    [InlineData(long.MaxValue, "9.223f")]
    [InlineData(0, "0")]
    public void Counts_get_a_small_letter(long number, string text) => Assert.Equal(text, Tool.UnitToString(number));

    [Fact]
    public void Numbers_follow_the_players_culture_and_data_does_not()
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        Assert.Equal(("1.234", "1.234,5", "1.234,50"), (Tool.NumberToString(1234), Tool.NumberToString(1234.5f, -1), Tool.NumberToString(1234.5f, 2)));
        // Data is read with a point as decimal sign; under de-DE rules the point would group
        // digits and 1.5 would become 15.
        Assert.Equal((1.5f, 2.5), (Tool.FloatParse("1.5"), Tool.DoubleParse("2.5")));
        // Halves go to the even neighbour, so 2.5 goes down and 3.5 goes up.
        Assert.Equal(("2", "4"), (Tool.NumberToString(2.5), Tool.NumberToString(3.5)));
        Assert.Equal("26:05:03", Tool.ToStringTime(new(26, 5, 3)));
    }

    [Theory]
    [InlineData("1")]
    [InlineData("monday")]
    [InlineData(" Monday")]
    [InlineData("Monday,Friday")]
    [InlineData("")]
    public void Only_exact_names_are_members(string text)
    {
        // Enum.Parse would take a number, outer spaces or a comma list; these helpers refuse them,
        // and wrong case too.
        Assert.Throws<ArgumentException>(() => Tool.ToEnum<DayOfWeek>(text));
        Assert.False(Tool.TryToEnum<DayOfWeek>(text, out var day));
        // The default is Sunday, a real member, so a caller must look at the returned bool and not
        // at the value.
        Assert.Equal(default, day);
        Assert.Equal(DayOfWeek.Monday, Tool.ToEnum<DayOfWeek>("Monday"));
    }

    [Fact]
    public void Weights_decide_how_often()
    {
        Dice.Seed(1);
        double[] weights = [0, 10, 0, 30, 0.000009];
        var byKey = weights.Select((weight, i) => (weight, i)).ToDictionary(w => w.i, w => (float)w.weight / 1000);
        var counts = new int[3, 5];
        for (int i = 0; i < 10000; i++)
        {
            counts[0, Tool.GetRandomArrayIndex(weights)]++;
            counts[1, Tool.GetRandomListIndex([.. weights])]++;
            counts[2, Tool.GetRandomDictionaryIndex(byKey)]++;
        }
        for (int i = 0; i < 3; i++)
        {
            Assert.Equal((0, 0, 0), (counts[i, 0], counts[i, 2], counts[i, 4]));
            // Weight 10 out of about 40 is a quarter, or 2500 of 10000 draws, give or take 300.
            Assert.InRange(counts[i, 1], 2200, 2800);
        }
        Assert.Throws<ArgumentException>(() => Tool.GetRandomArrayIndex([0, 0]));
        // A weight in a dictionary counts from about half a millionth: 0.0000004 is as good as
        // none and leaves nothing to draw, 0.0000006 is enough.
        Assert.Throws<ArgumentException>(() => Tool.GetRandomDictionaryIndex(new Dictionary<int, float> { [1] = 0.0000004f }));
        Assert.Equal(1, Tool.GetRandomDictionaryIndex(new Dictionary<int, float> { [1] = 0.0000006f }));
    }

    [Theory]
    [InlineData(-5, 0, 0)]
    [InlineData(0, 0, 0)]
    [InlineData(25, 2300, 2700)]
    [InlineData(100, 10000, 10000)]
    public void A_percent_is_one_in_a_hundred(float percent, int least, int most)
    {
        Dice.Seed(2);
        Assert.InRange(Enumerable.Range(0, 10000).Count(_ => Tool.IsSuccessAction(percent)), least, most);
    }

    [Fact]
    public void Different_elements_are_drawn_or_it_says_that_there_are_too_few()
    {
        Dice.Seed(3);
        List<int> list = [1, 2, 3, 4, 5];
        for (int count = 0; count < 5; count++)
            Assert.Equal(count, Tool.GetRandomListRange(list, count).Distinct().Count());
        // Asking for all elements returns the list itself, not a copy, so changing the result
        // changes the source.
        Assert.Same(list, Tool.GetRandomListRange(list, 5));
        Assert.Throws<ArgumentException>(() => Tool.GetRandomListRange(list, 6));
        // Values must differ, not just positions: three sevens hold one distinct value, so two
        // can't be drawn.
        Assert.Throws<ArgumentException>(() => Tool.GetRandomArrayRange([7, 7, 7], 2));
        Assert.Throws<NullReferenceException>(() => Tool.GetRandomElement(new List<int>()));

        Tool.Shuffle(list);
        Assert.NotEqual([1, 2, 3, 4, 5], list);
        Assert.Equal([1, 2, 3, 4, 5], list.Order());
    }

    [Fact]
    public void A_delayed_action_comes_later_and_can_be_stopped()
    {
        var world = new World();
        Tool._instance = world.Root;
        var seen = new List<string>();
        Tool.DelayAction(0, () => seen.Add("soon"));
        Tool.DelayAction(1, () => seen.Add("later"));
        var never = Tool.DelayAction(1, () => seen.Add("never"));
        // Even a delay of 0 waits for the next step of the world and does not run inside the call.
        Assert.Empty(seen);
        world.Advance(0.02);
        Assert.Equal(["soon"], seen);
        Tool.StopDelayAction(never);
        Tool.StopDelayAction(null);
        world.Advance(1);
        Assert.Equal(["soon", "later"], seen);
        // The instance is static and would outlive this test; without one, DelayAction returns
        // null.
        Tool._instance = null;
        Assert.Null(Tool.DelayAction(0, null));
    }

    [Theory]
    [InlineData(10, 0, 0.5f, 1000, 0)]
    [InlineData(10, 5, 0.5f, 1000, 0.5f)]
    [InlineData(10, 9, 0, 1000, 1)]
    [InlineData(2, 1, 0, 150, 0)]
    public void An_item_of_a_scroll_view_comes_to_its_place(int items, float index, float pos, float content, float position)
    {
        var view = new Scroll { Size = new(300, 200), Length = content };
        // The rows fit (index * content / items - pos * 200) / (content - 200), held between 0 and
        // 1. For item 5 that is (500 - 100) / 800 = 0.5; for item 9 it is 900 / 800, cut to 1.
        // Content shorter than the view gives 0.
        Assert.Equal(position, Tool.GetViewNormalized(view, items, index, pos, isWidth: false), 5);
    }

    [Fact]
    public void Ornaments_turn_and_bob_by_themselves()
    {
        var world = new World();
        var star = world.Root.Add(new Control { Children = [new Util.ObjectRotator { direction = -1 }, new Util.ObjectWave { power = 8 }] });
        for (int i = 0; i < 25; i++) world.Advance(0.01);
        // Both children act on their parent. After 0.25 the turn is -25, and the wave, which
        // repeats once per unit of time, is at its top; at 0.75 it is at its bottom.
        Assert.Equal((-25, 8), (MathF.Round(star.Turn), MathF.Round(star.Shift.Y)));
        for (int i = 0; i < 50; i++) world.Advance(0.01);
        Assert.Equal((-75, -8), (MathF.Round(star.Turn), MathF.Round(star.Shift.Y)));
    }
}
