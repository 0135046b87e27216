using Menu = Scene.RandomShop.Menu;
using Ui = Single.Sound.UI;

namespace Scene;

/// <summary>
/// What was drawn: a box opens, dragons that are new step out, and all things turn over, the rare ones after a breath. One press opens,
/// the next one skips; whatever its clip does, it goes on by itself.
/// </summary>
sealed partial class DrawShow : Control
{
    /// <summary>An egg hatches by itself after the first; nobody waits longer than the second for a box.</summary>
    const double Hatches = 1, Longest = 4;
    /// <summary>So long all of it lies there before it can be closed: who pressed to see it sooner hasn't seen it yet.</summary>
    const double Glance = .6;

    enum Step { Waits, Opens, Reveals, Lies, Done }

    static readonly Dictionary<(string Clip, string Event), Action> sounds = new()
    {
        [("Idle1", "Sound")] = () => Sound.PlayUI(Ui.UI_RandomSound2),
        [("Idle3", "Sound")] = () => Sound.PlayUI(Ui.UI_SlotSound2),
        [("normal", "Sound")] = () => Sound.PlayUI(Ui.UI_SpiritRandomSound2),
        [("normal", "Sound1")] = () => Sound.PlayUI(Ui.UI_SpiritRandomSound3),
        [("rare", "Sound")] = () => Sound.PlayUI(Ui.UI_SpiritRandomSound2),
        [("rare", "Sound1")] = () => Sound.PlayUI(Ui.UI_SpiritRandomSound4),
        [("rare", "Sound2")] = () => Sound.PlayUI(Ui.UI_SpiritRandomSound5),
        [("rare", "Sound3")] = () => Sound.PlayUI(Ui.UI_SpiritRandomSound3),
        [("Open", "Sound")] = () => Sound.PlaySfxUI(Sfx.Cast_Light),
        [("Open", "Sound1")] = () => Sound.PlaySfxUI(Sfx.Cast_Light2),
        [("Open", "Sound2")] = () => Sound.PlaySfxUI(Sfx.Boom_Wind5),
        [("Open1", "Sound")] = () => Sound.PlaySfxUI(Sfx.Cast_Light),
        [("Open1", "Sound1")] = () => Sound.PlaySfxUI(Sfx.Cast_Light2),
        [("Open1", "Sound2")] = () => Sound.PlaySfxUI(Sfx.Boom_Wind6),
    };

    readonly Menu kind;
    readonly List<Prize> prizes;
    readonly bool special;
    Step step;
    Routine? going;

    public required Action Close { get; init; }
    /// <summary>From now on it may be closed.</summary>
    public Action? Finished { get; init; }
    /// <summary>The same purchase once more.</summary>
    public (Item.Name Item, double Price, Action Buy)? Again { get; init; }

    protected override void Start()
    {
        World!.Keys.Focus = stage;
        Sound.PlayUI(kind == Menu.Summon ? Ui.UI_SpiritRandomSound : Ui.UI_RandomSound);
        if (special && kind != Menu.Summon) Sound.PlayUI(Ui.UI_RandomSound3);
        if (kind != Menu.Summon) { Open(); return; }
        box.SetLoopAnimation(special ? "Idle3" : "Idle2", 1);
        going = After(Hatches, Open);
    }

    void Press()
    {
        if (step == Step.Waits) Open();
        else if (step == Step.Opens) Reveal();
        else if (step == Step.Reveals) Finish();
        else if (step == Step.Done) Close();
    }

    void Open()
    {
        if (step != Step.Waits) return;
        step = Step.Opens;
        going?.Stop();
        string clip = kind switch
        {
            Menu.Equip => special ? "Idle3" : "Idle1",
            Menu.Summon => special ? "rare" : "normal",
            _ => special ? "Open1" : "Open",
        };
        going = After(Longest, Reveal);
        box.SetAnimation(clip, 1, told => { if (told == "Open") Reveal(); else sounds.GetValueOrDefault((clip, told))?.Invoke(); }, Reveal);
    }

    /// <summary>The clip says when, or its end, or a press, or the clock: whoever comes first.</summary>
    void Reveal()
    {
        if (step != Step.Opens) return;
        step = Step.Reveals;
        going?.Stop();
        box.FadeTo(0, .15);
        title.FadeTo(1, .15);
        middle.Add(new Newcomers(prizes.Where(prize => prize.IsNew).Select(prize => prize.Dragon), () =>
        {
            World!.Keys.Focus = stage;
            title.Says = () => $"{Word.GetSentence(Word.Sentence.DrawResult)}  {Word.GetCountDis(total)}"; // new dragons were only some of them
            going = Run(Turning());
        }));
    }

    IEnumerable<Wait> Turning()
    {
        for (int i = 0; i < prizes.Count; i++)
        {
            if (prizes[i].Rare != Prize.Rarity.Plain) Announce(i);
            yield return prizes[i].Rare switch { Prize.Rarity.Great => .6, Prize.Rarity.Rare => .3, _ => .1 };
            Uncover(i, true);
        }
        Finish();
    }

    void Finish()
    {
        if (step >= Step.Lies) return;
        step = Step.Lies;
        going?.Stop();
        After(Glance, () =>
        {
            step = Step.Done;
            ShowFoot();
            Finished?.Invoke();
        });
        for (int i = 0; i < prizes.Count; i++) Uncover(i, false);
    }
}
