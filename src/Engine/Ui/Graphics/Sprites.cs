namespace Engine;

/// <summary>All sprites by name, whatever the letter case.</summary>
public sealed class Sprites
{
    readonly Dictionary<string, Sprite> _byName = new(StringComparer.OrdinalIgnoreCase);
    readonly List<SpriteModel> _all = [];

    public IReadOnlyList<SpriteModel> All => _all;
    public IReadOnlyDictionary<string, Sprite> ByName => _byName;

    /// <summary>The other names are aliases of the same picture.</summary>
    public void Add(SpriteModel model, params ReadOnlySpan<string> otherNames)
    {
        _all.Add(model);
        Order(model);
        _byName[model.Sprite.Name] = model.Sprite;
        foreach (string name in otherNames) _byName[name] = model.Sprite;
    }

    /// <summary>Raised when the photographs may have got lost. Each is taken once more when it is next shown.</summary>
    public event Action? Lost;

    internal void TakeAgain()
    {
        _all.ForEach(Order);
        Lost?.Invoke();
    }

    static void Order(SpriteModel model) => model.Sprite.Take = () => EngineHost.Current.Platform.Renderer.TakePictures([model]);

    /// <summary>The sprite, or null. A name that doesn't exist is reported, except an empty one.</summary>
    public Sprite? Find(ReadOnlySpan<char> name)
    {
        if (!_byName.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out var sprite) && name.Length > 0)
            MissingContent.Report("picture", name.ToString());
        return sprite;
    }
}
