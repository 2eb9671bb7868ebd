using Client.Gameplay.Ringroll;
using Gameplay.Currencies;

namespace Features.PlayerLevels;

public sealed class PlayerLevelPurchaseRequestDescription(int playerLevel) : PurchaseRequestDescription("")
{
    public override string GetProductId() => RingrollProductConsts.PRODUCT_ID_PLAYERLEVEL;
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
