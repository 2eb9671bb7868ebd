using Core.UI.Texts;

namespace Gameplay.Currencies;

public static class SharePrices
{
    /// <summary>The current amount of a price in percent; empty for any other price.</summary>
    public static string DescribeShare(this IGameCurrencyService currencies, PurchaseRequestDescription description) =>
        currencies.TryGetPrice(description, out var price) && price.Entries.FirstOrDefault() is { PriceType: PriceTypeEnum.percent } share
            ? $"{currencies.PercentService.GetWidthdrawDelta(share.BalanceType, share.Value)}{TextSpriteConsts.ToTextSpriteTag(share.BalanceType)}"
            : "";
}
