using System.Text.RegularExpressions;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The product id of the current room's next step matches the pattern.</summary>
public sealed class RoomCurrentStepProductIdMatchedConditionConfig(string purchaseProductIdRegex, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.RoomCurrentStepProductIdMatched), baseArgs)
{
    public RoomCurrentStepProductIdMatchedConditionConfig() : this("") { }

    public string PurchaseProductIdRegex { get; private set; } = purchaseProductIdRegex;
}

public sealed class RoomCurrentStepProductIdMatchedConditionRuntime(
    RoomCurrentStepProductIdMatchedConditionConfig config, IRegs regs, IEventBus eventBus, ILogsService logsService) : ConditionRuntime(config, logsService)
{
    // The pattern may come from outside, and a bad one could run for ever. With a good one only a busy machine needs longer than a moment.
    static readonly TimeSpan MatchLimit = TimeSpan.FromSeconds(1);

    Regex? _regex;
    bool _isBroken;

    protected override void OnStart()
    {
        Watch<RoomEvents.RoomStepChangedEvent>(eventBus);
        Watch<RoomEvents.RoomIndexChangedEvent>(eventBus);
    }

    protected override bool Evaluate()
    {
        if (_isBroken || regs.Resolve<IRoomService>() is not { } rooms) return false;
        string product = rooms.GetCurrentRoomNextBuildStepPurchaseDescription("")?.GetProductId() ?? "";
        try
        {
            _regex ??= new(config.PurchaseProductIdRegex, RegexOptions.None, MatchLimit);
            return _regex.IsMatch(product);
        }
        catch (Exception error) when (error is ArgumentException or RegexMatchTimeoutException)
        {
            _isBroken = true;
            Logs!.Error($"The condition can't use the pattern \"{config.PurchaseProductIdRegex}\" and never passes: {error.Message}");
            return false;
        }
    }
}

public sealed class RoomCurrentStepProductIdMatchedConditionRuntimeFactory(IRegs regs, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<RoomCurrentStepProductIdMatchedConditionConfig>(
        config => new RoomCurrentStepProductIdMatchedConditionRuntime(config, regs, eventBus, logsService));
