using Core.Common;
using Core.Events;
using Core.GameTime;
using Core.Registry;
using Core.ServiceFramework;
using Core.Startup;
using Engine;
using Infrastructure.EngineBAAS;
using Services.Authentication;
using Services.Configuration;
using Services.Connectivity;
using Services.Database.LocalResources;
using Services.JsonSerialization;
using Services.Profile;
using Services.Profile.Inventory;
using Services.Storage.Encryption;
using Services.Storage.LocalDatabase;
using Services.Storage.Runtime;
using Services.UserInfo;

namespace Game.Tests.Services.Profile;

/// <summary>One run of the game as far as saving goes: the real start-up handlers over a folder, a cloud and a configuration that outlive it.</summary>
sealed class SavedGame : IDisposable
{
    readonly ServicesController _services = new();
    readonly IEngineLifecycle _lifecycle;
    readonly SimpleFileIOService _files;

    /// <param name="features">Further services of the run. Called when the common objects have been bound.</param>
    public SavedGame(IDataFolder folder, FakeCloud? cloud = null, FakeConfiguration? configuration = null, bool isReadEarly = false,
        Func<SavedGame, InitHandler[]>? features = null)
    {
        _lifecycle = new SceneObject("bootstrap").Add<EngineLifecycle>();
        cloud ??= new();
        configuration ??= new();
        configuration.Values.TryAdd(nameof(ProjectConfigKeyEnum.Economy_ProfileDefault), NewPlayer);

        var regs = Regs;
        regs.Bind<IJsonParserService>(new JsonParserService(Logs));
        regs.Bind(_lifecycle);
        regs.Bind<IServicesController>(_services);
        regs.Bind<IUserInfoService>(new UserInfoService());
        regs.Bind<ILocalResourcesService>(new EngineLocalResourcesService());
        regs.Bind<IEventBus>(Events);
        regs.Bind<IProjectConfigService>(configuration);
        regs.Bind<IFileIOService>(_files = new(folder, Logs));
        regs.Bind<ILocalDatabaseService>(new SaveToFileLocalDatabaseService(
            regs.Need<IJsonParserService>(), _files, new ConstDatabaseKeyProvider("device"), Params(ServiceTypeEnum.LocalDatabase), Logs));
        regs.Bind<IConnectivityService>(cloud);
        regs.Bind<IAuthService>(cloud);
        regs.Bind<ICloudBackend>(cloud);

        InitHandler[] handlers =
        [
            new EngineRemoteProfileInitHandler(regs, Logs, Params(ServiceTypeEnum.RemoteProfile)),
            new ProfileInitializer(regs, Logs, Params(ServiceTypeEnum.Profile, ServiceTypeEnum.RemoteProfile)),
            new SessionInitializer(regs, Logs, Params(ServiceTypeEnum.Session, ServiceTypeEnum.Profile)),
            new InventoryIniter(regs, Params(ServiceTypeEnum.Inventory, ServiceTypeEnum.Profile), Logs),
            new ProfileSaverInitializer(regs, Logs, Params(ServiceTypeEnum.ProfileSave, ServiceTypeEnum.Profile, ServiceTypeEnum.Inventory)),
            .. features?.Invoke(this) ?? [],
        ];
        foreach (var handler in handlers) handler.PreInstall();
        foreach (var handler in handlers) handler.InstallStep0();
        (Profile, Inventory) = (regs.Need<IProfileService>(), regs.Need<IInventoryService>());
        if (isReadEarly) _ = Inventory.AllItems;
        _services.Start();
        Host.Until(() => _services.TryGetService(nameof(ServiceTypeEnum.ProfileSave), out var saver) && saver.IsReady, "the profile is not ready");
    }

    public static ProfileData NewPlayer => new(new Dictionary<string, ProfileComponent>
    {
        ["Registry"] = new RegistryProfileComponent(new() { ["ExpLevelInt"] = 0 }, [], []),
        ["Inventory"] = new InventoryProfileComponent(new() { ["x2"] = new("x2", 1) }),
    });

    public TestHost Host { get; } = new();
    public RegsContainer Regs { get; } = new("saved game");
    public RecordedLogs Logs { get; } = new();
    public EventBus Events { get; } = new();
    public IProfileService Profile { get; }
    public IInventoryService Inventory { get; }
    public RegistryProfileComponent Registry => Profile.GetProfileComponent<RegistryProfileComponent>();
    public int Sessions => Profile.GetProfileComponent<CommonProfileComponent>().SessionNumber;

    /// <summary>What a file holds, as the game would read it.</summary>
    public static string Decrypt(byte[]? file) => new PreDerivedKeyAesEncryptionService().Decrypt(file, "");

    public static byte[] Encrypt(string text) => new PreDerivedKeyAesEncryptionService().Encrypt(text, "");

    public static string FileName => $"local_profile_{ClientConfigUtils.APP_TAG}.dat";

    public void Save(SaveProfileLocationEnum location) => Profile.Save(location.ToString(), "test");

    /// <summary>Ends the run without telling the game. Writes that have begun are still finished, so that a test can look at the folder.</summary>
    public void Dispose()
    {
        _files.Flush();
        Host.Dispose();
    }

    public ServiceInitParams Params(ServiceTypeEnum type, params ServiceTypeEnum[] readyDeps) =>
        new(type.ToString(), _services, new ServiceDeps([.. readyDeps.Select(dep => dep.ToString())]), _lifecycle);
}
