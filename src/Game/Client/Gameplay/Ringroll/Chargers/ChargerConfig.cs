using Core.CoreMath;

namespace Client.Gameplay.Ringroll.Chargers;

public sealed record ChargerConfig
{
    /// <summary>How many charges fill the meter.</summary>
    public int MaxChargeValue { get; init; }

    /// <summary>Seconds.</summary>
    public float RewardAnimLength { get; init; }

    public IntStepWithOffset RewardSteps { get; init; } = new();
}
