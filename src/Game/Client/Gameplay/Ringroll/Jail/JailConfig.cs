using Client.Gameplay.Ringroll.Dices;

namespace Client.Gameplay.Ringroll.Jail;

/// <summary>A visit to the jail. Times in seconds.</summary>
public sealed record JailConfig
{
    public int TriesCount { get; init; } = 3;

    /// <summary>Name of a <see cref="DiceViewTypeEnum"/> value.</summary>
    public string DiceType { get; init; } = nameof(DiceViewTypeEnum.gold);

    public float PopupSkipDelay { get; init; } = 8;
    public float RewardsSkipDelay { get; init; } = 3;
    public float ActorToIdleDuration { get; init; } = 0.06f;
    public int DicesCount { get; init; } = 2;
    public float SkipTryTimeInSec { get; init; } = 8;
    public float SkipFailTimeInSec { get; init; } = 3;
    public float TooltipSize { get; init; } = 3.2f;
    public float TooltipDuration { get; init; } = 2;
}
