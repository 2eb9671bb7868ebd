using Services.Configuration;
using Services.Profile;

namespace Gameplay.Currencies.Recharging;

/// <summary>Says up to what a currency refills.</summary>
public interface IMaxRechargeValueProvider
{
    int GetMaxRechargableCount(string currencyType);
}

/// <summary>A cap that rises with a counter of the player's registry.</summary>
public sealed class DiceMaxRechargeValueProvider(
    IProfileService profileService, IProjectConfigService projectConfigService, string configKey, string registryKey) : IMaxRechargeValueProvider
{
    readonly KeyedConfigProxy<RechargeThresholdConfig> _config = new(configKey, projectConfigService);

    public int GetMaxRechargableCount(string currencyType) =>
        _config.Config?.GetMaxValue(profileService.GetProfileComponent<RegistryProfileComponent>().GetInt(registryKey, 0)) ?? 0;
}
