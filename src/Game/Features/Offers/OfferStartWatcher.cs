using Gameplay.Conditions;

namespace Features.Offers;

public enum OfferWatcherStateEnum
{
    /// <summary>The offer has begun.</summary>
    Sleeping = 0,

    /// <summary>It is over before it could begin.</summary>
    EndConditionPassedWaiting = 1,

    CheckStartConditionsEntered = 2,
    CheckStartConditionsWaiting = 3,
    StartConditionPassEntered = 4,
}

/// <summary>Waits for the moment to make an offer.</summary>
public sealed class OfferStartWatcher
{
    readonly string _offerId;
    readonly Action _begin;
    readonly ConditionRuntime _startCondition, _endCondition;
    readonly TickerWithInterval _ticker;
    readonly ILogsService _logsService;

    public OfferStartWatcher(
        string offerId, Action begin, ConditionRuntime startCondition, ConditionRuntime endCondition, TickerWithInterval ticker, ILogsService logsService)
    {
        (_offerId, _begin, _startCondition, _endCondition) = (offerId, begin, startCondition, endCondition);
        (_ticker, _logsService) = (ticker, logsService);
        ticker.IntervalTick += OnIntervalTick;
        State = OfferWatcherStateEnum.CheckStartConditionsEntered;
    }

    public OfferWatcherStateEnum State
    {
        get;
        private set
        {
            field = value;
            _logsService.Verbose($"OfferId: {_offerId}, State: {value}");
        }
    }

    void OnIntervalTick(float seconds)
    {
        switch (State)
        {
            case OfferWatcherStateEnum.CheckStartConditionsEntered when _endCondition.IsPassed:
                Stop(OfferWatcherStateEnum.EndConditionPassedWaiting);
                break;
            case OfferWatcherStateEnum.CheckStartConditionsEntered when _startCondition.IsPassed:
                OnStartConditionPassed();
                break;
            case OfferWatcherStateEnum.CheckStartConditionsEntered:
                _startCondition.ConditionPassed += OnStartConditionPassed;
                State = OfferWatcherStateEnum.CheckStartConditionsWaiting;
                break;
            case OfferWatcherStateEnum.StartConditionPassEntered:
                Stop(OfferWatcherStateEnum.Sleeping);
                _begin();
                break;
        }
    }

    void OnStartConditionPassed() => State = OfferWatcherStateEnum.StartConditionPassEntered;

    void Stop(OfferWatcherStateEnum state)
    {
        State = state;
        _ticker.Dispose();
        _startCondition.Dispose();
        _endCondition.Dispose();
    }
}
