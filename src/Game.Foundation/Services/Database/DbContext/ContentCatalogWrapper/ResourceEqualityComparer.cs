namespace Services.Database.DbContext.ContentCatalogWrapper;

/// <summary>An asset found under two labels is one asset.</summary>
public sealed class ResourceEqualityComparer : IEqualityComparer<AssetLocation>
{
    public bool Equals(AssetLocation? x, AssetLocation? y) => x?.PrimaryKey == y?.PrimaryKey && x?.ResourceType == y?.ResourceType;
    public int GetHashCode(AssetLocation location) => HashCode.Combine(location.PrimaryKey, location.ResourceType);
}
