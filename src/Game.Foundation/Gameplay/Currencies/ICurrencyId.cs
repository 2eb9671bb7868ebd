namespace Gameplay.Currencies;

public interface ICurrencyId
{
    string Value { get; }
}

public sealed class DiceCurrencyId : ICurrencyId
{
    public string Value => GameCurrencyConsts.DICE;
}

public sealed class GoldCurrencyId : ICurrencyId
{
    public string Value => GameCurrencyConsts.GOLD;
}

public sealed class KeyCurrencyId : ICurrencyId
{
    public string Value => GameCurrencyConsts.KEY;
}
