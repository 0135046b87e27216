/*
 * Puts counts, levels, progress and other single values into sentences of the chosen language. A
 * method picks its sentence, turns the value into text or hands it over as a number, and lets
 * GetSplitDis join them. Hot and Percent also serve the skill texts, and Hot the names and times.
 * Some callers count from 0 and are shown one more, others are shown as they are, so check which
 * before passing an index.
 */
using static Tool;

namespace Single;

/// <summary>Sentences with values in them. A value that is handed over as a number follows the format that its sentence gives it.</summary>
public partial class Word
{
    /// <summary>
    /// Gives the bare digits. As the value is text by then, a number format in the sentence no
    /// longer applies to it.
    /// </summary>
    static string Text(int value) => $"{value}";
    /// <summary>
    /// The overloads for numbers end here, so this is the one place that sets the colour for
    /// emphasis.
    /// </summary>
    static string Hot(string value) => GetColorString(value, Resource.GetColor(Resource.CustomColor.Yellow));
    /// <summary>
    /// Only adds the sign and doesn't scale: 35 becomes 35%, while .35 stays below one percent.
    /// </summary>
    static string Percent(float value) => NumberToString(value, -1) + "%";

    /// <summary>
    /// Hands over the number itself, so the sentence decides its format, unlike GetItemCountDis,
    /// which fixes the text beforehand.
    /// </summary>
    public static string GetCountDis(double count) => GetSplitDis(Sentence.Count, count);
    public static string GetItemCountDis(double count) => GetSplitDis(Sentence.ItemCount, NumberToString(count));
    public static string GetHaveCountDis(Item.Name item, double count) =>
        GetSplitDis(Sentence.HaveCount, Item.ToStringCount(item, count));
    /// <summary>Of pieces and dragons: how many can be given away, and one stays.</summary>
    public static string GetSpareCountDis(int count) => GetSplitDis(Sentence.SpareCount, NumberToString(Math.Max(0, count)));
    /// <summary>What is there, and what it takes. Some of it may be locked.</summary>
    public static string GetEnough(double have, double needed, bool? enough = null) =>
        $"{GetColorString(NumberToString(have), Resource.GetEnableColor(enough ?? have >= needed))} / {NumberToString(needed)}";
    /// <summary>The same on a button, which has a colour of its own.</summary>
    public static string GetEnough(Item.Name item, double needed) => $"<icon=Item/{item}>{Item.GetStringCount(item, false)} / {Item.ToStringCount(item, needed)}";
    /// <summary>
    /// For amounts that belong to no item; the overload with an item lets Item.ToStringCount choose
    /// the form.
    /// </summary>
    public static string GetHaveCountDis(double count) => GetSplitDis(Sentence.HaveCount, NumberToString(count));

    public static string GetGrade(Item.Grade grade) => string.Format(GetLabel(Label.Equip_Grade), grade);
    /// <summary>The first level is 0.</summary>
    public static string GetLevel(int level) => GetSplitDis(Sentence.Level, Text(level + 1));
    /// <summary>
    /// Score, wave and tier are shown as passed, without the 1 that GetLevel adds.
    /// </summary>
    public static string GetScore(int score) => GetSplitDis(Sentence.Score, Text(score));
    public static string GetWave(int wave) => GetSplitDis(Sentence.Wave, Text(wave));
    public static string GetTier(int tier) => GetSplitDis(Sentence.Tier, Text(tier));
    public static string GetDrawCount(int count) => GetSplitDis(Sentence.DrawCount, NumberToString(count));
    public static string GetAdTicketDis(int count) => GetSplitDis(Sentence.Popup_AdTicket, NumberToString(count));
    public static string GetKillCount(long count) => GetSplitDis(Sentence.KillCount, NumberToString(count));
    public static string GetTotalAwakeCount(int count) => GetSplitDis(Sentence.TotalAwakeCount, Hot(NumberToString(count)));
    /// <summary>
    /// What is there comes first, the most there can be second; the same goes for the day rewards
    /// below.
    /// </summary>
    public static string GetCollectionInfo(int count, int maxCount) =>
        GetSplitDis(Sentence.CollectionInfo, Text(count), Text(maxCount));
    public static string GetDayRewardCount(int count, int maxCount) =>
        GetSplitDis(Sentence.DayRewardCount, Text(count), Text(maxCount));
    /// <summary>
    /// The flag picks between two sentences for the same stage. The overload with a menu has its
    /// own pair, which takes the menu's label as a second value.
    /// </summary>
    public static string GetFellAt(string stage, bool isLate) => GetSplitDis(isLate ? Sentence.Popup_LateAt : Sentence.Popup_FellAt, stage);
    /// <summary>And a menu in which he can grow.</summary>
    public static string GetFellAt(string stage, bool isLate, Label menu) =>
        GetSplitDis(isLate ? Sentence.Popup_LateGrow : Sentence.Popup_FellGrow, stage, GetLabel(menu));
    /// <summary>
    /// Two whole sentences, with the rule on a line of its own.
    /// </summary>
    public static string GetLastGame(Sentence rule) => $"{GetSentence(Sentence.Popup_LastGame)}\n{GetSentence(rule)}";
    public static string GetBestRecord(string record) => GetSplitDis(Sentence.BestRecord, record);
    public static string GetLoginDay(int day) => GetSplitDis(Sentence.LoginDay, Hot(Text(day)));
    /// <summary>
    /// Size and orange apply to the count alone; the sentence above it keeps its own look.
    /// </summary>
    public static string GetDrawResult(int count, float size) => GetSentence(Sentence.DrawResult) + "\n"
        + GetColorString(GetSizeString(GetCountDis(count), size), Resource.GetColor(Resource.CustomColor.Orange));

    /// <summary>
    /// The goal goes through GetMissionCount, so a play time of 1800 seconds reads as 30 here just
    /// as it does in the progress. Each mission needs a sentence under Mission_ and its member
    /// name.
    /// </summary>
    public static string GetMissionTitle(Scene.Mission.Name mission, int count) =>
        GetSplitDis(ToEnum<Sentence>($"Mission_{mission}"), GetMissionCount(mission, count));
    /// <summary>Time is counted in seconds, and told in minutes.</summary>
    public static string GetMissionCount(Scene.Mission.Name mission, double count) =>
        NumberToString(mission == Scene.Mission.Name.PlayTime ? Math.Floor(count / 60) : count);
    /// <summary>
    /// The index counts from 0: the first mission reads 1.
    /// </summary>
    public static string GetJarMissionTitle(int index) => GetSplitDis(Sentence.JarMission, Text(index + 1));
    public static string GetTutorialName(Tutorial.Mission mission, int missionCount) =>
        GetSplitDis(ToEnum<Sentence>($"Tutorial_{mission}"), Text(missionCount));
    /// <summary>
    /// Both numbers count from 0, so index 4 with a last index of 9 gives (5/10). The blank in
    /// front belongs to the value, so the sentence needs none before it.
    /// </summary>
    public static string GetTutorialTitle(int index, int endIndex) =>
        GetSplitDis(Sentence.TutorialMission, $" ({index + 1}/{endIndex + 1})");
    public static string GetTutorialBonusTitle(int index, int endIndex) =>
        GetSplitDis(Sentence.BonusMission, $" ({index + 1}/{endIndex + 1})");

    /// <summary>
    /// The count is taken from the record that is passed in as the next piece.
    /// </summary>
    public static string GetEquipBreakDis(Scene.Equipment.InfoData nextEquip) =>
        GetSplitDis(Sentence.Popup_EquipBreak, Text(nextEquip.count));
    public static string GetEquipUpgradeDis(Scene.Equipment.Equip equip) =>
        GetSplitDis(Sentence.EquipUpgradeDis, GetEquipTypeName(equip));
    public static string GetStatUpgrade(Logic.StatName stat) => GetSplitDis(Sentence.StatUpgrade, GetStatName(stat));
    /// <summary>
    /// The rate comes without a percent sign, so a sign has to stand in the sentence.
    /// </summary>
    public static string GetSummonRateDis(Entity.ElementType element, float rate) =>
        GetSplitDis(Sentence.SummonRateDis, GetElementName(element), NumberToString(rate, -1));
    /// <summary>
    /// Keys, like the steps below, go in as numbers and follow the sentence's own format.
    /// </summary>
    public static string GetLeapKeys(int keys) => GetSplitDis(Sentence.Popup_LeapKeys, keys);
    public static string GetAutoJumpDis(int step) => GetSplitDis(Sentence.Popup_FastAutoBattleDis, step);

    /// <summary>The name was written by a player.</summary>
    public static string GetNameConfirm(string nickname) =>
        string.Format(GetWordDis(Info.Popup_NameConfirm), Tags.Escape(nickname));
    public static string ServerErrorDis(string error) => GetSplitDis(Sentence.Popup_FailServer, error);
    public static string AccountLinkErrorDis(string error) => GetSplitDis(Sentence.Popup_FailAccountLink, error);
    /// <summary>With the moment, as the law asks.</summary>
    public static string GetPushAgreeDis(bool agree) =>
        GetSplitDis(agree ? Sentence.Popup_PushOn : Sentence.Popup_PushOff, TimeManager.LocalText(TimeManager.ServerTime));
}
