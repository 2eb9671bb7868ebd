namespace Services.Database.DbContext;

/// <summary>Where the catalogue keeps one asset.</summary>
public sealed class AssetLocation(ContentEntry entry)
{
    /// <summary>A path with slashes; its last part is the file name with its ending.</summary>
    public string PrimaryKey => entry.Key;

    public Type ResourceType => entry.Type;

    internal ContentEntry Entry => entry;
}

/// <summary>How the locations of several labels are joined.</summary>
public enum MergeMode
{
    /// <summary>The first label that has an answer counts alone.</summary>
    None = 0,
    UseFirst = 0,
    Union = 1,
    Intersection = 2,
}
