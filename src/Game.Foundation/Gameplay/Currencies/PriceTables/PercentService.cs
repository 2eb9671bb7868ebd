using Services.Configuration;
using Services.Profile;

namespace Gameplay.Currencies.PriceTables;

public sealed class PercentService : IPercentService
{
    readonly IProfileService _profileService;
    readonly IGameCurrencyService _gameCurrencyService;
    readonly IConfigProxy<PercentConfig> _config;

    public PercentService(IProfileService profileService, IGameCurrencyService gameCurrencyService, IConfigProxy<PercentConfig> config)
    {
        (_profileService, _gameCurrencyService, _config) = (profileService, gameCurrencyService, config);
        gameCurrencyService.AnythingChanged += () => Updated?.Invoke();
    }

    public event Action? Updated;

    public int GetWidthdrawDelta(string currencyId, float percent, float multiplier = 1)
    {
        var config = _config.Config ?? new();
        float amount = percent * multiplier * config.MultiplierRatio / 100 * _gameCurrencyService.GetBalanceValue(currencyId);
        if (config.GetMaxWithdrawCountOrNull(_profileService.GlobalProgressLevelInt) is { } most) amount = Math.Min(amount, most);
        return Math.Max(0, int.CreateSaturating(MathF.Round(amount)));
    }
}
