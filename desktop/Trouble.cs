namespace Desktop;

/// <summary>Ends the program with one sentence that the player can act on.</summary>
sealed class Trouble(string sentence) : Exception(sentence);
