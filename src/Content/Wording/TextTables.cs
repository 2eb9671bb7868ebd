using System.Reflection;
using Core.UI.Localization;

namespace Content.Wording;

/// <summary>
/// Everything that the player reads while the game runs, by key. Each feature has a file of its own in the folder of the language, one text in a line:
/// <c>SHOP_TITLE = Shop</c>. "\n" begins a new line, "{0}" is filled in by the game, lines that begin with "#" are notes.
/// </summary>
public static class TextTables
{
    public static void Register()
    {
        var assembly = Assembly.GetExecutingAssembly();
        foreach (string name in assembly.GetManifestResourceNames())
            if (name.Split('/') is ["texts", var language, _])
                Resources.Register("Localization" + name["texts".Length..], () => Read(assembly, name, language));
    }

    /// <summary>Finds a text without the game's text service, which is not ready yet when the loading picture is shown.</summary>
    public static string Find(string key, string language = "en") => Resources.LoadAll<LocalizationTable>("Localization/" + language)
        .Select(table => table.Texts.GetValueOrDefault(key)).FirstOrDefault(static text => text is not null, key)!;

    static LocalizationTable Read(Assembly assembly, string name, string language)
    {
        using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
        var texts = new Dictionary<string, string>();
        while (reader.ReadLine() is { } line)
        {
            if (line.Length == 0 || line[0] == '#') continue;
            if (line.Split('=', 2, StringSplitOptions.TrimEntries) is not [var key, var text])
                throw new InvalidDataException($"{name}: \"{line}\" is no text.");
            if (!texts.TryAdd(key, text.Replace("\\n", "\n"))) throw new InvalidDataException($"{name}: {key} has two texts.");
        }
        return new(language, texts);
    }
}
