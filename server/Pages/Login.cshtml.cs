using Microsoft.AspNetCore.Mvc;
using Microsoft.AspNetCore.Mvc.RazorPages;
using Wire;

namespace Server.Pages;

/// <summary>Name and password, for servers without a provider.</summary>
public sealed class LoginModel(Logins logins) : PageModel
{
    [BindProperty(SupportsGet = true)] public int Port { get; set; }
    [BindProperty(SupportsGet = true)] public new string Challenge { get; set; } = "";
    public string UserName { get; private set; } = "";
    public string? Wrong { get; private set; }
    public Words Words => Words.For(Request);

    public IActionResult OnGet() => logins.Ways.Contains(Logins.OwnPage) ? Page() : NotFound();

    public async Task<IActionResult> OnPostAsync(string name, string password, bool isNew)
    {
        if (!logins.Ways.Contains(Logins.OwnPage)) return NotFound();
        UserName = name ?? "";
        try
        {
            // a stranger may have hundreds of IPv6 networks, and with a few guesses from each he would lock the owner out: they count as one
            if (await logins.Knows(UserName, password ?? "", isNew, Caller.AddressOf(HttpContext, 6)))
                return Redirect(await logins.WayBack(Logins.OwnPage, UserName.Trim().ToLowerInvariant(), Port, Challenge));
            Wrong = isNew ? Words.Taken : Words.Refused;
        }
        catch (Refusal refusal) when (refusal.Trouble.Code == Code.TooMuch) { Wrong = Words.Slowly; }
        catch (Refusal) { return BadRequest(); }
        return Page();
    }
}
