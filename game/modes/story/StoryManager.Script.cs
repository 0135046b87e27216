using Controller;
using Util.Static;

namespace Game;

/// <summary>What is said: who speaks stands large, the line lies on paper, and a click goes on.</summary>
public partial class StoryManager
{
    const double Typing = .3;

    public enum Character { None = -1, NewMage, HighMage, Monster, NumOf }
    public readonly record struct ScriptInfo(Character actor, bool isFlip, string WordName, string WordSentence);

    static readonly Dictionary<Character, (string Figure, string? Skin)> portraits = new()
    {
        [Character.NewMage] = ("Mage", "Costume1"), [Character.HighMage] = ("Mage", "Costume7"), [Character.Monster] = ("Fire_MegaAxe", null),
    };

    /// <summary>By section.</summary>
    readonly Dictionary<int, List<ScriptInfo>> ScriptDictionary = [];
    readonly Dictionary<Character, SkeletonControllerUI> scriptCharacterDic = [];
    bool scriptStart;
    int scriptSection, scriptStep;
    Control scriptPanel = null!;
    Tag scriptNameText = null!;
    Lines scriptDisText = null!;

    void SetScript()
    {
        foreach (var row in CsvReader.Read("WordStoryInfo"))
        {
            if (!ScriptDictionary.TryGetValue(row["섹션"], out var lines)) ScriptDictionary[row["섹션"]] = lines = [];
            lines.Add(new(row["캐릭터"].As<Character>(), row["방향 반전"], row[$"Name ({Word.language})"], row[$"Line ({Word.language})"]));
        }
    }

    void LayScript()
    {
        scriptPanel = safeArea.Add(new Unfocused { Name = "Line", Size = Canvas.Design, Pin = Pin.All, Active = false, Tap = Button_NextScript });
        var foot = scriptPanel.Add(new Control { Size = Canvas.Design, Pin = Pin.Bottom });
        var window = foot.Add(new Picture { Piece = "window", Area = new(120, 960, 2720, 410) });
        foreach (var (who, (figure, skin)) in portraits)
            scriptCharacterDic[who] = foot.Add(new SkeletonControllerUI(figure, skin) { Area = new(0, 640, 600, 690) });
        scriptNameText = foot.Add(new Tag("", 0, 964, 50, warm: true));
        scriptDisText = foot.Add(new Lines(default, "", 60, loud: true, middle: true));
        window.Add(new Picture { Piece = "Sign/+next", Area = new Area(2646, 336, 0, 0).Inner(64, 64), Alpha = .6f });
        safeArea.Add(new Button(new(2560, 40, 340, 100), Deed.Plain, Word.Label.Skip, "Sign/fast", 42) { Name = "Skip", Pin = Pin.Top | Pin.Right, Tap = Button_SkipScript });
    }

    void StartScript()
    {
        if (ScriptDictionary[scriptSection].Count == 0) { EndScript(); return; }
        (scriptStep, scriptStart, scriptPanel.Active) = (0, true, true);
        GameCamera.BattleCamera.SetCameraOffset(-4 * Vector3.UnitZ); // they stand above the paper
        ShowScript();
    }

    void ShowScript()
    {
        var line = ScriptDictionary[scriptSection][scriptStep];
        bool right = line.actor == Character.Monster;
        foreach (var (who, portrait) in scriptCharacterDic) portrait.Active = who == line.actor;
        var speaker = scriptCharacterDic[line.actor];
        (speaker.X, speaker.Mirrored) = (right ? 2210 : 150, !line.isFlip);
        speaker.SetLoopAnimation("Idle", 1);
        float left = right ? 210 : 800;
        scriptNameText.Text = line.WordName;
        scriptNameText.X = left;
        scriptDisText.Area = new(left, 1034, 1920, 280);
        // all of it is there from the start, or its words would jump from line to line
        scriptDisText.Over(Typing, share =>
        {
            int shown = (int)(share * line.WordSentence.Length);
            scriptDisText.Text = shown == line.WordSentence.Length ? line.WordSentence : $"{line.WordSentence[..shown]}<#00000000>{line.WordSentence[shown..]}</color>";
        });
    }

    void EndScript()
    {
        scriptSection++;
        scriptStart = scriptPanel.Active = false;
        GameCamera.BattleCamera.SetCameraOffset(default);
    }

    void Button_NextScript()
    {
        Click();
        if (++scriptStep < ScriptDictionary[scriptSection].Count) ShowScript(); else EndScript();
    }

    void Button_SkipScript()
    {
        Sound.PlayUI(Sound.UI.UI_Decide);
        MoveScene(Single.Manager.Load.SceneName.Stage);
    }

    protected override bool KeyDown(Key key, bool repeats)
    {
        if (!scriptStart || repeats || key is not (Key.Enter or Key.Space)) return base.KeyDown(key, repeats);
        Button_NextScript();
        return true;
    }
}
