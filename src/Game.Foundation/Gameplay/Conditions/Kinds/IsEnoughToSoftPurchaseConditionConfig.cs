namespace Gameplay.Conditions.Kinds;

/// <summary>The player can afford a product.</summary>
public sealed class IsEnoughToSoftPurchaseConditionConfig(int productLevel, string productId, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.IsEnoughToSoftPurchase), baseArgs)
{
    public IsEnoughToSoftPurchaseConditionConfig() : this(0, "") { }

    public int ProductLevel { get; private set; } = productLevel;
    public string ProductId { get; private set; } = productId;
}
