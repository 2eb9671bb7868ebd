using Services.Storage.Runtime;

namespace Services.Profile.Storing;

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
        catch (Exception e) { logsService.Exception($"Failed to save data: {e.Message}", e); }
    }
}
