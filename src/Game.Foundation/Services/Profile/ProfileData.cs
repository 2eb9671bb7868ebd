using System.Runtime.Serialization;
using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Services.Profile;

/// <summary>All that the game saves of a player: the features' components by their names.</summary>
public sealed class ProfileData(IReadOnlyDictionary<string, ProfileComponent> dataSections) : BaseData
{
    /// <summary>Components that were replaced by others of the same name. They are kept for a build that can use them again. Usually null.</summary>
    [JsonMember("setAside")] Dictionary<string, ProfileComponent>? _setAside;

    /// <summary>A component had a name, but no content.</summary>
    bool _hasHole;

    public ProfileData() : this(new Dictionary<string, ProfileComponent>()) { }

    public Dictionary<string, ProfileComponent> Components { get; private set; } = new(dataSections);

    public override bool IsEmpty => Components.Count == 0;

    public void AddProfileComponent(string key, ProfileComponent componentSection) => Components[key] = componentSection;

    /// <summary>The live component, new if there was none.</summary>
    public T GetComponent<T>(string dataKey) where T : ProfileComponent, new()
    {
        if (Components.GetValueOrDefault(dataKey) is T found) return found;
        if (Components.TryGetValue(dataKey, out var other)) SetAside(dataKey, other);
        var created = new T();
        Components[dataKey] = created;
        return created;
    }

    public override void ReplaceByNewData(BaseData data)
    {
        var other = (ProfileData)data;
        // Goes through a copy of the list: a listener to a replaced component may ask for a missing one, which is then added.
        foreach (var (key, incoming) in other.Components.ToArray()) Take(key, incoming);
        TakeSetAside(other);
    }

    public override bool IsDamaged => _hasHole || Components.Keys.Any(IsDamagedAt);

    public override bool IsDamagedAt(string key) => Components.GetValueOrDefault(key)?.Damaged is not null;

    public override void Mend(BaseData before, IJsonParserService jsonConverter)
    {
        foreach (var (key, copy) in ((ProfileData)before).Components)
        {
            // A component that is missing here is taken from the copy as a whole.
            if (Components.TryAdd(key, copy)) continue;
            var mended = Components[key].MendedBy(copy, jsonConverter);
            if (mended == Components[key]) continue;
            // Some of it is now only as new as that copy. If the cloud has a newer one, that has to win.
            mended.Revision = Math.Min(mended.Revision, copy.Revision);
            Components[key] = mended;
        }
    }

    public override void Complete(BaseData newPlayer)
    {
        foreach (var (key, component) in ((ProfileData)newPlayer).Components)
        {
            var own = Components.GetValueOrDefault(key);
            if (own is not (null or UnreadProfileComponent)) continue;
            if (own is not null) SetAside(key, own);
            Components[key] = component;
        }
    }

    public override Dictionary<string, object> GetAsRemote(IJsonParserService jsonConverter) => Components
        .Where(entry => entry.Value is not UnreadProfileComponent)
        .ToDictionary(entry => entry.Key, entry => entry.Value.AsRemote(jsonConverter));

    public override IReadOnlyCollection<string> UpdateByRemote(
        IReadOnlyDictionary<string, string> data, IJsonParserService jsonConverter, ILogsService logsService)
    {
        var unread = new List<string>();
        foreach (var (key, text) in data)
            if (jsonConverter.TryDeserialize<ProfileComponent>(text, out var component) && component.Type == key) Components[key] = component;
            else
            {
                logsService.Error($"The cloud entry {key} can't be read and stays as it is");
                unread.Add(key);
            }
        return unread;
    }

    /// <summary>Takes over a loaded component. Features hold the existing object, so only its content is replaced where that is possible.</summary>
    internal void Take(string key, ProfileComponent incoming)
    {
        if (!Components.TryGetValue(key, out var live)) Components[key] = incoming;
        else if (live.GetType() == incoming.GetType() && live is not UnreadProfileComponent) live.Replace(incoming);
        else if (live is not UnreadProfileComponent) SetAside(key, incoming);
        else
        {
            Components[key] = incoming;
            if (incoming is not UnreadProfileComponent) SetAside(key, live);
        }
    }

    internal void TakeSetAside(ProfileData other)
    {
        if (other._setAside is null || other == this) return;
        foreach (var (key, component) in other._setAside) SetAside(key, component);
    }

    void SetAside(string key, ProfileComponent component) => (_setAside ??= []).TryAdd(key, component);

    [OnDeserialized]
    void OnRead(StreamingContext context)
    {
        foreach (var (key, component) in Components)
            if (component is null) _hasHole = Components.Remove(key);
        if (_setAside is null) return;

        // An update of the game may have brought back the class that can read them.
        foreach (var (key, component) in _setAside)
        {
            if (component is null or UnreadProfileComponent) continue;
            if (Components.TryGetValue(key, out var live) && live.GetType() != component.GetType()) continue;
            Components[key] = live?.Merge(new(live, component, DataSourceEnum.Local, DataSourceEnum.Local)) ?? component;
            _setAside.Remove(key);
        }
        if (_setAside.Count == 0) _setAside = null;
    }

    public override string ToString() => $"PlayerData: {string.Concat(Components.Select(entry => $"{entry.Key}:{entry.Value}  |  "))} components";
}
