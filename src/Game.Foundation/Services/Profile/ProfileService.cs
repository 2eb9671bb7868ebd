using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Services.Profile;

/// <summary>All access to the player's profile goes through this service.</summary>
public interface IProfileService : IService
{
    /// <summary>The highest room that the player has reached.</summary>
    int GlobalProgressLevelInt { get; }

    event Action? Updated;

    /// <summary>Asks for a save. Requests of one frame become one save.</summary>
    /// <param name="location">The reason: name of a <see cref="SaveProfileLocationEnum"/> value. It decides where the profile is saved.</param>
    /// <param name="requestPoint">Who asks.</param>
    void Save(string location, string requestPoint);

    /// <summary>The live component of this class, new if the profile had none. It stays the same object for the whole run.</summary>
    T GetProfileComponent<T>() where T : ProfileComponent, new();

    string GetProfileJson();
    void DeleteLocalProfile();
}

/// <summary>Why a save is asked for.</summary>
[JsonByName]
public enum SaveProfileLocationEnum
{
    AppPaused = 0,
    AppQuit = 10,
    ProfileChanged = 104,
    SoftCurChanged = 106,
    ForceSave = 108,
    SettingsSaveButton = 110,
    AutosaveByInterval = 120,
    IAPPurchaseSuccess = 130,
    Offers = 140,
    DiceRoll = 141,
}

public static class ProfileGameEvents
{
    /// <summary>Fire it to have the profile saved.</summary>
    public sealed class SaveProfileEvent(SaveProfileLocationEnum saveLocation) : GameEvent
    {
        public SaveProfileLocationEnum SaveLocation => saveLocation;
    }

    /// <summary>The player has gone to another room.</summary>
    public sealed class GlobalProgressLevelChangedEvent : GameEvent;
}

public sealed class ProfileService(BaseProfileModel profileModel, IConfigProxy<ProfileConfig> config, IJsonParserService jsonParserService,
    ServiceInitParams serviceArgs, ILogsService logsService) : Service(serviceArgs, logsService), IProfileService
{
    /// <summary>Nothing in the game raises it yet; the saver listens.</summary>
    public event Action? Updated { add { } remove { } }

    public int GlobalProgressLevelInt => profileModel.GlobalGameProgressLevelIndex;

    public void Save(string location, string requestPoint)
    {
        foreach (var component in profileModel.Data.Components.Values) component.IncrementRevision();
        var policy = config.Config;
        var saveParams = new ProfileSaveParams(location,
            policy.IsLocationToSaveLocal(location), policy.IsLocationToSaveRemote(location), policy.IsLocationToTryReconnect(location))
        {
            IsUrgent = location is nameof(SaveProfileLocationEnum.AppPaused) or nameof(SaveProfileLocationEnum.AppQuit)
                or nameof(SaveProfileLocationEnum.IAPPurchaseSuccess) or nameof(SaveProfileLocationEnum.SettingsSaveButton),
        };
        LogsService.Verbose($"[saveParams = {saveParams}]");
        profileModel.Save(saveParams);
    }

    public T GetProfileComponent<T>() where T : ProfileComponent, new() => profileModel.GetProfileComponent<T>();
    public string GetProfileJson() => jsonParserService.Serialize(profileModel.Data);
    public void DeleteLocalProfile() => profileModel.DeleteLocalProfile();

    protected override async Task InitAsyncInternal()
    {
        await profileModel.InitAsync();
        Ready();
    }
}

/// <summary>Owns the profile's data and its storage. Save requests wait for the next frame, and the last one of a frame wins.</summary>
public abstract class BaseProfileModel(StorageBuilder<ProfileData> playerDataBuilder, ILogsService logsService, IOneActionBuffer frameBuffer)
{
    readonly IDataStorage<ProfileData> _storage = playerDataBuilder.Build();

    public abstract int GlobalGameProgressLevelIndex { get; }

    public ProfileData Data => _storage.Data;

    public Task InitAsync() => _storage.Sync();
    public T GetProfileComponent<T>() where T : ProfileComponent, new() => Data.GetComponent<T>(ProfileComponentRegistry.GetKey<T>());
    public void DeleteLocalProfile() => _storage.DeleteLocalProfile();

    /// <summary>An urgent request is carried out before this returns, in place of the one that waited.</summary>
    public void Save(ProfileSaveParams args)
    {
        frameBuffer.ReplaceAction(() => SaveNow(args));
        if (!args.IsUrgent) return;
        frameBuffer.ReplaceAction(() => { });
        SaveNow(args);
    }

    void SaveNow(ProfileSaveParams args)
    {
        try { _storage.Save(args); }
        catch (Exception error) { logsService.Exception($"Failed to save data: {error.Message}", error); }
    }
}

public sealed class DebugPanelConfigurer_Profile(IProfileService profileService) : DebugPanelConfigurer
{
    const string Name = "PATH_ADD_ALL_1";

    protected override string ROOT => "Profile/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        console.AddAction(ROOT, Name, () => "Delete LOCAL PROFILE", profileService.DeleteLocalProfile);
        console.AddAction(ROOT, Name, () => "LOG PROFILE", () => EngineConsole.Info($"report = {profileService.GetProfileJson()}"));
    }
}
