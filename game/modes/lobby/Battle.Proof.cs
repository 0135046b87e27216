using static Single.Word.Label;

namespace Scene;

/// <summary>The ghost's booth: which element it has, how well one did, and what each record brings, once.</summary>
public partial class Battle
{
    const int RecordsShown = 6;

    static int ProofRecord => Data.ProofRewardIndex + 1;
    static bool IsRecordReached(int record) => record < Logic.contentsProofRecordInfoList.Length && Data.ProofBestStep >= Logic.contentsProofRecordInfoList[record].score;

    /// <summary>The next record asks for no more than has fallen in the campaign.</summary>
    public static bool IsBoothReady => IsStepReady(Mode.Proof) && ProofRecord < Logic.contentsProofRecordInfoList.Length
        && Logic.contentsProofRecordInfoList[ProofRecord].score is var score && Data.ProofBestStep < score
        && Logic.contentsProofInfoList[score - 1].stage <= Data.BestStageIndex;

    static Gift[] GetProofRecordReward(int record)
    {
        var row = Logic.contentsProofRecordInfoList[record];
        return [Gift.Of(Item.Name.Dia, row.dia), Gift.Of(Item.Name.Coin, row.coin), Gift.Of(Item.Name.SpecialEquipTicket, row.equipTicket)];
    }

    void Button_SelectProofElement(Element element)
    {
        if ((Element)Data.ProofElementType == element) return;
        Click();
        Data.ProofElementType = (int)element;
        LayMenu();
    }

    void Button_GetProofReward()
    {
        List<Popup.ItemInfo> got = [];
        while (IsRecordReached(ProofRecord))
        {
            Data.ProofRewardIndex++;
            got.AddRange(GetProofRecordReward(Data.ProofRewardIndex).Select(gift => gift.Give()));
        }
        LayMenu();
        Got(.5f, Popup.OrganizeItemUI([.. got]));
    }

    void LayProof(Area room)
    {
        var frame = hall!.Add(new Sheet(room.CutLeft(room.W * .48f, 30), 26));
        var view = frame.Add(new Vista(frame.Room, $"{Of(Mode.Proof).Scene}", 300, 14, .66f));
        var element = (Element)Data.ProofElementType;
        var inside = view.Inside.In(56, 40);
        var enter = view.Add(new Button(inside.CutBottom(150, 24), Deed.Yes, Word.Name.Entrance, "Menu/Key", 56, above: " ") { Name = "Enter", Tap = () => Button_StartBattle(Mode.Proof) });
        var glass = view.Add(new Glass(inside.CutBottom(190, 0), pad: 24));
        foreach (var (kind, place) in Enumerable.Range(1, 5).Select(i => (Element)i).Zip(glass.Room.Columns(5, 20)))
        {
            var round = glass.Add(new Round(place.Inner(130, 130), kind == element ? Deed.Yes : Deed.Plain, Resource.GetElementIcon(kind).Name) { Name = $"{kind}", Tap = () => Button_SelectProofElement(kind) });
            round.Alpha = kind == element ? 1 : .8f;
        }
        var ghost = view.Stand("None_BoxGhost", $"{element}", view.Height - glass.Y + 90, view.Height / 900);
        ghost.Mirrored = true;
        ghost.SetLoopAnimation("Idle1", 1);
        view.Add(new Ribbon(Word.GetBattleName(Mode.Proof), view.Width / 2, 24, MathF.Min(760, view.Width), 56));
        Live(() => enter.IsDot = RedDot.IsTime(RedDot.Type.Contents_Step) && IsBoothReady);
        Live(ShowTickets);

        AskProofRanking();
        var sheet = hall.Add(new Sheet(room, 36));
        var list = sheet.Room;
        var head = list.CutTop(110, 20);
        bool ranked = HasProofRanking;
        if (ranked) AddProofSwitch(sheet, head.CutRight(MathF.Min(400, head.W * .46f), 20));
        bool placed = ranked && RankManager.myProofRank.IsActive;
        sheet.Add(new Text(placed ? head.CutTop(62, 0) : head, Word.GetBestRecord(Tool.NumberToString(Data.ProofBestStep)), 54, loud: true));
        if (placed) sheet.Add(new Text(head, Word.GetSplitDis(Word.Sentence.RankNumber, RankManager.myProofRank.Rank), 40, ink: Theme.Soft, loud: true));
        if (ranked && !proofRecords) { LayProofRanking(sheet, list); return; }
        int all = Logic.contentsProofRecordInfoList.Length, first = Math.Clamp(ProofRecord - 1, 0, Math.Max(0, all - RecordsShown));
        foreach (var (i, place) in list.Rows(RecordsShown, 18).Index())
        {
            int record = first + i;
            bool done = record < ProofRecord, ready = !done && IsRecordReached(record);
            var card = sheet.Add(new Card(place, done ? "card-done" : ready ? "card-ready" : "card", 16));
            var line = card.Room.Inner(card.Room.W, MathF.Min(card.Room.H, 110));
            foreach (var gift in GetProofRecordReward(record)) card.Add(new ItemUI(line.CutLeft(line.H, 16), gift.Show()) { IsDone = done });
            var deed = line.CutRight(MathF.Min(250, line.W * .5f), 14);
            deed = deed.Inner(deed.W, 104);
            if (done) card.Add(new Picture { Piece = "Sign/+check", Alpha = .5f, Area = deed.Inner(72, 72) });
            else if (ready && record == ProofRecord) card.Add(new Button(deed, Deed.Yes, Claim, em: 42) { Name = "Claim", IsDot = true, Tap = Button_GetProofReward });
            card.Add(new Text(line, Word.GetScore(Logic.contentsProofRecordInfoList[record].score), 44, ink: done ? "#a88aa0" : Theme.Ink, loud: true));
        }

        void ShowTickets()
        {
            enter.Text = $"<icon=Menu/Key> {Word.GetName(EnterWord(Mode.Proof))}";
            enter.Above = IsPassTicket(Mode.Proof) ? Word.GetLabel(Free) : $"{GetTicketCount(Mode.Proof)} / {GetMaxTicket(Mode.Proof, false)}"
                + (RemainTicketTime(Mode.Proof) is { } left ? $"   +1  {Word.GetTime(left)}" : "");
        }
    }
}
