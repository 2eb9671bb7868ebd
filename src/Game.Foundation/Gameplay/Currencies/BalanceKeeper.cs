using System.Diagnostics.CodeAnalysis;

namespace Gameplay.Currencies;

/// <summary>All balances, by the id of their currency.</summary>
public sealed class BalanceKeeper
{
    readonly Dictionary<string, BalanceModel> _balances = [];

    public void Register(string currencyType, BalanceModel balance) => _balances[currencyType] = balance;
    public bool TryGet(string currencyType, [NotNullWhen(true)] out BalanceModel? balance) => _balances.TryGetValue(currencyType, out balance);
}
