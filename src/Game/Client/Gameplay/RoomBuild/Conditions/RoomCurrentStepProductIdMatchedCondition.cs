using System.Text.RegularExpressions;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The product that the current room's next step costs matches the pattern.</summary>
public sealed class RoomCurrentStepProductIdMatchedConditionConfig(string purchaseProductIdRegex, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.RoomCurrentStepProductIdMatched), baseArgs)
{
    public RoomCurrentStepProductIdMatchedConditionConfig() : this("") { }

    public string PurchaseProductIdRegex { get; private set; } = purchaseProductIdRegex;
}

public sealed class RoomCurrentStepProductIdMatchedConditionRuntime : RoomConditionRuntime
{
    // The pattern may come from outside, and a bad one could run for ever.
    static readonly TimeSpan MatchLimit = TimeSpan.FromMilliseconds(50);

    readonly string _pattern;
    readonly IRegs _regs;
    readonly ILogsService _logsService;
    Regex? _regex;
    bool _isBroken;

    public RoomCurrentStepProductIdMatchedConditionRuntime(
        RoomCurrentStepProductIdMatchedConditionConfig config, IRegs regs, IEventBus eventBus, ILogsService logsService) : base(config, eventBus, logsService)
    {
        (_pattern, _regs, _logsService) = (config.PurchaseProductIdRegex, regs, logsService);
        Watch<RoomEvents.RoomStepChangedEvent>();
        Watch<RoomEvents.RoomIndexChangedEvent>();
    }

    protected override bool Evaluate()
    {
        if (_isBroken || _regs.Resolve<IRoomService>() is not { } rooms) return false;
        string product = rooms.GetCurrentRoomNextBuildStepPurchaseDescription("")?.GetProductId() ?? "";
        try
        {
            _regex ??= new(_pattern, RegexOptions.None, MatchLimit);
            return _regex.IsMatch(product);
        }
        catch (Exception error) when (error is ArgumentException or RegexMatchTimeoutException)
        {
            _isBroken = true;
            _logsService.Error($"The condition can't use the pattern \"{_pattern}\" and never passes: {error.Message}");
            return false;
        }
    }
}

public sealed class RoomCurrentStepProductIdMatchedConditionRuntimeFactory(IRegs regs, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<RoomCurrentStepProductIdMatchedConditionConfig>
{
    protected override ConditionRuntime Make(RoomCurrentStepProductIdMatchedConditionConfig config) =>
        new RoomCurrentStepProductIdMatchedConditionRuntime(config, regs, eventBus, logsService);
}
