static class ChatShows
{
    static readonly (string Who, int Place, int Costume, string Text)[] lines =
    [
        ("Mira", 1, 6, "The golem hates water dragons."), ("Mira", 1, 6, "Two of them, and it falls asleep."), ("Tomte", 3, 5, "Any tips for the Wishing Well?"),
        ("Pip", -1, 3, "Feed your brooch first."), ("Pip", -1, 3, "And bring a bird! <icon=Item/Dia> It flies ahead, sings to the others and finds whatever lies around in the grass, I promise."),
        ("Lumi", 38, 0, "Thanks, both of you!"), ("Lumi", 38, 0, "Off to the well now."),
    ];

    /// <summary>All that people write.</summary>
    static readonly (string Who, int Place, int Costume, string Text)[] crowd =
    [
        ("별하늘달빛바람", 1, 6, "안녕하세요! 오늘도 골렘을 잡으러 가요. 물 드래곤 두 마리면 금방 잠들어요, 정말이에요."), ("WWWWWWW", 2, 7, "MMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMMM"),
        ("M123456789", 100, 2, "😀 🐉🔥 👩‍👩‍👧 ❤️ <#ff0000>red</color><br><size=900>big"), ("Pip", 101, 4, "Donaudampfschifffahrtsgesellschaftskapitänsmütze! Größe, Maß, Ärger."),
        ("نور", 7, 2, "مرحبا بالجميع! عندي 5 تنانين، و Flame Fox أحسنها، لا شك. هل يلعب أحد معي الليلة؟ أنا في المرج الأخضر."), ("น้ำผึ้ง", 9, 1, "สวัสดีค่ะ วันนี้ไปล่ามังกรน้ำแข็งด้วยกันไหม? ที่นี่มีปู่กับผู้กล้าอยู่ 5 คนแล้วแต่เรายังไม่มีใครที่ใช้เวทมนตร์ไฟได้เลย"),
        ("Mira", -1, 0, "日本語と简体中文と繁體中文、ひとつの部屋で。"), ("Tomte", 3, 5, "مرحبا שלום Привет ไทย हिन्दी Ελληνικά"), ("Lumi", 38, 0, "?"), ("Lumi", 38, 0, new string('a', 199) + "!"),
    ];

    static readonly string[] rooms = ["Evening", "Crowd"];
    static IEnumerable<string> Rooms => rooms;

    /// <summary>A quiet evening in the room, and a loud one; `--click 3,Chat` opens it.</summary>
    [Show(nameof(Rooms))]
    static Node Chatting(string name) => new Game.Shows.Visit(() =>
    {
        Data.StageIndex = 461;
        (Cloud.Uid, Service.IsConnected, Cloud.ChatEnable, Cloud.HasLine) = ("Lumi", true, true, true);
    }, () =>
    {
        foreach (var (who, place, costume, text) in name == "Crowd" ? Enumerable.Repeat(crowd, 20).SelectMany(all => all) : lines)
            Chat.Take(new(who, who, Wire.Role.Player, place, text, Scene.Rank.ToStringRankData(Scene.RankShows.Card(place == 1 ? 0 : costume)), DateTime.UtcNow, 1822 - place, "Global 03"));
    });
}
