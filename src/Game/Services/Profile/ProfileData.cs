using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Services.Profile;

/// <summary>All that the game saves of a player: the features' components by their names.</summary>
public sealed class ProfileData(IReadOnlyDictionary<string, ProfileComponent> dataSections) : BaseData
{
    public ProfileData() : this(new Dictionary<string, ProfileComponent>()) { }

    public Dictionary<string, ProfileComponent> Components { get; private set; } = new(dataSections);

    public override bool IsEmpty => Components.Count == 0;

    public void AddProfileComponent(string key, ProfileComponent componentSection) => Components[key] = componentSection;

    /// <summary>The live component, new if there was none.</summary>
    public T GetComponent<T>(string dataKey) where T : ProfileComponent, new()
    {
        if (Components.GetValueOrDefault(dataKey) is T found) return found;
        var created = new T();
        Components[dataKey] = created;
        return created;
    }

    public override void ReplaceByNewData(BaseData data)
    {
        foreach (var (key, incoming) in ((ProfileData)data).Components)
            if (Components.TryGetValue(key, out var live)) live.Replace(incoming);
            else Components[key] = incoming;
    }

    public override Dictionary<string, object> GetAsRemote(IJsonParserService jsonConverter) =>
        Components.ToDictionary(entry => entry.Key, entry => entry.Value.AsRemote(jsonConverter));

    public override void UpdateByRemote(IReadOnlyDictionary<string, string> data, IJsonParserService jsonConverter, ILogsService logsService)
    {
        foreach (var (key, text) in data)
            if (jsonConverter.TryDeserialize<ProfileComponent>(text, out var component)) Components[key] = component;
    }

    public override string ToString() => $"PlayerData: {string.Concat(Components.Select(entry => $"{entry.Key}:{entry.Value}  |  "))} components";
}
