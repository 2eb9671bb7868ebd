using Services.DateTimes;

namespace Gameplay.Currencies;

/// <summary>The balance of one currency.</summary>
public sealed class BalanceModel
{
    readonly string _balanceType;
    readonly IBalanceRepository _repository;
    readonly IDateTimeService _dateTimeService;

    public BalanceModel(string balanceType, IBalanceRepository repository, IDateTimeService dateTimeService)
    {
        _balanceType = balanceType;
        _repository = repository;
        _dateTimeService = dateTimeService;
        repository.Changed += info => Changed?.Invoke(info);
    }

    public event Action<BalanceChangeInfo>? Changed;

    public int Value => int.CreateSaturating(_repository.GetBalance(_balanceType));

    /// <summary>Everybody has heard of the change when this returns.</summary>
    public void Change(BalanceChangeParam args) => _repository.ChangeByDelta(
        _balanceType, args.GetDelta(Value), _dateTimeService.NowTimestamp, args.ChangeType, args.RequestPoint, args.PointId);

    public override string ToString() => $"[BalanceModel: [_balanceType = {_balanceType}]]";
}
