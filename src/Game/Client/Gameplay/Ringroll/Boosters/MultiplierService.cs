using Client.Gameplay.Ringroll.Configuration;
using Gameplay.Currencies;
using Services.Configuration;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.RollMultiplier;

public interface IRollMultiplierService
{
    MultiplierInfo GetCurrentMultiplierInfo();

    bool HasMultiplierItems { get; }

    event Action? MultiplierValueChanged;

    /// <summary>Selects the next multiplier. Starts over after the last one, or when the dice balance does not cover the next.</summary>
    void IncrementMultiplier();

    /// <summary>Lowers the multiplier when the dice balance no longer covers it.</summary>
    void CheckThresholds();

    void RegisterMultiplier(IRollMultiplier multiplier);

    /// <summary>Changes every held multiplier item by <paramref name="delta"/>.</summary>
    void ConsumeMultipliers(int delta);

    void SetMaxMultiplier();

    /// <summary>Selects this multiplier, or the highest one that is allowed. Does nothing when there is no such index.</summary>
    void TrySetMultiplierIndex(int multiplierIndex);
}

/// <summary>The player selects a multiplier for the price and the rewards of a roll. Boosters that they hold multiply the rewards further.</summary>
public sealed class MultiplierService(
    IConfigProxy<DiceMultiplierConfig> config, IGameCurrencyService currencyService, IProfileService profileService, IInventoryService inventoryService)
    : IRollMultiplierService
{
    const string RequestPoint = "MultiplierItemUsed";

    readonly List<IRollMultiplier> _multipliers = [];
    int _chosenIndex;

    public event Action? MultiplierValueChanged;

    public bool HasMultiplierItems => inventoryService.HasStatusItemOfGroup(StatusItemGroupEnum.Multipliers);

    int Balance => currencyService.GetBalanceValue(GameCurrencyConsts.DICE);
    int[] Values => config.Config.Multipliers;

    /// <summary>A new configuration may have fewer multipliers.</summary>
    int Index => Math.Min(_chosenIndex, Values.Length - 1);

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
        int baseMultiplier = Values[Index], total = baseMultiplier;
        foreach (var extra in _multipliers) total *= extra.Multiplier;
        return new(Index, baseMultiplier, total);
    }

    public void IncrementMultiplier()
    {
        int next = (Index + 1) % (MaxIndex + 1);
        Set(Values[next] > Balance ? 0 : next);
    }

    public void CheckThresholds()
    {
        if (Values[Index] <= Balance) return;
        Set(HighestCovered(Values.Length - 1) ?? Index);
    }

    public void RegisterMultiplier(IRollMultiplier multiplier)
    {
        _multipliers.Add(multiplier);
        multiplier.Changed += () => MultiplierValueChanged?.Invoke();
    }

    public void ConsumeMultipliers(int delta) => inventoryService.ChangeByStatusGroup(StatusItemGroupEnum.Multipliers, delta, RequestPoint);

    public void SetMaxMultiplier()
    {
        int balance = Balance, max = MaxIndex;
        while (Index < max && Values[Index] < balance && Values[Index + 1] <= balance) IncrementMultiplier();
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
        _chosenIndex = index;
        MultiplierValueChanged?.Invoke();
    }
}

/// <summary>A further factor of every roll's rewards.</summary>
public interface IRollMultiplier
{
    event Action? Changed;

    int Multiplier { get; }
}

/// <summary>The base multiplier applies to a roll's price, the total one to its rewards.</summary>
public readonly record struct MultiplierInfo(int MultiplierIndex, int BaseMultiplier, int TotalMultiplier);

public sealed record DiceMultiplierConfig : ICheckedConfig
{
    /// <summary>Ascending.</summary>
    public int[] Multipliers { get; init; } = [];

    /// <summary>The highest that a new player may select.</summary>
    public int DefaultMaxIndex { get; init; }

    public string? Fault => Multipliers is { Length: > 0 } ? null : "has no multipliers";

    public int GetMultiplierValueByIndex(int index) => Multipliers[index];
}

public sealed class RollMultiplierInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IRollMultiplierService>(new MultiplierService(
        regs.Config<DiceMultiplierConfig>(RingrollProjectConfigKeyEnum.Economy_DiceMultipliers),
        regs.Need<IGameCurrencyService>(), regs.Need<IProfileService>(), regs.Need<IInventoryService>()));
}
