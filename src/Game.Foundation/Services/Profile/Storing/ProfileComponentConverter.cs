using Services.JsonSerialization;

namespace Services.Profile.Storing;

/// <summary>Reads each component as the class of its "type". One that can't be read costs nothing but itself.</summary>
public sealed class ProfileComponentConverter(ILogsService logsService) : JsonCreationConverter<ProfileComponent>
{
    protected override ProfileComponent Create(Type objectType, JsonRecord record)
    {
        ProfileComponentMigrationUtils.MigrateProfileComponent(record).DropNulls();
        string? type = record.Text("type");
        if (!Enum.TryParse(type, ignoreCase: true, out ProfileComponentTypeEnum key) || ProfileComponentRegistry.Create(key.ToString()) is not { } component)
            throw new ArgumentOutOfRangeException(nameof(record), type, "There is no profile component of this type.");
        return component;
    }

    protected override ProfileComponent Rescue(JsonRecord record, Exception error)
    {
        logsService.Exception($"The profile component {record.Text("type") ?? "without a type"} can't be read and is kept as it is: {error.Message}", error);
        return new UnreadProfileComponent(record);
    }
}
