using Core.Probabilities;

namespace Client.Gameplay.Ringroll.Challenges;

public sealed record ChallengeConfig
{
    /// <summary>By progress level, from 0; the last one serves every higher level.</summary>
    public AllProbabilities<ChallengeTypeEnum>[] Probs { get; init; } = [];
}
