namespace Engine;

/// <summary>
/// The index of all content, complete before the game starts. A name that comes from outside is only ever looked up here, never made into a path.
/// </summary>
public sealed class Catalogue
{
    readonly List<ContentEntry> _entries = [];
    readonly Dictionary<ContentEntry, object> _loaded = [];

    public IReadOnlyList<ContentEntry> Entries => _entries;

    public void Add(ContentEntry entry) => _entries.Add(entry);

    /// <summary>Registers a template under a folder and labels: <c>AddTemplate("popups", "settings", Build, "popups")</c>.</summary>
    public void AddTemplate(string folder, string name, Func<SceneObject> build, params string[] labels)
    {
        var template = new Template(name, build);
        Add(new($"{folder}/{name}.object", labels, typeof(Template), () => template));
    }

    /// <summary>Everything that bears the label, in order of registration.</summary>
    public IEnumerable<ContentEntry> WithLabel(string label) =>
        _entries.Where(entry => entry.Labels.Contains(label, StringComparer.OrdinalIgnoreCase));

    public ContentEntry? Find(string key) => _entries.Find(entry => entry.Key.Equals(key, StringComparison.OrdinalIgnoreCase));

    /// <summary>Loads the asset on the first call and keeps it. An asset that can't be loaded throws on every call.</summary>
    public object Load(ContentEntry entry)
    {
        if (!_loaded.TryGetValue(entry, out object? asset)) _loaded[entry] = asset = entry.Load();
        return asset;
    }

    /// <summary>Forgets a loaded asset, so that the next request loads it anew. False when it doesn't come from this catalogue.</summary>
    public bool Release(object asset)
    {
        foreach (var (entry, loaded) in _loaded)
            if (ReferenceEquals(loaded, asset)) return _loaded.Remove(entry);
        return false;
    }
}
