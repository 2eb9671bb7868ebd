using Core.UI.Popups;
using Features.PlayerLevels;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;

namespace Tools.TestingAutomation;

/// <summary>Automatons that play the game by themselves, for long tests. Only one of them can be on; at the start none is.</summary>
public interface IAutomataService : IService
{
    ITestAutomaton? CurrentTestAutomaton { get; }

    /// <summary>Stops the current automaton and starts the next one.</summary>
    void SwitchAutomaton();

    /// <summary>Does nothing before one has been chosen.</summary>
    void SwitchCurrentTestAutomatonActive();
}

public sealed class AutomataService(
    IProjectConfigService projectConfigService, IAutomatonFactory automatonFactory, ServiceInitParams? initParams, ILogsService logsService)
    : Service(initParams, logsService), IAutomataService
{
    List<ITestAutomaton> _defaultAutomatons = [];

    public ITestAutomaton? CurrentTestAutomaton { get; private set; }

    public void SwitchAutomaton()
    {
        if (_defaultAutomatons.Count == 0) return;
        int current = 0;
        if (CurrentTestAutomaton is { } running)
        {
            current = _defaultAutomatons.IndexOf(running);
            running.Stop();
        }
        CurrentTestAutomaton = _defaultAutomatons[(current + 1) % _defaultAutomatons.Count];
        CurrentTestAutomaton.Start();
    }

    public void SwitchCurrentTestAutomatonActive()
    {
        if (CurrentTestAutomaton is not { } automaton) return;
        if (automaton.IsOn) automaton.Stop();
        else automaton.Start();
    }

    protected override Task InitAsyncInternal()
    {
        if (Read<TestingAutomataConfig>(TestingAutomationProjectConfigKeyEnum.TestingAutomataConfig) is not { IsOn: true })
        {
            Cancel();
            return Task.CompletedTask;
        }
        var configs = Read<TestingAutomatonsConfig>(TestingAutomationProjectConfigKeyEnum.AutomatonsConfig)?.DefaultAutomatonConfigs ?? [];
        _defaultAutomatons = [.. configs.Select(automatonFactory.Create)];
        Ready();
        return Task.CompletedTask;
    }

    T? Read<T>(TestingAutomationProjectConfigKeyEnum key) where T : class => new KeyedConfigProxy<T>(key.ToString(), projectConfigService).Config;
}

public interface IAutomatonFactory
{
    ITestAutomaton Create(TestingAutomatonConfig config);
}

public sealed class AutomatonFactory(
    IEngineLifecycle engineLifecycle, ILogsService logsService, IPopupsService popupsService, IPlayerLevelService playerLevelService) : IAutomatonFactory
{
    public ITestAutomaton Create(TestingAutomatonConfig config) =>
        new DefaultTestAutomaton(engineLifecycle, config, logsService, popupsService, playerLevelService);
}

public sealed class TestingAutomationIniter(IRegs regs, ILogsService logsService, ServiceInitParams initParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Need<IProjectConfigService>().RegisterDefaultValues(TestingAutomationConsts.DEFAULT_CONFIGS);

    protected override void DoInstallStep1()
    {
        var factory = new AutomatonFactory(regs.Need<IEngineLifecycle>(), LogsService, regs.Need<IPopupsService>(), regs.Need<IPlayerLevelService>());
        var service = new AutomataService(regs.Need<IProjectConfigService>(), factory, initParams, LogsService);
        regs.Bind<IAutomataService>(service);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_TestingAutomation(service));
    }
}

public sealed class DebugPanelConfigurer_TestingAutomation(IAutomataService automata) : DebugPanelConfigurer
{
    protected override string ROOT => "TestAutomata/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        console.AddAction(
            ROOT, "TURN_AUTOMATON_ON_OFF", () => $"Automaton Is On: {automata.CurrentTestAutomaton?.IsOn == true}", automata.SwitchCurrentTestAutomatonActive);
        console.AddAction(ROOT, "SWITCH_AUTOMATON", () => $"Current Automaton: {automata.CurrentTestAutomaton?.Name}", automata.SwitchAutomaton);
    }
}
