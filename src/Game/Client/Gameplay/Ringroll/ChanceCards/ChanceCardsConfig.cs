using Core.Probabilities;
using Gameplay.Conditions;
using Gameplay.Rewards;

namespace Client.Gameplay.Ringroll.ChanceCards;

public enum ChanceCardConfigKeyEnum { Economy_ChanceCards = 0, Economy_ChanceCards_Welcome = 1, Economy_ChanceCards_Default = 2 }

/// <param name="CardsConfigs">Chooses the key of the <see cref="ChanceCardsProbabilitiesConfig"/> in force.</param>
/// <param name="Cards">What each card gives.</param>
/// <param name="AutoskipDuration">Seconds after which an open card closes by itself.</param>
public sealed record ChanceCardsConfig(ConditionedConfig CardsConfigs, Dictionary<ChanceCardTypeEnum, ChanceCardConfig> Cards, float AutoskipDuration);

/// <summary>How often each card comes.</summary>
public sealed record ChanceCardsProbabilitiesConfig(AllProbabilities<ChanceCardTypeEnum> Probabilities);

/// <param name="RewardProbabilities">One alternative is drawn, and all of its rewards are given.</param>
public sealed record ChanceCardConfig(AllProbabilities<RewardEntity[]> RewardProbabilities)
{
    public bool CanBeDrawn => RewardProbabilities?.Probabilities is { } alternatives && alternatives.Any(static alternative => alternative.Probability > 0);
}

public sealed record ChanceCard(ChanceCardTypeEnum CardType, ChanceCardConfig CardConfig);
