using Services.JsonSerialization;

namespace Services.Profile.Storing;

public static class ProfileComponentMigrationUtils
{
    public const int CurrentVersion = 1;

    public static JsonRecord MigrateProfileComponent(JsonRecord record) => record.Number("v") is { } version and <= 0
        ? throw new InvalidOperationException($"Unknown version {version} encountered during migration.")
        : record;

    /// <summary>For a future second version, which names its room type.</summary>
    public static JsonRecord MigrateV1toV2(JsonRecord record)
    {
        if (record.Number("roomType") is { } roomType) record.Set("roomType", roomType.ToString());
        record.Set("version", 2);
        return record;
    }
}
