using Services.JsonSerialization;

namespace Services.Profile.Storing;

/// <summary>Reads each component as the class of its "type". One that can't be read costs nothing but itself.</summary>
public sealed class ProfileComponentConverter(ILogsService logsService) : SavedRecordConverter<ProfileComponent>
{
    protected override string[] Head { get; } = ["type", "v"];

    protected override ProfileComponent Create(Type objectType, JsonRecord record)
    {
        string? type = ProfileComponentMigrationUtils.MigrateProfileComponent(record).Text("type");
        if (!Enum.TryParse(type, ignoreCase: true, out ProfileComponentTypeEnum key) || ProfileComponentRegistry.Create(key.ToString()) is not { } component)
            throw new ArgumentOutOfRangeException(nameof(record), type, "There is no profile component of this type.");
        return component;
    }

    protected override ProfileComponent Keep(JsonRecord record, Exception error)
    {
        logsService.Exception($"The profile component {record.Text("type") ?? "without a type"} can't be read and is kept as it is: {error.Message}", error);
        return new UnreadProfileComponent(record);
    }

    protected override void OnDamaged(ProfileComponent result, JsonRecord record, IReadOnlyCollection<string> losses)
    {
        logsService.Error($"The profile component {result.Type} is damaged and has lost {string.Join(", ", losses)}");
        result.Damaged = record;
    }
}
