using Content.Wording;

namespace Shots;

/// <summary>The game's own texts, for what its logic would say.</summary>
static class Words
{
    public static string Of(string key, params ReadOnlySpan<object?> filling) => string.Format(TextTables.Find(key), filling);
}
