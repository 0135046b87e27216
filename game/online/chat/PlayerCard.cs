/// <summary>Somebody of the chat: his place, how far he is, and with whom.</summary>
public sealed class PlayerCard : Dialog
{
    public PlayerCard(Chat.ChatInfo one, Action block) : base(one.NickName, 1180, 1070)
    {
        (Name, Pin) = ("PlayerCard", Pin.Left | Pin.Top);
        var card = one.Card;
        ref var room = ref Room;
        foreach (var (i, cell) in room.CutBottom(230, 28).Squares(4, 22).Index())
            Scene.Rank.ShowDragon(Add(new ItemUI(cell)), card, i);

        var land = Add(new Vista(room.CutLeft(500, 40), "ContentsRuins", 14, 14, .6f));
        land.Stand("Mage", Logic.GetCostumeInfo(card.Costume).ID, 60, 1.75f, -30);
        if (card.BossPet >= 0) land.Stand(BossPet.GetSkinKey(card.BossPetSkin, card.BossPet), null, 30, .95f, 160);

        bool placed = one.Rank is >= 1 and <= 100;
        Add(new Text(room.CutTop(66, 4), placed ? Word.GetSplitDis(Word.Sentence.RankNumber, one.Rank) : Word.GetName(Word.Name.Explorer), 58, ink: placed ? Theme.Price : Theme.Soft, loud: true));
        if (one.Line is { Stage: >= 0 } line)
            Add(new Text(room.CutTop(50, 4), Game.StageManager.GetStageNameTitle((int)Math.Min(line.Stage, Logic.stageInfoList.Length - 1)), 36));
        Add(new Text(room.CutTop(46, 22), Tags.Escape(one.Line?.Home ?? ""), 36, ink: Theme.Soft));
        if (!one.IsOwn) Add(new Button(room.CutBottom(104, 20), Deed.Warn, Word.Name.Block, em: 44) { Name = "Block", Tap = block });
        if (card.ActiveSkill.Name < 0) return;
        Add(new ItemUI(room.CutLeft(150, 22).Inner(150, 150))).SetActiveSkillInfo(card.ActiveSkill.Name, card.ActiveSkill.Level);
        Add(new Caption(room, Word.GetActiveSkillName(card.ActiveSkill.Name, card.ActiveSkill.Level), 36, Side.Left));
    }
}
