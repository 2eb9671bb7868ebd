using Services.Configuration;
using Services.JsonSerialization;
using Services.Profile.Saving;
using Services.Storage.Runtime;

namespace Services.Profile.Storing;

public sealed class ProfileService(BaseProfileModel profileModel, IConfigProxy<ProfileConfig> config, IJsonParserService jsonParserService,
    ServiceInitParams serviceArgs, ILogsService logsService) : Service(serviceArgs, logsService), IProfileService
{
    readonly ILogsService _logsService = logsService;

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
                or nameof(SaveProfileLocationEnum.IAPPurchaseSuccess),
        };
        _logsService.Verbose($"[saveParams = {saveParams}]");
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
