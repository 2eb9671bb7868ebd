namespace Client.Gameplay.Ringroll.Multipliers;

public interface IRollMultiplierService
{
    MultiplierInfo GetCurrentMultiplierInfo();

    bool HasMultiplierItems { get; }

    event Action? MultiplierValueChanged;

    /// <summary>The next selectable multiplier; the first one again after the last, or when the dice balance does not cover the next.</summary>
    void IncrementMultiplier();

    /// <summary>Lowers the multiplier when the dice balance no longer covers it.</summary>
    void CheckThresholds();

    void RegisterMultiplier(IRollMultiplier multiplier);

    /// <summary>Changes every held multiplier item by <paramref name="delta"/>.</summary>
    void ConsumeMultipliers(int delta);

    void SetMaxMultiplier();

    /// <summary>Corrects the index to what is allowed.</summary>
    void TrySetMultiplierIndex(int multiplierIndex);
}
