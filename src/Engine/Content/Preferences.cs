using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>A few plain values kept on this device: flags and switches, never the player's progress.</summary>
public static class Preferences
{
    const string FileName = "preferences.txt";

    static Dictionary<string, string>? _values;

    static Preferences() => TestReset.Register(() => _values = null);

    public static bool Has(string key) => Values.ContainsKey(key);
    public static string GetString(string key, string fallback = "") => Values.GetValueOrDefault(key, fallback);

    public static int GetInt(string key, int fallback = 0) =>
        Values.TryGetValue(key, out string? text) && int.TryParse(text, CultureInfo.InvariantCulture, out int value) ? value : fallback;

    public static void SetString(string key, string value) => Values[key] = value.ReplaceLineEndings(" ");
    public static void SetInt(string key, int value) => Values[key] = value.ToString(CultureInfo.InvariantCulture);
    public static void Delete(string key) => Values.Remove(key);
    public static void DeleteAll() => Values.Clear();

    public static void Save()
    {
        var text = new StringBuilder();
        foreach (var (key, value) in Values) text.Append(key).Append('=').Append(value).Append('\n');
        EngineHost.Current.Platform.Data.Write(FileName, Encoding.UTF8.GetBytes(text.ToString()));
    }

    static Dictionary<string, string> Values => _values ??= Read();

    static Dictionary<string, string> Read()
    {
        var values = new Dictionary<string, string>(StringComparer.Ordinal);
        string text = Encoding.UTF8.GetString(EngineHost.Current.Platform.Data.Read(FileName) ?? []);
        foreach (string line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries))
            if (line.IndexOf('=') is var split and > 0) values[line[..split]] = line[(split + 1)..];
        return values;
    }
}
