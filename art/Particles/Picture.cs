namespace Art.Particles;

/// <summary>A place on its sheet from 0 to 1, its width and height when the size is 1, and its middle as seen from the point it hangs on.</summary>
sealed record Cell(SKRect On, SKSize Size, SKPoint Middle);

/// <summary>A particle's picture: one cell or several, to choose from or to play as a film. `Words`: "film", "painted", "quarter".</summary>
sealed record Picture(string Name, IEnumerable<string> Words, IEnumerable<Cell> Cells)
{
    /// <summary>The line that the game reads.</summary>
    public override string ToString()
    {
        var numbers = Cells.SelectMany(c =>
            new[] { c.On.Left, c.On.Top, c.On.Right, c.On.Bottom, c.Size.Width, c.Size.Height, c.Middle.X, c.Middle.Y }
        );
        return string.Join(' ', [Name, .. Words, .. numbers.Select(v => v.ToString("0.######"))]);
    }
}
