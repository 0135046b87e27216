using System.Text;
using System.Text.RegularExpressions;
using Single;
using Util.Static;

namespace Tests.Content;

/// <summary>The ways of each language.</summary>
static partial class WordCheck
{
    static bool SameAsEnglish(Word.Language language, string key) => Same.TryGetValue(language, out string? keys) && keys.Split().Contains(key);

    /// <summary>What stays as in English on purpose.</summary>
    static readonly Dictionary<Word.Language, string> Same = new()
    {
        [Word.Language.German] = "Confirm Charm_Ring BossPet_Yeti BossPet_Goblin BossPet_Clown Item_Gold Level HourTimeFormat TimeFormat " +
            "SummonRateDis Pair ItemCount BonusMission Menu_Bingo Menu_Chat Menu_Party Info Start Battle_Auto Option_Set Option_Sets Event_Mission Setting_Community Title_Game",
        [Word.Language.Spanish] = "BossPet_Yeti Level HourFormat HourTimeFormat TimeFormat SummonRateDis Pair Count ItemCount " +
            "Menu_Bingo Menu_Chat Info Battle_Auto Event_Package Title_Game",
        [Word.Language.French] = "Confirm Element_Nature BossPet_Clown Contents_Collection Shop_Menu_3 Level HourFormat HourTimeFormat TimeFormat " +
            "SummonRateDis Count ItemCount TutorialMission BonusMission Menu_Mage Menu_Dragons Menu_Mission Menu_Bingo Menu_Chat Menu_Costume " +
            "Max Battle_Auto Mage_Stat Mage_Gain Lab_Item Party_LabItem Contents_Duels Event_Package Event_Mission Setting_Push Setting_Coupon Title_Game",
        [Word.Language.Korean] = "Level HourTimeFormat TimeFormat SummonRateDis Pair",
        [Word.Language.Japanese] = "Confirm Level HourTimeFormat TimeFormat SummonRateDis ItemCount",
        [Word.Language.Chinese_Traditional] = "Level HourTimeFormat TimeFormat SummonRateDis ItemCount",
        [Word.Language.Chinese_Simplified] = "Level HourTimeFormat TimeFormat SummonRateDis ItemCount",
    };

    /// <summary>Latin letters that Korean, Japanese and Chinese players are used to, and a word that they type.</summary>
    static readonly HashSet<string> Latin = ["HP", "Lv", "J", "U", "L", "W", "A", "B", "Z", "home"];
    static readonly string[] NotTaiwan = "服務器 登錄 賬號 網絡 信息 視頻 屏幕 默認 充值 質量 兌換碼 概率 聯繫 用戶 公雞 奶酪 您".Split();
    static readonly string[] NotMainland = "伺服器 登入 帐号 网路 萤幕 机率 讯息 储存 起司 您".Split();

    /// <summary>The letters of a language, by the old page that holds them.</summary>
    static readonly Dictionary<Word.Language, Encoding> Letters = Pages();

    static Dictionary<Word.Language, Encoding> Pages()
    {
        Encoding.RegisterProvider(CodePagesEncodingProvider.Instance);
        int[] pages = [949, 1252, 1252, 1252, 932, 1252, 950, 20936];
        return Languages.Zip(pages).ToDictionary(pair => pair.First, pair =>
            Encoding.GetEncoding(pair.Second, EncoderFallback.ExceptionFallback, DecoderFallback.ExceptionFallback));
    }

    static void CheckLanguage(Row row, string column, string key, Word.Language language, string text, string plain)
    {
        try { Letters[language].GetByteCount(text.Replace('\u2212', '-')); }
        catch (EncoderFallbackException error) { Fault(row, column, $"“{error.CharUnknown}” does not belong to this language"); }

        if (language is Word.Language.Korean or Word.Language.Japanese or Word.Language.Chinese_Traditional or Word.Language.Chinese_Simplified)
        {
            if (!SameAsEnglish(language, key) && LatinWord().Matches(plain).Any(word => !Latin.Contains(word.Value)))
                Fault(row, column, $"English left: {text}");
        }
        else if (language != Word.Language.English && EnglishWord().IsMatch(plain)) Fault(row, column, $"English left: {text}");

        string? wrong = language switch
        {
            Word.Language.Korean when Particle().IsMatch(text) && !text.Contains("}를 회복") => "a particle that fits only some words",
            Word.Language.Spanish when text.AsSpan().Count('¡') != text.AsSpan().Count('!') || text.AsSpan().Count('¿') != text.AsSpan().Count('?')
                => "unpaired ¡ or ¿",
            Word.Language.French when BlankMissing().IsMatch(Hole().Replace(text, "0")) => "a no-break space is missing",
            Word.Language.Chinese_Traditional when NotTaiwan.Any(text.Contains) => "a word that is not said in Taiwan",
            Word.Language.Chinese_Simplified when NotMainland.Any(text.Contains) => "a word that is not said on the mainland",
            _ => null,
        };
        if (wrong != null) Fault(row, column, $"{wrong}: {text}");
    }

    [GeneratedRegex("[A-Za-z]+")] private static partial Regex LatinWord();
    [GeneratedRegex(@"\b(the|your|you|and|with|for|of|is|are|to|from|not|first|more)\b", RegexOptions.IgnoreCase)] private static partial Regex EnglishWord();
    [GeneratedRegex(@"\}(을|를|이|가|은|는|과|와|으로|이나|이라|라고)(?![가-힣])")] private static partial Regex Particle();
    [GeneratedRegex("[^\u00a0!?][!?;»]|[^\u00a0\\d]:|«[^\u00a0]")] private static partial Regex BlankMissing();

    const string Named = """
        WordInfoDis.Item_CombineCharmTicket: WordName.Ring_10 WordName.Necklace_10
        WordSentence.Lab_Item1: WordInfo.Special_Hammer
        WordSentence.Lab_Item3: WordInfo.Special_Sweep
        WordSentence.Tutorial_GetElementSkill: WordInfo.Special_Element
        WordSentence.Popup_NoNameChange: WordInfo.Item_NameChangeTicket
        WordSentence.Product_BeginnerPack: WordName.Light_GoldPig
        WordSentence.SpecialOpen_Heal: WordName.Stat_StageDef
        WordSentence.SummonLimitAtkDis: WordName.Stat_SummonDamage
        WordSentence.SummonLimitHpDis: WordName.Stat_SummonDef
        WordSentence.Tutorial_ClearTower: WordName.Battle_Tower
        WordSentence.Tutorial_ClearGold: WordName.Battle_Gold
        WordSentence.Tutorial_ClearStone: WordName.Battle_Stone
        WordSentence.Tutorial_ClearCoin: WordName.Battle_Coin
        WordSentence.Tutorial_ClearAtkDungeon: WordName.Battle_Atk
        WordSentence.Tutorial_ClearHpDungeon: WordName.Battle_Hp
        WordSentence.NeedBossClear: WordName.Battle_Boss
        WordSentence.OpenInteract: WordLabel.Menu_Growth WordLabel.Menu_Interaction
        WordSentence.Tutorial_StartJar: WordLabel.Menu_Jar
        """;
}
