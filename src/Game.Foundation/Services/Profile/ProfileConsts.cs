using Services.JsonSerialization;

namespace Services.Profile;

/// <summary>Decides by the <see cref="SaveProfileLocationEnum"/> of a save whether it goes to this device, to the cloud, or to both.</summary>
public sealed class ProfileConfig(string[]? remoteDataComponentsKeys, string[]? remoteSaveLocations, string[]? localSaveLocations, bool isLocalDataEncrypted)
{
    HashSet<string>? _remoteSaveLocationsHash;

    /// <summary>Defaults for members that a configuration leaves out: the game still has to save on this device.</summary>
    public ProfileConfig() : this(null, null, Enum.GetNames<SaveProfileLocationEnum>(), true) { }

    /// <summary>Only these components are loaded from the cloud, but all are saved there.</summary>
    public string[]? RemoteDataComponentsKeys { get; } = remoteDataComponentsKeys;

    [JsonMember("remoteSaveLocations")] string[]? OwnRemoteSaveLocations { get; } = remoteSaveLocations;

    public string[]? ReconnectLocations { get; init; }
    public string[]? LocalSaveLocations { get; } = localSaveLocations;
    public bool IsLocalDataEncrypted { get; } = isLocalDataEncrypted;

    public IReadOnlySet<string> RemoteSaveLocations => _remoteSaveLocationsHash ??= [.. OwnRemoteSaveLocations ?? []];

    public bool IsLocationToSaveLocal(string location) => IsAmong(LocalSaveLocations, location);
    public bool IsLocationToSaveRemote(string location) => RemoteSaveLocations.Contains(location);
    public bool IsLocationToTryReconnect(string location) => IsAmong(ReconnectLocations, location);

    static bool IsAmong(string[]? locations, string location) => locations?.Contains(location, StringComparer.OrdinalIgnoreCase) == true;
}

public enum ProfileProjectConfigKeyEnum { ProfileConfig = 0, SaverConfig = 1 }

public static class ProfileConsts
{
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(ProfileProjectConfigKeyEnum.ProfileConfig)] = new ProfileConfig(
            remoteDataComponentsKeys: Enum.GetNames<ProfileComponentTypeEnum>(),
            remoteSaveLocations:
            [
                nameof(SaveProfileLocationEnum.ForceSave),
                nameof(SaveProfileLocationEnum.IAPPurchaseSuccess),
                nameof(SaveProfileLocationEnum.AutosaveByInterval),
                nameof(SaveProfileLocationEnum.SettingsSaveButton),
            ],
            localSaveLocations: Enum.GetNames<SaveProfileLocationEnum>(),
            isLocalDataEncrypted: true),
        [nameof(ProfileProjectConfigKeyEnum.SaverConfig)] = new ProfileSaverConfig(),
    };
}
