using System.Xml.Linq;
using Dapper;
using Microsoft.AspNetCore.DataProtection.Repositories;

namespace Server;

/// <summary>What proves that a page came from here. All servers on one database find it there.</summary>
public sealed class PageKeys(Database database) : IXmlRepository
{
    public IReadOnlyCollection<XElement> GetAllElements() =>
        database.Read(async db => (await db.QueryAsync<string>("select text from pagekeys")).Select(XElement.Parse).ToArray()).GetAwaiter().GetResult();

    /// <summary>At most one a day: of several servers that begin at once, all take the same.</summary>
    public void StoreElement(XElement element, string friendlyName) =>
        database.Write(db => db.ExecuteAsync("insert into pagekeys values (@day, @text) on conflict do nothing",
            new { day = Database.Now / 86_400_000, text = element.ToString(SaveOptions.DisableFormatting) })).GetAwaiter().GetResult();
}
