using System.Diagnostics.CodeAnalysis;
using Services.DateTimes;

namespace Gameplay.Currencies;

/// <summary>The balance of one currency.</summary>
public sealed class BalanceModel
{
    readonly string _balanceType;
    readonly IBalanceRepository _repository;
    readonly IDateTimeService _dateTimeService;

    // Not a plain event: if a listener threw, the wallet would not increment its revision.
    readonly EngineEvent<BalanceChangeInfo> _changed = new();

    public BalanceModel(string balanceType, IBalanceRepository repository, IDateTimeService dateTimeService, BalanceRechargerModel? balanceRecharger = null)
    {
        (_balanceType, _repository, _dateTimeService, BalanceRecharger) = (balanceType, repository, dateTimeService, balanceRecharger);
        repository.Changed += _changed.Invoke;
    }

    public event Action<BalanceChangeInfo> Changed { add => _changed.AddListener(value); remove => _changed.RemoveListener(value); }

    /// <summary>Null for a currency that does not refill by itself.</summary>
    public BalanceRechargerModel? BalanceRecharger { get; }

    public int Value => int.CreateSaturating(_repository.GetBalance(_balanceType));

    /// <summary>Returns after all listeners have heard of the change.</summary>
    public void Change(BalanceChangeParam args) => _repository.ChangeByDelta(
        _balanceType, args.GetDelta(Value), _dateTimeService.NowTimestamp, args.ChangeType, args.RequestPoint, args.PointId);

    public RechargeInfo GetRechargeInfo() => BalanceRecharger?.GetRechargeInfo() ?? default;

    public override string ToString() => $"[BalanceModel: [_balanceType = {_balanceType}]]";
}

/// <summary>All balances, by the id of their currency.</summary>
public interface IBalanceKeeper
{
    /// <summary>Replaces an earlier one of the same currency.</summary>
    void Register(string currencyType, BalanceModel balance);

    bool TryGet(string currencyType, [NotNullWhen(true)] out BalanceModel? balance);
}

public sealed class BalanceKeeper : IBalanceKeeper
{
    readonly Dictionary<string, BalanceModel> _balances = [];

    public void Register(string currencyType, BalanceModel balance) => _balances[currencyType] = balance;
    public bool TryGet(string currencyType, [NotNullWhen(true)] out BalanceModel? balance) => _balances.TryGetValue(currencyType, out balance);
}
