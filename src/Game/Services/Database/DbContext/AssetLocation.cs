namespace Services.Database.DbContext;

/// <summary>The catalogue's description of one asset.</summary>
/// <param name="PrimaryKey">A path with slashes; its last part is the file name with its ending.</param>
public sealed record AssetLocation(string PrimaryKey, string InternalId, Type ResourceType);

/// <summary>How the locations of several labels are joined.</summary>
public enum MergeMode
{
    /// <summary>The first label that has an answer counts alone.</summary>
    None = 0,
    UseFirst = 0,
    Union = 1,
    Intersection = 2,
}
