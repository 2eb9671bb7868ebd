using Gameplay.Currencies;

namespace Features.PlayerLevels;

public sealed class PlayerLevelPurchaseRequestDescription(int playerLevel) : PurchaseRequestDescription("")
{
    public override string GetProductId() => PlayerLevelConsts.PRODUCT_ID_LEVEL;
    public override int GetProductLevel() => playerLevel;
}

public interface IPlayerLevelPurchaseRequestDescriptionFactory
{
    PurchaseRequestDescription Create(int playerLevel);
}

public sealed class PlayerLevelPurchaseRequestDescriptionFactory : IPlayerLevelPurchaseRequestDescriptionFactory
{
    public PurchaseRequestDescription Create(int playerLevel) => new PlayerLevelPurchaseRequestDescription(playerLevel);
}
