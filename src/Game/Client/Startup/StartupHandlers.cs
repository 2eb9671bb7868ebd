using Client.Common.Scenarios;
using Client.Common.Scenarios.Cutscenes;
using Client.Common.Scenarios.Dialogs;
using Core.UI.Preloader;
using Features.GameTasks;
using Services.Commands.Queues;
using Services.Commands.Server;
using Services.SpritesProvision;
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
        Service.Inventory,
        Service.LocalDatabase,
        Service.Popups,
        Service.Profile,
        Service.ProjectConfig,
    };

    /// <param name="startServices">From this row on services may start.</param>
    public List<IInitHandler> Create(Action startServices) =>
    [
        new GameCommandsQueueInitHandler(regs, logs, For(Service.GameCommands)),
        new ServerInitHandler(regs, logs, For(Service.Server, needs: [Service.GameCommands])),
        new SpriteAssetsInitializer(regs, logs, For(Service.SpriteAssets, needs: [Service.LocalDatabase])),
        new PreloaderIniter(regs, logs),
        new CutscenesInitHandler(regs, logs, For(Service.Cutscenes, needs: [Service.Popups])),
        new DialogsInitalizer(regs, logs, For(Service.Dialogs, needs: [Service.Popups], ServiceStateEnum.READY)),
        new ScenariosInitHandler(regs, logs, For(Service.Scenarios, needs: [Service.Cutscenes, Service.Dialogs])),
        new GameTasksInitializer(regs, logs, For(Service.GameTasks, needs: [Service.ProjectConfig, Service.Popups, Service.Profile, Service.Inventory])),
        new ActionInitHandler(startServices, logs),
    ];

    ServiceInitParams For(
        Service type, Service[]? needs = null, ServiceStateEnum initialState = ServiceStateEnum.NONE, ServiceFailParams? onFailure = null)
    {
        string[] present = [.. (needs ?? []).Where(static need => !Missing.Contains(need)).Select(static need => need.ToString())];
        return new(type.ToString(), controller, new ServiceDeps(present), lifecycle, initialState, onFailure);
    }
}
