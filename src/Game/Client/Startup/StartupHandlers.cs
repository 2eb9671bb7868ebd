using Client.Common.Scenarios;
using Client.Common.Scenarios.Cutscenes;
using Client.Common.Scenarios.Dialogs;
using Client.Gameplay.Ringroll;
using Core.UI.Preloader;
using Features.GameTasks;
using Infrastructure.EngineBAAS;
using Services.AppCore;
using Services.AppLinks;
using Services.ATT;
using Services.Authentication;
using Services.Commands.Queues;
using Services.Commands.Server;
using Services.Configuration;
using Services.Configuration.Remote;
using Services.Debugging.RuntimeDebugs;
using Services.Profile.Cloud;
using Services.Profile.Inventory;
using Services.Profile.Storing;
using Services.SpritesProvision;
using Services.Storage.LocalDatabase;
using Service = Core.ServiceFramework.ServiceTypeEnum;

namespace Client.Startup;

/// <summary>
/// Everything that is built when the game starts, in order. A feature adds one row at its place. In each pass a handler finds what the rows above it
/// have bound; when its service starts is decided by the services that it needs, not by the place of its row.
/// </summary>
public sealed class StartupHandlers(IRegs regs, ILogsService logs, IServicesController controller, IEngineLifecycle lifecycle)
{
    /// <summary>Nobody waits for these: their features are not built yet. Whoever adds the row of one takes its name away here.</summary>
    public static IReadOnlySet<Service> Missing { get; } = new HashSet<Service>
    {
        Service.Audio,
        Service.GameCurrencies,
        Service.Popups,
    };

    /// <param name="startServices">From this row on services may start.</param>
    public List<IInitHandler> Create(Action startServices) =>
    [
        new GameCommandsQueueInitHandler(regs, logs, For(Service.GameCommands)),
        new ServerInitHandler(regs, logs, For(Service.Server, needs: [Service.GameCommands])),
        new LocalDatabaseIniter(logs),
        new SpriteAssetsInitializer(regs, logs, For(Service.SpriteAssets, needs: [Service.LocalDatabase])),
        new EngineServicesCoreInitHandler(regs, logs, For(Service.EngineServicesCore, needs: [Service.LocalDatabase])),
        new AuthInitHandler(regs, logs, For(Service.Auth, needs: [Service.EngineServicesCore])),
        new RemoteConfigInitHandler(regs, logs, For(Service.RemoteConfig, needs: [Service.Auth])),
        new ProjectConfigInitHandler(regs, logs, For(Service.ProjectConfig, needs: [Service.RemoteConfig]), ClientProjectConfigConsts.DEFAULT_CONFIGS),
        new PreloaderIniter(regs, logs),
        new UrlServiceIniter(regs, logs, For(Service.AppLinks, needs: [Service.ProjectConfig], ServiceStateEnum.READY)),
        new DebugsInitializer(regs, logs, For(Service.Debugs, needs: [Service.Profile, Service.Inventory, Service.GameCurrencies, Service.Popups, Service.Audio])),
        new CutscenesInitHandler(regs, logs, For(Service.Cutscenes, needs: [Service.Popups])),
        new DialogsInitalizer(regs, logs, For(Service.Dialogs, needs: [Service.Popups], ServiceStateEnum.READY)),
        new ScenariosInitHandler(regs, logs, For(Service.Scenarios, needs: [Service.Cutscenes, Service.Dialogs])),
        new LogsInitializer(regs, logs),
        new AppServiceIniter(regs, logs, For(Service.AppCore, needs: [Service.ProjectConfig])),
        new EngineRemoteProfileInitHandler(regs, logs, For(Service.RemoteProfile, needs: [Service.Auth, Service.ProjectConfig])),
        new ProfileInitializer(regs, logs, For(Service.Profile, needs: [Service.RemoteProfile, Service.LocalDatabase, Service.ProjectConfig])),
        new InventoryIniter(regs, For(Service.Inventory, needs: [Service.Profile]), logs),
        new GameTasksInitializer(regs, logs, For(Service.GameTasks, needs: [Service.ProjectConfig, Service.Popups, Service.Profile, Service.Inventory])),
        new RingrollIniter(regs, logs),
        new ATTInitHandler(regs, logs, For(Service.ATT)),
        new ActionInitHandler(startServices, logs),
    ];

    ServiceInitParams For(
        Service type, Service[]? needs = null, ServiceStateEnum initialState = ServiceStateEnum.NONE, ServiceFailParams? onFailure = null)
    {
        string[] present = [.. (needs ?? []).Where(static need => !Missing.Contains(need)).Select(static need => need.ToString())];
        return new(type.ToString(), controller, new ServiceDeps(present), lifecycle, initialState, onFailure);
    }
}
