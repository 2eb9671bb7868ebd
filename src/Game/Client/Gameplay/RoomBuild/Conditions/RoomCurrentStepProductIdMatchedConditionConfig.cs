using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The product that the current room's next step costs matches the pattern.</summary>
public sealed class RoomCurrentStepProductIdMatchedConditionConfig(string purchaseProductIdRegex, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.RoomCurrentStepProductIdMatched), baseArgs)
{
    public RoomCurrentStepProductIdMatchedConditionConfig() : this("") { }

    public string PurchaseProductIdRegex { get; private set; } = purchaseProductIdRegex;
}
