using Core.Animations.State;
using Core.Events;
using Core.GameTime;
using Core.Logging;
using Core.RandomValues;
using Core.Registry;
using Core.ServiceFramework;
using Core.Startup;
using Core.UI.Fly;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Screens;
using Core.UI.Tooltips;
using Engine;
using Game.Tests.Services;
using Game.Tests.Services.Profile;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.DbContext.ContentCatalogWrapper;
using Services.Database.LocalResources;

namespace Game.Tests.Core.UI;

/// <summary>The interface's services from their real start-up handlers, over the templates that a test brings.</summary>
sealed class UiGame : IDisposable
{
    readonly ServicesController _services = new();

    public UiGame(Action<Catalogue> addTemplates)
    {
        addTemplates(Host.Engine.Catalogue);
        Resources.Register("Popups/PopupsSettings", static () =>
        {
            var root = new Template("popups_root", static () => Root());
            return new PopupsSettings(new(root, root));
        });

        var lifecycle = new SceneObject("bootstrap").Add<EngineLifecycle>();
        Regs.Bind<IEngineLifecycle>(lifecycle);
        Regs.Bind<ILogsService>(Logs);
        Regs.Bind<IEventBus>(EventBus.Instance);
        Regs.Bind<IGameContext>(new GameContext());
        Regs.Bind<IGameTimeService>(new GameTimeService(lifecycle));
        Regs.Bind<IRandomService>(new RandomService());
        Regs.Bind<IProjectConfigService>(new FakeConfiguration());
        Regs.Bind<ILocalResourcesService>(new EngineLocalResourcesService());
        Regs.Bind<IDatabaseService>(new ContentCatalogDatabase(Logs, new ResourceEqualityComparer()));

        IInitHandler[] handlers =
        [
            new LocalizationInitializer(Regs, Logs, Params(ServiceTypeEnum.Localization)),
            new GameCommandsQueueInitHandler(Regs, Logs, Params(ServiceTypeEnum.GameCommands)),
            new ServerInitHandler(Regs, Logs, Params(ServiceTypeEnum.Server)),
            new AnimationServiceInitializer(Regs, Logs),
            new PopupsInitializer(Regs, Logs, Params(ServiceTypeEnum.Popups)),
            new TooltipsInitializer(Regs, Logs),
            new FlyInitializer(Regs, Logs),
        ];
        new ServicesStepsIniter([.. handlers], Logs).Init(null);
        _services.Start();
        Regs.Need<IGameCommandsService>().IsOn = true;

        ServiceInitParams Params(ServiceTypeEnum type) => new(type.ToString(), _services, new ServiceDeps([]), lifecycle);
    }

    public TestHost Host { get; } = new();
    public RecordedLogs Logs { get; } = new();
    public RegsContainer Regs { get; } = GlobalRegs.Regs;
    public IPopupsService Popups => Regs.Need<IPopupsService>();

    public void Dispose() => Host.Dispose();

    static SceneObject Root()
    {
        var root = Canvas.Make("popups");
        return root.With(new UIRootComponent { Canvas = root.Get<Canvas>()!, ContainerTransform = root.Transform });
    }
}
