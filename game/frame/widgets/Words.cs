/// <summary>A text, or the key of one: then it follows the language.</summary>
public readonly struct Words
{
    readonly string? text;
    readonly Func<string>? says;

    Words(string text) => this.text = text;
    public Words(Func<string> says) => this.says = says;

    public static implicit operator Words(string text) => new(text);
    public static implicit operator Words(Word.Label key) => new(() => Word.GetLabel(key));
    public static implicit operator Words(Word.Name key) => new(() => Word.GetName(key));
    public static implicit operator Words(Word.Info key) => new(() => Word.GetWordInfo(key));
    public static implicit operator Words(Word.Sentence key) => new(() => Word.GetSentence(key));

    public override string ToString() => says?.Invoke() ?? text ?? "";
    public bool IsEmpty => says == null && string.IsNullOrEmpty(text);

    public void On(Engine.Label label)
    {
        if (says != null) label.Says = says; else label.Text = text ?? "";
    }

    /// <summary>With a picture before it.</summary>
    public Words After(string icon)
    {
        var words = this;
        string Marked() => $"<icon={icon}>{words}";
        return words.says == null ? Marked() : new Words((Func<string>)Marked);
    }
}
