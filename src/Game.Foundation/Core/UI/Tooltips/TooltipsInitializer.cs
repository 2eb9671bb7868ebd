using System.Numerics;
using Core.RandomValues;
using Core.UI.Popups;
using Gameplay.Currencies;
using Services.Commands;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;

namespace Core.UI.Tooltips;

public sealed class TooltipsInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    TooltipsService? _tooltips;

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(TooltipsConsts.DEFAULT_CONFIGS);
        var pool = regs.TemplatesPool(LogsService, "tooltips");
        _tooltips = new(
            regs.Config<TooltipsConfig>(TooltipsProjectConfigKeyEnum.TooltipsConfig), pool,
            regs.Need<IRandomService>(), LogsService);
        regs.Bind<ITooltipsService>(_tooltips);
        // While the player is reading a sentence, nothing else opens by itself.
        regs.Need<IGameCommandsService>().WaitWhile(() => _tooltips.IsAnyShown(nameof(TooltipTypeEnum.label)));
        // Sentences would stay above the new popup, although it covers what they explain.
        regs.Need<IEventBus>().Subscribe<PopupGameEvents.PopupOpenedEvent>(_ => _tooltips.HideAll(nameof(TooltipTypeEnum.label)));
        // A sentence about a tile of the board means nothing in a room. One that sends the player from a room to the board has to stay.
        regs.Need<IEventBus>().Subscribe<ScopeGameEvents.GameControllerScopeChanged>(change =>
        {
            if (change is { NewScopeName: nameof(GameLocationEnum.Ringroll), ChangeType: GameScopeChangeTypeEnum.BeforeExitCalled })
                _tooltips.HideAll(nameof(TooltipTypeEnum.label));
        });
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Tooltips(regs));
    }

    protected override void DoInstallStep1()
    {
        regs.Resolve<IGameCurrencyService>()?.TooltipsService = _tooltips;
        _tooltips!.InitAsync().Forget();
    }
}

public enum TooltipsProjectConfigKeyEnum
{
    TooltipsConfig = 0,
}

public sealed record TooltipsConfig
{
    /// <summary>How far each tooltip on the screen pushes a new one towards the middle, as a share of the screen's diagonal.</summary>
    public float OffsetMultiplier { get; init; } = 0.01f;

    /// <summary>How far the new one also moves in a random direction, as a share of the screen's width.</summary>
    public float RandomOffsetMultiplier { get; init; } = 0.02f;

    public float SizeMultiplier { get; init; } = 0.8f;
}

public static class TooltipsConsts
{
    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [nameof(TooltipsProjectConfigKeyEnum.TooltipsConfig)] = new TooltipsConfig(),
    };
}

public sealed class DebugPanelConfigurer_Tooltips(IRegs regs) : DebugPanelConfigurer
{
    protected override string ROOT => "Tooltips/";

    protected override void AddPanelToConsole(IDebugConsole console) => console.AddAction(
        ROOT, "TOOLTIPS", static () => $"TOOLTIPS:{TooltipTypeEnum.reward}",
        () => regs.Resolve<ITooltipsService>()?.ShowTooltip(
            new TextOnlyTooltipShowParams("1000", TooltipTypeEnum.reward, Vector3.Zero, 1, 1, useOffsetByActiveTooltipsCount: true)));
}
