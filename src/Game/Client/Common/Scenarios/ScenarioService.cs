using Features.Tutorials;
using Gameplay.Conditions;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.Navigation;
using Services.Profile;

namespace Client.Common.Scenarios;

public interface IScenarioService : IService
{
    event Action<ScenarioBlockConfig>? BlockStarted;

    /// <summary>The next block may have started already.</summary>
    event Action<ScenarioBlockConfig>? BlockCompleted;

    void DoOnBlockStarted(ScenarioBlockConfig blockConfig);
    void DoOnBlockCompleted(ScenarioBlockConfig blockConfig);
}

/// <summary>Tells the story: brings every configured block to life when the game starts.</summary>
public sealed class ScenarioService(
    IConfigProxy<ScenariosConfig> config, IScenarioRuntimeFactory runtimeFactory, IRegs regs, ServiceInitParams serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IScenarioService
{
    public event Action<ScenarioBlockConfig>? BlockStarted;
    public event Action<ScenarioBlockConfig>? BlockCompleted;

    public void DoOnBlockStarted(ScenarioBlockConfig blockConfig) => BlockStarted?.Invoke(blockConfig);
    public void DoOnBlockCompleted(ScenarioBlockConfig blockConfig) => BlockCompleted?.Invoke(blockConfig);

    protected override Task InitAsyncInternal()
    {
        // The game waits for this service: a bad block must not keep it from starting.
        var blocks = config.Config?.AllBlocks ?? [];
        var profile = regs.Need<IProfileService>();
        if (blocks.Any(static block => block.Id == nameof(ScenarioStepIdEnum.CutsceneIntro))) EarlierPlay.PassKnownSteps(profile);
        foreach (var block in blocks)
            try
            {
                runtimeFactory.Create(this, block)?.Start();
            }
            catch (Exception error)
            {
                LogsService.Exception($"The story goes on without {block}.", error);
            }
        Ready();
        return Task.CompletedTask;
    }
}

public interface IScenarioRuntimeFactory
{
    /// <summary>Null for an unknown kind of block.</summary>
    BaseScenarioBlockRuntime? Create(IScenarioService scenarioService, ScenarioBlockConfig blockConfig);
}

public sealed class ScenarioRuntimeFactory(IRegs regs, IDebugService? debugService, IConfigProxy<ScenariosSettingsConfig> settings, ILogsService logsService)
    : IScenarioRuntimeFactory
{
    public BaseScenarioBlockRuntime? Create(IScenarioService scenarioService, ScenarioBlockConfig blockConfig)
    {
        var services = new ScenarioBlockServices(
            scenarioService, regs.Need<IGameConditionsService>(), regs.Need<IServerService>(), regs.Need<IGameCommandsService>(),
            regs.Need<IProfileService>(), regs.Need<ITutorialService>(), regs.Need<IGameNavigationService>(), regs.Need<IEventBus>(),
            logsService, debugService, settings);
        return blockConfig switch
        {
            CutsceneScenarioBlockConfig cutscene => new CutsceneScenarioBlockRuntime(cutscene, services),
            DialogScenarioBlockConfig dialog => new DialogScenarioBlockRuntime(dialog, services),
            TutorialScenarioBlockConfig tutorial => new TutorialScenarioBlockRuntime(tutorial, services),
            GameplayCommandScenarioBlockConfig command => new GameplayCommandScenarioBlockRuntime(command, services),
            FocusCameraCommandScenarioBlockConfig focus => new FocusCameraCommandScenarioBlockRuntime(focus, services),
            _ => null,
        };
    }
}
