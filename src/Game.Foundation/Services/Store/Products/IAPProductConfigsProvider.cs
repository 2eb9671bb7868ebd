using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Configuration;

namespace Services.Store.Products;

/// <summary>All that is sold for money: the catalogue, and what features add to it.</summary>
public interface IIAPProductConfigsProvider : IAsyncInitializer
{
    IAPProductConfig[] GetAllConfigs();

    /// <summary>Null, and logged, when there is none.</summary>
    IAPProductConfig? GetProductConfig(string productId);

    /// <summary>Adds products with their exact counts: only the catalogue counts in base values.</summary>
    void RegisterProductConfigs(IAPProductConfigsCollection collection);
}

public sealed class IAPProductConfigsProvider(
    IConfigProxy<IAPProductConfigsCollection> catalogue, IConfigProxy<IAPProductBaseValuesConfig> baseValues, ILogsService logsService)
    : IIAPProductConfigsProvider
{
    readonly Dictionary<string, IAPProductConfig> _allProductsConfigs = [];

    /// <summary>Reads the catalogue. Its products then stay as they are until the next start.</summary>
    public Task InitAsync()
    {
        var multipliers = baseValues.Config.BalanceMultipliers;
        foreach (var sameId in (catalogue.Config.Configs ?? []).OfType<IAPProductConfig>().GroupBy(static config => config.Id))
        {
            if (sameId.Skip(1).Any()) logsService.Error($"[productId = {sameId.Key}] More than one product has this id; the first is sold");
            _allProductsConfigs[sameId.Key] = GetMultiplied(sameId.First(), multipliers);
        }
        return Task.CompletedTask;
    }

    public IAPProductConfig[] GetAllConfigs() => [.. _allProductsConfigs.Values];

    public IAPProductConfig? GetProductConfig(string productId)
    {
        if (_allProductsConfigs.TryGetValue(productId, out var config)) return config;
        logsService.Error($"[productId = {productId}] Product config not found");
        return null;
    }

    public void RegisterProductConfigs(IAPProductConfigsCollection collection)
    {
        foreach (var config in (collection.Configs ?? []).OfType<IAPProductConfig>()) _allProductsConfigs[config.Id] = config;
    }

    static IAPProductConfig GetMultiplied(IAPProductConfig config, Dictionary<string, int> baseValues) =>
        config with { Rewards = config.Rewards is null ? null : Array.ConvertAll(config.Rewards, group => GetMultiplied(group, baseValues)) };

    /// <summary>The catalogue sells currencies only.</summary>
    static ProductRewardInfo? GetMultiplied(ProductRewardInfo? group, Dictionary<string, int> baseValues)
    {
        return group is null ? null : group with { Rewards = [.. (group.Rewards ?? []).OfType<BalanceRewardData>().Select(Multiply)] };

        RewardEntity Multiply(BalanceRewardData reward) => baseValues.TryGetValue(reward.BalanceType, out int value)
            ? new BalanceRewardData(reward.BalanceType, int.CreateSaturating(group.Multiplier * reward.Count * value))
            : reward;
    }
}
