namespace Engine;

/// <summary>Content that is built into the program and can be loaded without waiting, by path: settings, root canvases, lists.</summary>
public static class Resources
{
    static readonly Dictionary<string, Func<object>> Known = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, object> Loaded = new(StringComparer.OrdinalIgnoreCase);

    static Resources() => TestReset.Register(Loaded.Clear);

    public static void Register(string path, Func<object> load) => Known[path] = load;

    /// <summary>The resource, or null when there is none of this type at the path.</summary>
    public static T? Load<T>(string path) where T : class
    {
        if (!Loaded.TryGetValue(path, out object? resource))
        {
            if (!Known.TryGetValue(path, out var load)) return null;
            Loaded[path] = resource = load();
        }
        return resource as T;
    }

    /// <summary>Everything of this type whose path lies in the folder.</summary>
    public static T[] LoadAll<T>(string folder) where T : class =>
        [.. Known.Keys.Where(path => path.StartsWith(folder + "/", StringComparison.OrdinalIgnoreCase)).Select(Load<T>).OfType<T>()];
}
