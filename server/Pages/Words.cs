namespace Server.Pages;

/// <summary>What the login page says, in the language of the game that opened it, else in the browser's.</summary>
public sealed record Words(string Code, string Title, string Name, string Password, string Enter, string New, string Refused, string Taken, string Slowly, string Failed)
{
    static readonly Words[] all =
    [
        new("en", "Your adventure", "Name", "Password", "Continue", "New account", "Name or password is wrong.", "This name is taken, or the password is too short.", "Too many tries. Please wait a while.", "That didn’t work. You can try again from the game."),
        new("ko", "나의 모험", "이름", "비밀번호", "계속하기", "새 계정", "이름 또는 비밀번호가 틀렸어요.", "이미 있는 이름이거나 비밀번호가 너무 짧아요.", "너무 많이 시도했어요. 잠시 후 다시 해 주세요.", "로그인하지 못했어요. 게임에서 다시 시도해 주세요."),
        new("ja", "わたしの冒険", "名前", "パスワード", "つづける", "新しいアカウント", "名前かパスワードが違います。", "その名前は使われているか、パスワードが短すぎます。", "回数が多すぎます。しばらくお待ちください。", "ログインできませんでした。ゲームからもう一度お試しください。"),
        new("zh-Hant", "你的冒險", "名字", "密碼", "繼續", "新帳號", "名字或密碼不正確。", "名字已被使用，或密碼太短。", "嘗試次數過多，請稍候。", "登入未成功。請回到遊戲再試一次。"),
        new("zh", "你的冒险", "名字", "密码", "继续", "新账号", "名字或密码不正确。", "名字已被使用，或密码太短。", "尝试次数过多，请稍候。", "登录未成功。请回到游戏再试一次。"),
        new("de", "Dein Abenteuer", "Name", "Passwort", "Weiter", "Neues Konto", "Name oder Passwort stimmt nicht.", "Der Name ist vergeben oder das Passwort zu kurz.", "Zu viele Versuche. Bitte warte etwas.", "Das hat nicht geklappt. Im Spiel kannst du es noch einmal versuchen."),
        new("fr", "Ton aventure", "Nom", "Mot de passe", "Continuer", "Nouveau compte", "Nom ou mot de passe incorrect.", "Ce nom est pris, ou le mot de passe est trop court.", "Trop d’essais. Patiente un peu.", "Ça n’a pas marché. Tu peux réessayer depuis le jeu."),
        new("es", "Tu aventura", "Nombre", "Contraseña", "Continuar", "Cuenta nueva", "Nombre o contraseña incorrectos.", "El nombre está ocupado o la contraseña es corta.", "Demasiados intentos. Espera un poco.", "No ha funcionado. Puedes volver a intentarlo desde el juego."),
    ];

    public static Words For(HttpRequest request)
    {
        var browser = request.GetTypedHeaders().AcceptLanguage.OrderByDescending(one => one.Quality ?? 1).Select(one => one.Value.Value ?? "");
        foreach (string wish in browser.Prepend(request.Query["language"].ToString()))
        {
            string code = wish.StartsWith("zh-TW") || wish.StartsWith("zh-HK") ? "zh-Hant" : wish;
            if (all.FirstOrDefault(one => code.StartsWith(one.Code)) is { } words) return words;
        }
        return all[0];
    }
}
