using Wire;

namespace Single
{
    public partial class Cloud
    {
        /// <summary>Somebody's place on a board, counted from 1; -1 is none.</summary>
        public sealed record RankInfo(int Rank, string NameString, int Score, Scene.Rank.StageInfo Data)
        {
            public bool IsActive => Rank > 0;
        }
    }
}

namespace Single.Manager
{
    /// <summary>Tells the server how far the player has come, and keeps what it answers. `next` runs in any case: who waits shows what there is.</summary>
    public static partial class RankManager
    {
        const string Stage = "stage";
        const int Shown = 50;
        const double Soon = 300, Pause = 60, Hour = 3600;

        static readonly Cloud.RankInfo nobody = new(-1, "", 0, Scene.Rank.ConvertRankData("{}"));
        /// <summary>Whose answers these are: the next player has none yet.</summary>
        static string asked = "";
        static Cloud.RankInfo own = nobody;
        static IReadOnlyList<Cloud.RankInfo>? best;

        static bool IsMine => asked == Cloud.Uid;
        public static Cloud.RankInfo myStageRank => IsMine ? own : nobody;
        public static IReadOnlyList<Cloud.RankInfo> stageRankList => IsMine && best != null ? best : [];
        /// <summary>Nobody has looked at the list yet.</summary>
        public static bool isStageFirst => !IsMine || best == null;

        public static void SetStageRank(bool isWait, Action? next)
        {
            if (TimeManager.GetRemainDelayTime(TimeManager.DelayType.SetStageRank) > 0) Later();
            if (!Service.IsConnected) Later();
            else if (Data.BestStageIndex >= 0 && myStageRank.Score < Data.BestStageIndex)
            {
                Cloud.Ask(isWait, new Score(Stage, Data.BestStageIndex, Scene.Rank.ToStringRankData(Scene.Rank.GetRankData())), _ => next?.Invoke(), trouble =>
                {
                    if (trouble.Code != Code.NotHigher) Later();
                    next?.Invoke();
                });
                return;
            }
            next?.Invoke();

            static void Later() => TimeManager.ResetDelayTime(TimeManager.DelayType.SetStageRank, Soon);
        }

        /// <summary>The own place and the best.</summary>
        public static void GetStageRank(Action? next) => Fetch(true, Shown, answer =>
        {
            Take(answer.Own, [.. answer.Best.Select(Known)]);
            Popup.SystemPopUp(Word.GetSentence(Word.Sentence.RankRefresh), 3);
            TimeManager.ResetDelayTime(TimeManager.DelayType.RefreshRank, Pause);
        }, next);

        /// <summary>`isInit`: he has just come in, and nothing can have changed for him.</summary>
        public static void GetMyStageRank(bool isInit, Action? next) => Fetch(false, 0, answer =>
        {
            int before = myStageRank.Rank;
            Take(answer.Own, isStageFirst ? null : best);
            if (!isInit && before <= 2 && own.Rank > before) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.RankRefresh), 3);
        }, next);

        static void Fetch(bool isWait, int top, Action<Ranking> answer, Action? next)
        {
            if (!Service.IsConnected) { next?.Invoke(); return; }
            Cloud.Ask(isWait, new Board(Stage, top), ranking =>
            {
                answer(ranking);
                next?.Invoke();
            }, _ => next?.Invoke());
        }

        internal static void Take(Wire.Entry? mine, IReadOnlyList<Cloud.RankInfo>? list)
        {
            (asked, own, best) = (Cloud.Uid, mine is { } entry ? Known(entry) : nobody, list);
            Scene.Mage.CheckRankCostume(own.Rank);
            // whose costume hangs on his place hears sooner of its loss
            bool near = !isStageFirst && own.Rank <= 10 && Data.BestStageIndex >= Scene.Mage.RankStage;
            TimeManager.ResetDelayTime(TimeManager.DelayType.MyStageRank, near ? Hour / 2 : Hour);
        }

        internal static Cloud.RankInfo Known(Wire.Entry entry) => new((int)Math.Clamp(entry.Place, 1, int.MaxValue), Tags.Escape(entry.Name),
            (int)Math.Clamp(entry.Value, 0, Logic.stageInfoList.Length - 1), Scene.Rank.ConvertRankData(entry.Extra));
    }
}
