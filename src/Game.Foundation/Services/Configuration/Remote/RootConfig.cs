namespace Services.Configuration.Remote;

/// <summary>Which configurations a version of the game reads. The first condition that matches decides, so the order of the text is kept.</summary>
public sealed class RootConfig
{
    public OrderedDictionary<string, KeysConfig?> KeysByVersion { get; init; } = [];
}

public sealed class KeysConfig
{
    public string?[]? Keys { get; init; }
}
