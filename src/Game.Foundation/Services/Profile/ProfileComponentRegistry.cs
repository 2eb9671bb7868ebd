using Services.JsonSerialization;

namespace Services.Profile;

/// <summary>
/// The classes of the profile's components. Each feature registers its own in its pre-install step, before the profile is read. A component without
/// a class is kept as it is.
/// </summary>
public static class ProfileComponentRegistry
{
    static readonly Dictionary<string, Func<ProfileComponent>> Makers = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<Type, string> Keys = [];

    static ProfileComponentRegistry() => TestReset.Register(() =>
    {
        Makers.Clear();
        Keys.Clear();
    });

    public static void Register<T>() where T : ProfileComponent, new()
    {
        string key = new T().Type;
        Makers[key] = () => new T();
        Keys[typeof(T)] = key;
    }

    public static string GetKey<T>() where T : ProfileComponent =>
        Keys.GetValueOrDefault(typeof(T)) ?? throw new ArgumentOutOfRangeException(null, $"Component type {typeof(T).Name} is not registered");

    internal static ProfileComponent? Create(string key) => Makers.GetValueOrDefault(key)?.Invoke();
}

/// <summary>Reads each component as the class of its "type". One that can't be read doesn't affect the others.</summary>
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

public static class ProfileComponentMigrationUtils
{
    public const int CurrentVersion = 1;

    public static JsonRecord MigrateProfileComponent(JsonRecord record) => record.Number("v") is { } version and <= 0
        ? throw new InvalidOperationException($"Unknown version {version} encountered during migration.")
        : record;

    /// <summary>For a future second version, which stores the room type as text.</summary>
    public static JsonRecord MigrateV1toV2(JsonRecord record)
    {
        if (record.Number("roomType") is { } roomType) record.Set("roomType", roomType.ToString());
        record.Set("version", 2);
        return record;
    }
}

/// <summary>A component that this build has no class for or can't read. It is saved as it was found.</summary>
public sealed class UnreadProfileComponent : ProfileComponent, IKeptJson
{
    public UnreadProfileComponent(JsonRecord json) : base(default) => (Json, Damaged) = (json, json);

    public JsonRecord Json { get; }

    protected override ProfileComponent MergeData(ProfileComponentMergeParams args) => args.ComponentB;
    protected override void ReplaceData(ProfileComponent otherComponent) { }

    public override string ToString() => "[not readable]";
}
