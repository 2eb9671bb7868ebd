using Gameplay.Conditions;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;
using Services.Profile;

namespace Client.Common.Scenarios;

public sealed class ScenariosInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        regs.Need<IJsonParserService>().RegisterConverter<ScenarioBlockConfig>(new ScenarioStepConfigConverter(LogsService));
        ProfileComponentRegistry.Register<ScenarioProfileComponent>();
        ConditionRegistry.Register<ProfileScenarioStepPassedConditionConfig>(
            GlobalConditionTypeEnum.ProfileScenarioStepPassed,
            regs => new ProfileScenarioStepPassedConditionRuntimeFactory(regs.ResolveLazy<IProfileService>(), LogsService));
    }

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(ScenarioConsts.DEFAULT_CONFIGS);
        var debug = regs.Resolve<IDebugService>();
        var factory = new ScenarioRuntimeFactory(
            regs, debug, regs.Config<ScenariosSettingsConfig>(ScenariosProjectConfigKeyEnum.ScenariosSettingsConfig), LogsService);
        var service = new ScenarioService(
            regs.Config<ScenariosConfig>(ScenariosProjectConfigKeyEnum.ScenariosConfig), factory, regs, serviceInitParams, LogsService);
        regs.Bind<IScenarioService>(service);
        debug?.AddDebugPanel(new Scenarios_DebugPanelConfigurer(debug));
    }
}

/// <summary>Switches kinds of blocks off. They count as passed when their turn comes.</summary>
public sealed class Scenarios_DebugPanelConfigurer(IDebugService debugService) : DebugPanelConfigurer
{
    protected override string ROOT => "Scenarios/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        foreach (var group in (ReadOnlySpan<ScenarioGroupEnum>)[ScenarioGroupEnum.Tutorial, ScenarioGroupEnum.Cutscene, ScenarioGroupEnum.Dialog])
        {
            string kind = group.ToString();
            console.AddAction(ROOT, $"{kind}IsEnabled", () => $"{kind} is enabled = {IsEnabled(kind)}", () => debugService.SetBool(kind, !IsEnabled(kind)));
        }
    }

    bool IsEnabled(string kind) => debugService.GetBool(kind, true);
}
