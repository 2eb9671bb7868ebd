namespace Engine;

/// <summary>The 32 layers by name, for camera masks and rays. A name is given its number when it is first used.</summary>
public static class Layers
{
    /// <summary>Hit by no ray, whatever the mask.</summary>
    public const int Untouchable = 31;

    /// <summary>All layers that rays can hit.</summary>
    public const int All = 0x7FFFFFFF;

    static readonly List<string> Names = ["Default"];

    public static int Of(string name)
    {
        int index = Names.IndexOf(name);
        if (index >= 0) return index;
        if (Names.Count == Untouchable) throw new InvalidOperationException($"No layer is left for \"{name}\".");
        Names.Add(name);
        return Names.Count - 1;
    }

    public static int Mask(params ReadOnlySpan<string> names)
    {
        int mask = 0;
        foreach (string name in names) mask |= 1 << Of(name);
        return names.Length == 0 ? All : mask;
    }
}
