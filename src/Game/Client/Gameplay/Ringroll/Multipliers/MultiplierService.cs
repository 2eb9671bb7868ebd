using Gameplay.Currencies;
using Services.Configuration;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Multipliers;

/// <summary>At how many times the price and the reward the player rolls: what was tapped, times the boosters that are held.</summary>
public sealed class MultiplierService(
    IConfigProxy<DiceMultiplierConfig> config, IGameCurrencyService currencyService, IProfileService profileService, IInventoryService inventoryService)
    : IRollMultiplierService
{
    const string RequestPoint = "MultiplierItemUsed";

    readonly List<IRollMultiplier> _multipliers = [];
    int _multiplierIndex;

    public event Action? MultiplierValueChanged;

    public bool HasMultiplierItems => inventoryService.HasStatusItemOfGroup(StatusItemGroupEnum.Multipliers);

    int Balance => currencyService.GetBalanceValue(GameCurrencyConsts.DICE);
    int[] Values => config.Config.Multipliers;

    int MaxIndex
    {
        get
        {
            int bonus = profileService.GetProfileComponent<RegistryProfileComponent>().GetInt(nameof(RegistryKeyEnum.RollMaxMultiplierDeltaInt), 0);
            return Math.Clamp(config.Config.DefaultMaxIndex + bonus, 0, Values.Length - 1);
        }
    }

    public MultiplierInfo GetCurrentMultiplierInfo()
    {
        int baseMultiplier = Values[Math.Min(_multiplierIndex, Values.Length - 1)], total = baseMultiplier;
        foreach (var extra in _multipliers) total *= extra.Multiplier;
        return new(_multiplierIndex, baseMultiplier, total);
    }

    public void IncrementMultiplier()
    {
        int next = (_multiplierIndex + 1) % (MaxIndex + 1);
        Set(Values[next] > Balance ? 0 : next);
    }

    public void CheckThresholds()
    {
        if (Values[_multiplierIndex] <= Balance) return;
        Set(HighestCovered(Values.Length - 1) ?? _multiplierIndex);
    }

    public void RegisterMultiplier(IRollMultiplier multiplier) => _multipliers.Add(multiplier);

    public void ConsumeMultipliers(int delta) => inventoryService.ChangeByStatusGroup(StatusItemGroupEnum.Multipliers, delta, RequestPoint);

    public void SetMaxMultiplier()
    {
        int balance = Balance, max = MaxIndex;
        while (_multiplierIndex < max && Values[_multiplierIndex] < balance && Values[_multiplierIndex + 1] <= balance) IncrementMultiplier();
    }

    public void TrySetMultiplierIndex(int multiplierIndex)
    {
        if (multiplierIndex < 0 || multiplierIndex >= Values.Length) return;
        int max = MaxIndex;
        if (multiplierIndex > max) multiplierIndex = max;
        else if (Values[multiplierIndex] > Balance) multiplierIndex = HighestCovered(max) ?? 0;
        Set(multiplierIndex);
    }

    int? HighestCovered(int from)
    {
        int balance = Balance;
        for (int i = from; i >= 0; i--)
            if (Values[i] <= balance) return i;
        return null;
    }

    void Set(int index)
    {
        _multiplierIndex = index;
        MultiplierValueChanged?.Invoke();
    }
}
