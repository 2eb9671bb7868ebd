namespace Core.Common;

public sealed class StringByKeyConfig(Dictionary<string, string>? values, string defaultValue = "")
{
    public StringByKeyConfig() : this(null) { }

    public Dictionary<string, string> Values { get; init; } = values ?? [];
    public string DefaultValue { get; set; } = defaultValue;

    public bool HasKey(string key) => Values.ContainsKey(key);

    public string GetValue(string key)
    {
        if (Values.TryGetValue(key, out string? value)) return value;
        EngineConsole.Warning($"StringByKeyConfig: No value found for key '{key}'. Returning default value '{DefaultValue}'.");
        return DefaultValue;
    }

    public void SetValue(string key, string value)
    {
        if (!string.IsNullOrEmpty(key)) Values[key] = value;
    }
}
