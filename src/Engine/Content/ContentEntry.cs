namespace Engine;

/// <summary>One piece of content: where it is found and how it comes to be.</summary>
/// <param name="Key">"folder/name.object" for templates, "folder/name" for all else.</param>
/// <param name="Labels">In lower case.</param>
/// <param name="Type">The class of what is made.</param>
public sealed record ContentEntry(string Key, IReadOnlyList<string> Labels, Type Type, Func<object> Load)
{
    /// <summary>The last part of the key without its ending, in lower case.</summary>
    public string Name { get; } = Path.GetFileNameWithoutExtension(Key).ToLowerInvariant();
}
