using Client.Common.Clipboards;
using Client.Gameplay;
using Core.Coroutines;
using Core.Patterns.StateMachines;
using Core.Probabilities;
using Core.RandomValues;
using Core.UI.Layout;
using Core.UI.Screens;
using Services.Connectivity;
using Services.Database.DbContext;
using Services.Database.DbContext.ContentCatalogWrapper;
using Services.Database.LocalResources;
using Services.GameControllers;
using Services.GameControllers.GameStates;
using Services.GameControllers.GameStates.States.States;
using Services.JsonSerialization;
using Services.Storage.LocalDatabase;
using Services.Storage.Runtime;
using Services.Storage.Session;
using Services.UserInfo;
using Tools.CommonTools;

namespace Client.Startup;

/// <summary>Wires the whole game, once. Everything that it makes lives until the program ends.</summary>
public sealed class Bootstrapper : Component
{
    protected override void OnStart() => StartAsync().Forget();

    async Task StartAsync()
    {
        var regs = GlobalRegs.Regs;
        try
        {
            BindCoreObjects(regs);
            await regs.Need<IFileIOService>().WaitUntilReadableAsync();
            if (!regs.Need<IBuildConfigService>().IsRelease) SceneObject.Add<ScreenshotTool>();
            regs.Bind(new ServicesStepsIniter(CreateHandlers(regs), regs.Need<ILogsService>()));
            Start(regs);
        }
        catch (Exception error)
        {
            EngineConsole.Error("The game can't be put together.", error);
            // Mostly it is a save that can't be read: the system's words name the file.
            EventBus.Instance.Fire(new StartupFailedEvent($"{nameof(Bootstrapper)}\n{error.Message}"));
        }
    }

    /// <summary>What every feature may rely on while it is built.</summary>
    void BindCoreObjects(RegsContainer regs)
    {
        regs.Bind<IGameRoot>(Game.Root = new GameRoot());
        regs.Bind<IGameplayActivity>(GameplayActivity.Instance);
        regs.Bind<IGameContext>(new GameContext());
        var resources = new EngineLocalResourcesService();
        regs.Bind<ILocalResourcesService>(resources);
        var build = new BuildConfigService(resources, nameof(BuildConfig));
        regs.Bind<IBuildConfigService>(build);
        var logger = new ClientLogger($"{ClientConfigUtils.APP_TAG}_DEFAULT_LOGGER", build.IsRelease ? LogslevelEnum.Error : LogslevelEnum.Verbose);
        regs.Bind<IClientLogger>(logger);
        var logs = new LogsService(logger);
        regs.Bind<ILogsService>(logs);
        var json = new JsonParserService(logs);
        regs.Bind<IJsonParserService>(json);
        var files = new SimpleFileIOService(EngineHost.Current.Platform.Data, logs);
        regs.Bind<IFileIOService>(files);
        var controller = new ServicesController();
        regs.Bind<IServicesController>(controller);
        regs.Bind<IEnabledService>(new EnabledService());
        regs.Bind<IEngineThread>(MainThreadDispatcher.Instance);
        regs.Bind<IEventBus>(EventBus.Instance);
        regs.Bind<IBuildInfoProvider>(new BuildInfoProvider(resources, json));
        regs.Bind<ICoroutineService>(SceneObject.Add<CoroutineService>());
        var random = new RandomService();
        regs.Bind<IRandomService>(random);
        regs.Bind<IUIDProvider>(new UIDProvider(random));
        regs.Bind<IGameUIService>(new GameUIService());
        regs.Bind<IProbabilityService>(new ProbabilityService(random));
        var lifecycle = SceneObject.Add<EngineLifecycle>();
        regs.Bind<IEngineLifecycle>(lifecycle);
        regs.Bind<IGameTimeService>(new GameTimeService(lifecycle));

        regs.Bind<IUserInfoService>(new UserInfoService());
        var clipboard = new EngineClipboardService(logs);
        regs.Bind<Core.Clipboards.IClipboard>(clipboard);
        regs.Bind<IClipboardService>(clipboard);
        regs.Bind<IConnectivityService>(new ConnectivityService(lifecycle));
        var canvasOffsets = new CanvasOffsetsProxy(new DefaultCanvasOffsets());
        regs.Bind(canvasOffsets);
        regs.Bind<ICanvasOffsetsProvider>(canvasOffsets);
        regs.Bind<ISessionDataStorage>(new SessionDataStorage());
        regs.Bind<IDatabaseService>(new ContentCatalogDatabase(logs, new ResourceEqualityComparer()));
        regs.Bind<ILocalDatabaseService>(new SaveToFileLocalDatabaseService(
            json, files, new ConstDatabaseKeyProvider($"playerLocalData_{ClientConfigUtils.APP_TAG}"),
            new(nameof(ServiceTypeEnum.LocalDatabase), controller, new ServiceDeps([]), lifecycle), logs));
    }

    static List<IInitHandler> CreateHandlers(RegsContainer regs)
    {
        var controller = regs.Need<IServicesController>();
        return new StartupHandlers(regs, regs.Need<ILogsService>(), controller, regs.Need<IEngineLifecycle>()).Create(() =>
        {
            controller.Start();
            Game.Root!.Init();
        });
    }

    /// <summary>Builds all features inside this call; the services come up in the frames that follow.</summary>
    static void Start(RegsContainer regs)
    {
        var model = new GlobalStateMachineModel();
        var states = new Dictionary<GlobalStateEnum, IState>
        {
            [GlobalStateEnum.Init] = new InitGlobalState(model, regs),
            [GlobalStateEnum.Main] = new MainGlobalState(regs.Need<IGameplayActivity>(), regs.Need<IEventBus>()),
        };
        var machine = new GlobalStateMachine(states, model, regs.Need<IGameTimeService>());
        var context = regs.Need<IGameContext>();
        machine.StateChanged += change => context.SetContextValue(nameof(GameContextParameterEnum.location), change.NewState);
        machine.TryChange(GlobalStateEnum.Init, null);
    }
}
