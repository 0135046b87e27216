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
        const int Shown = 50;

        static readonly Cloud.RankInfo nobody = new(-1, "", 0, Scene.Rank.ConvertRankData("{}"));

        /// <summary>A ranking as it was last answered to a player.</summary>
        internal sealed class List(string kind)
        {
            Cloud.RankInfo? own;

            public string Kind => kind;
            public Cloud.RankInfo Own => own ?? nobody;
            public IReadOnlyList<Cloud.RankInfo>? Best { get; private set; }

            public void Take(Wire.Entry? mine, IReadOnlyList<Cloud.RankInfo>? best) => (own, Best) = (mine is { } entry ? Known(entry) : null, best);
        }

        static List stage => Cloud.Who.Stage;
        static List proof => Cloud.Who.Proof;

        public static Cloud.RankInfo myStageRank => stage.Own;
        public static IReadOnlyList<Cloud.RankInfo> stageRankList => stage.Best ?? [];
        /// <summary>Nobody has looked at the list yet.</summary>
        public static bool isStageFirst => stage.Best == null;
        public static Cloud.RankInfo myProofRank => proof.Own;
        public static IReadOnlyList<Cloud.RankInfo> proofRankList => proof.Best ?? [];
        public static bool isProofFirst => proof.Best == null;

        public static void SetStageRank(bool isWait, Action? next)
        {
            if (TimeManager.GetRemainDelayTime(TimeManager.DelayType.SetStageRank) > 0) Later();
            if (!Service.IsConnected) Later();
            else if (Data.BestStageIndex >= 0 && myStageRank.Score < Data.BestStageIndex) { Record(stage, Data.BestStageIndex, isWait, next, Later); return; }
            next?.Invoke();

            static void Later() => TimeManager.ResetDelayTime(TimeManager.DelayType.SetStageRank, Scene.Rank.StageUpdateSeconds);
        }

        /// <summary>The score at the ghost's booth.</summary>
        public static void SetProofRank(bool isWait, Action? next)
        {
            if (Service.IsConnected && Data.ProofBestStep > 0) Record(proof, Data.ProofBestStep, isWait, next, null);
            else next?.Invoke();
        }

        public static void GetProofRank(bool isWait, Action? next) => Fetch(proof, isWait, Shown, TakeProof, next);
        internal static void TakeProof(Ranking answer) => proof.Take(answer.Own, [.. answer.Best.Select(Known)]);

        static void Record(List list, int score, bool isWait, Action? next, Action? failed) =>
            Cloud.Ask(isWait, new Score(list.Kind, score, Scene.Rank.ToStringRankData(Scene.Rank.GetRankData())), _ => next?.Invoke(), trouble =>
            {
                if (trouble.Code != Code.NotHigher) failed?.Invoke();
                next?.Invoke();
            });

        /// <summary>The own place and the best.</summary>
        public static void GetStageRank(Action? next) => Fetch(stage, true, Shown, answer =>
        {
            Take(answer.Own, [.. answer.Best.Select(Known)]);
            Popup.SystemPopUp(Word.GetSentence(Word.Sentence.RankRefresh), 3);
            TimeManager.ResetDelayTime(TimeManager.DelayType.RefreshRank, Scene.Rank.RefreshButtonTime);
        }, next);

        /// <summary>`isInit`: he has just come in, and nothing can have changed for him.</summary>
        public static void GetMyStageRank(bool isInit) => Fetch(stage, false, 0, answer =>
        {
            int before = myStageRank.Rank;
            Take(answer.Own, stage.Best);
            if (!isInit && before <= 2 && myStageRank.Rank > before) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.RankRefresh), 3);
        }, null);

        static void Fetch(List list, bool isWait, int top, Action<Ranking> answer, Action? next)
        {
            if (!Service.IsConnected) { next?.Invoke(); return; }
            Cloud.Ask(isWait, new Board(list.Kind, top), ranking =>
            {
                answer(ranking);
                next?.Invoke();
            }, trouble =>
            {
                if (isWait) Cloud.Tell(trouble); // he waits for it
                next?.Invoke();
            });
        }

        internal static void Take(Wire.Entry? mine, IReadOnlyList<Cloud.RankInfo>? list)
        {
            stage.Take(mine, list);
            // nobody is dressed or undressed for his place before he has seen the list
            Scene.Mage.CheckRankCostume(isStageFirst ? -1 : myStageRank.Rank);
            // whose costume hangs on his place hears sooner of its loss
            bool near = !isStageFirst && myStageRank.Rank <= 10 && Data.BestStageIndex >= Scene.Mage.RankStage;
            TimeManager.ResetDelayTime(TimeManager.DelayType.MyStageRank, near ? Scene.Rank.RefreshMyRankTime / 2 : Scene.Rank.RefreshMyRankTime);
        }

        internal static Cloud.RankInfo Known(Wire.Entry entry) => new((int)Math.Clamp(entry.Place, 1, int.MaxValue), Tags.Escape(entry.Name),
            (int)Math.Clamp(entry.Value, 0, Logic.stageInfoList.Length - 1), Scene.Rank.ConvertRankData(entry.Extra));
    }
}
