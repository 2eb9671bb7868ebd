using Gameplay.Conditions;
using Services.DateTimes;

namespace Features.Offers;

public enum OffersConditionTypeEnum
{
    OfferTimeElapsedCondition = 0,
}

/// <summary>Compares the seconds since an offer began. Never passes for an offer that has not begun.</summary>
public sealed class OfferTimeElapsedConditionConfig(string offerId, int targetTimeSec, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(OffersConditionTypeEnum.OfferTimeElapsedCondition), baseArgs)
{
    public OfferTimeElapsedConditionConfig() : this("", 0, CompareTypeEnum.NONE) { }

    public int TargetTimeSec { get; private set; } = targetTimeSec;
    public string OfferId { get; private set; } = offerId;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

public sealed class OfferTimeElapsedConditionRuntime(
    OfferTimeElapsedConditionConfig config, IOffersService offers, IDateTimeService dateTime, IGameTimeService gameTime) : ConditionRuntime(config)
{
    protected override void OnStart() => Watch(h => gameTime.OneScaledSecondTicked += h, h => gameTime.OneScaledSecondTicked -= h, (float _) => CheckIfReady());

    protected override bool Evaluate() => offers.IsReady && offers.GetOfferModel(config.OfferId) is { } offer
        && ConditionUtils.CheckComparisonIsPassed(config.CompareType, Math.Max(0, dateTime.NowTimestamp - offer.StartTimestamp), config.TargetTimeSec);
}

public sealed class OfferTimeElapsedConditionRuntimeFactory(IOffersService offers, IDateTimeService dateTime, IGameTimeService gameTime)
    : ConditionRuntimeFactory<OfferTimeElapsedConditionConfig>(config => new OfferTimeElapsedConditionRuntime(config, offers, dateTime, gameTime));
