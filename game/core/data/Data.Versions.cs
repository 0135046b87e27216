using Scene;
using Mail = System.Collections.Generic.Dictionary<PostBox.Reward, int>;

namespace Single;

/// <summary>Brings a save of an older build up to date.</summary>
public partial class Data
{
    /// <summary>What changes from this build to the next. What the player has a claim to goes into the mail.</summary>
    static readonly Dictionary<int, Action<Mail>> changes = new()
    {
        [7] = mail =>
        {
            RemoveCache("EventSweepView");
            for (var skin = BossPet.Skin.TailedTit; skin <= BossPet.Skin.Nightmare; skin++)
                if (BossPetSkinDataDic[skin].IsActive) Tool.AppendDictionary(mail, PostBox.Reward.Coin, 17000);
            for (var mode = GameManager.Game.Tower; mode <= GameManager.Game.Hp; mode++)
                Battle.AddTicket(mode, Battle.GetMaxTicket(mode, true) - Battle.GetMaxTicket(mode, false));
            StoreBuyCount = (int)GetLogCount(DataLog.PurchaseCount);
        },
        [8] = _ =>
        {
            RemoveCache("DayBlackCoin");
            foreach (var mission in dayMissionDic.Values.Concat(repeatMissionList).Concat(jarMissionDic.Values))
                if (mission.mission == Mission.Name.UseDia) mission.count *= 20;
            SetData(DataSet.Mission);
        },
        [9] = _ =>
        {
            for (var pack = Store.Name.UpdatePack1; pack <= Store.Name.UpdatePack3; pack++)
                Shop.ResetStoreBuyCount(pack);
        },
    };

    public static void CheckVersion()
    {
        if (DataVersion >= AppVersion) return;
        var mail = new Mail();
        // a new player has nothing to change
        if (DataVersion > 0)
            for (int build = DataVersion; build < AppVersion; build++) changes.GetValueOrDefault(build)?.Invoke(mail);
        if (mail.Count > 0) Send(mail);
        DataVersion = AppVersion;
    }

    /// <summary>A letter in the save itself: it is written together with the build's number, and no server is asked.</summary>
    static void Send(Mail mail)
    {
        foreach (var (reward, count) in UpdatePost) Tool.AppendDictionary(mail, reward, count);
        UpdatePost = mail;
    }

    /// <summary>What the mailbox holds of it.</summary>
    public static Mail UpdatePost
    {
        get => Get("").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(one => one.Split('='))
            .Where(one => one.Length == 2 && Tool.TryToEnum<PostBox.Reward>(one[0], out _) && int.TryParse(one[1], out _))
            .ToDictionary(one => Enum.Parse<PostBox.Reward>(one[0]), one => int.Parse(one[1]));
        set => Set(string.Join(' ', value.Select(one => $"{one.Key}={one.Value}")));
    }
}
