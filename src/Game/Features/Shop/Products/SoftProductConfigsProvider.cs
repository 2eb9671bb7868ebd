using Services.Configuration;
using Services.Store.Products;

namespace Features.Shop.Products;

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
