using Services.Configuration;
using Services.Profile;

namespace Gameplay.Currencies.PriceTables;

/// <summary>Turns a price in percent into an amount.</summary>
public interface IPercentService
{
    /// <summary>Balances have changed, and with them such prices.</summary>
    event Action? Updated;

    int GetWidthdrawDelta(string currencyId, float percent, float multiplier = 1);
}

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
        if (config.GetMaxWithdrawCountOrNull(_profileService.GlobalProgressLevelInt) is { } most) amount = MathF.Min(amount, most);
        return Math.Max(0, int.CreateSaturating(MathF.Round(amount)));
    }
}

/// <summary>Settings for prices that are a share of a balance.</summary>
public sealed record PercentConfig
{
    /// <summary>Factor on every such price.</summary>
    public float MultiplierRatio { get; init; } = 1;

    /// <summary>The most that such a price may take, by the global progress level from which it holds.</summary>
    public Dictionary<int, int> MaxWithdrawCount { get; init; } = [];

    /// <summary>Null when nothing limits it at that level.</summary>
    public int? GetMaxWithdrawCountOrNull(int level) =>
        MaxWithdrawCount.Keys.Where(from => from <= level).Max(from => (int?)from) is { } reached ? MaxWithdrawCount[reached] : null;
}
