using Gameplay.Currencies;
using Gameplay.Rewards;
using Services.Configuration;
using Services.JsonSerialization;
using Services.Store.Products;

namespace Features.Shop.Products;

/// <summary>A product that is sold for a currency of the game, or for a watched advertisement.</summary>
public sealed record SoftProductConfig : ProductConfig
{
    public PriceEntryConfig[]? Prices { get; init; }

    /// <summary>For reports.</summary>
    public string Info => $"ProductGroup - {Id}";

    public RewardEntity[] RewardsOrEmpty => DefaultRewardsOrEmptyArray;
}

public sealed record SoftProductConfigsCollection
{
    // All existing configurations have this misspelling.
    [JsonMember("confgs")] public SoftProductConfig[] Configs { get; init; } = [];
}

public interface ISoftProductConfigsProvider : IAsyncInitializer
{
    SoftProductConfig[] SoftProductConfigs { get; }
}

/// <summary>Reads the catalogue once: prices don't change while the shop is open.</summary>
public sealed class SoftProductConfigsProvider(IProjectConfigService projectConfigService) : ISoftProductConfigsProvider
{
    SoftProductConfig[]? _configs;

    public SoftProductConfig[] SoftProductConfigs => _configs ??= Read();

    public Task InitAsync()
    {
        _configs = Read();
        return Task.CompletedTask;
    }

    SoftProductConfig[] Read()
    {
        projectConfigService.TryGet<SoftProductConfigsCollection>(nameof(ShopProjectConfigKeyEnum.Economy_SoftProductsConfig), out var catalogue);
        return [.. (catalogue?.Configs ?? []).OfType<SoftProductConfig>()];
    }
}
