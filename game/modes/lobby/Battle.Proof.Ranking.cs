using static Single.Word.Label;

namespace Scene;

/// <summary>Who did best at the booth. The records lie behind a button while there are others to look at.</summary>
public partial class Battle
{
    bool proofRecords, proofAsked;

    static bool HasProofRanking => Service.IsConnected && RankManager.proofRankList.Count > 0;

    /// <summary>Once for each visit: a run asks by itself at its end.</summary>
    void AskProofRanking()
    {
        if (proofAsked || !Service.IsConnected || !RankManager.isProofFirst) return;
        proofAsked = true;
        RankManager.SetProofRank(true, () => RankManager.GetProofRank(true, () => { if (!Destroyed && battleMenu == Menu.Proof) LayMenu(); }));
    }

    void AddProofSwitch(Sheet sheet, Area area) =>
        sheet.Add(new Button(area.Inner(area.W, 100), Deed.No, proofRecords ? Menu_Rank : Reward, proofRecords ? "Menu/Rank" : "Menu/Chest", 42)
        {
            Name = "Records", IsDot = !proofRecords && IsRecordReached(ProofRecord), Tap = () =>
            {
                Click();
                proofRecords = !proofRecords;
                LayMenu();
            },
        });

    static void LayProofRanking(Sheet sheet, Area room) => sheet.Add(new Listing<Cloud.RankInfo>(() => RankManager.proofRankList, Place)
    {
        Name = "Ranking", Area = room, Tall = (room.H - 5 * 18) / 6, Gap = 18,
    });

    static Card Place(Cloud.RankInfo one, Area area)
    {
        var card = new Card(area, one.Rank == 1 ? "card-ready" : "card", 18);
        var room = card.Room;
        card.Add(new Text(room.CutLeft(90, 10), $"{one.Rank}", 56, Side.Centre, one.Rank <= 3 ? Theme.Price : Theme.Soft, true));
        card.Add(new ItemUI(room.CutLeft(room.H, 28))).SetCostumeInfo(one.Data.Costume, 0);
        card.Add(new Text(room.CutRight(MathF.Min(200, room.W * .3f), 20), Tool.NumberToString(one.Score), 50, Side.Right, loud: true));
        card.Add(new Text(room, one.NameString, 46, loud: true));
        return card;
    }
}
