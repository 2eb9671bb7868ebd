using Core.UI.Texts;

namespace Gameplay.Currencies;

public static class SharePrices
{
    /// <summary>What a price that is a share of a balance comes to at the moment; empty for one that says it itself.</summary>
    public static string DescribeShare(this IGameCurrencyService currencies, PurchaseRequestDescription description) =>
        currencies.TryGetPrice(description, out var price) && price.Entries.FirstOrDefault() is { PriceType: PriceTypeEnum.percent } share
            ? $"{currencies.PercentService.GetWidthdrawDelta(share.BalanceType, share.Value)}{TextSpriteConsts.ToTextSpriteTag(share.BalanceType)}"
            : "";
}
