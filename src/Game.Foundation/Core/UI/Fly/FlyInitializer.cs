using System.Numerics;
using Core.Animations.State;
using Core.Cameras;
using Services.Commands;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;

namespace Core.UI.Fly;

public sealed class FlyInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    FlyService? _fly;

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(FlyConsts.DEFAULT_CONFIGS);
        var pool = regs.TemplatesPool(LogsService, "fly_objects");
        _fly = new(
            pool,
            regs.Config<FlyConfig>(FlyProjectConfigKeyEnum.FlyConfig),
            regs.Config<FlySizeConfig>(FlyProjectConfigKeyEnum.FlySizeConfig),
            regs.Resolve<ICameraService>(), regs.Need<IAnimationService>(), LogsService);
        regs.Bind<IFlyService>(_fly);
        // While rewards are flying, no window may open by itself and cover them.
        regs.Need<IGameCommandsService>().WaitWhile(() => _fly.IsAnythingFlying);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_FlyService(_fly));
    }

    protected override void DoInstallStep1() => _fly!.InitAsync().Forget();
}

public enum FlyProjectConfigKeyEnum
{
    FlyConfig = 0,
    FlySizeConfig = 1,
}

public sealed record FlyConfig
{
    /// <summary>Seconds of a flight whose request gives none.</summary>
    [JsonMember("_defaultFlyDuration")]
    public float DefaultFlyDuration { get; init; } = 1.5f;

    /// <summary>The shortest flight of an icon, as a share of the duration.</summary>
    public float MinDurationMult { get; init; } = 0.6f;

    public int FlyMinCount { get; init; } = 1;

    /// <summary>Up to this amount each unit gets an icon of its own.</summary>
    public int FlyDivideStart { get; init; } = 6;

    public int FlyMaxCount { get; init; } = 20;
}

public sealed record FlySizeConfig
{
    /// <summary>In units of the canvas.</summary>
    public float DefaultSize { get; init; } = 96;

    public float SizeMultiplierTablet { get; init; } = 1.5f;
    public float SizeMultiplierPhone { get; init; } = 1;

    /// <summary>By the id of the fly animation.</summary>
    public Dictionary<string, float> SizeMultipliers { get; init; } = [];
}

public static class FlyConsts
{
    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [nameof(FlyProjectConfigKeyEnum.FlyConfig)] = new FlyConfig(),
        [nameof(FlyProjectConfigKeyEnum.FlySizeConfig)] = new FlySizeConfig
        {
            SizeMultipliers = new()
            {
                ["balance_gold"] = 1.4f,
                ["balance_dice"] = 2,
                ["balance_task"] = 2.5f,
                ["balance_key"] = 2.2f,
                ["balance_exp"] = 2.3f,
            },
        },
    };
}

public sealed class DebugPanelConfigurer_FlyService(IFlyService flyService) : DebugPanelConfigurer
{
    protected override string ROOT => "Fly/";

    protected override void AddPanelToConsole(IDebugConsole console) => console.AddAction(
        ROOT, "FLY", static () => $"FLY:{FlyAttractorTypeEnum.gold}",
        () => flyService.Fly(new("", "", nameof(FlyAttractorTypeEnum.gold), "", nameof(FlyAttractorTypeEnum.gold), 24, null, Vector3.Zero)));
}
