using Core.Coroutines;
using Core.UI;
using Core.UI.Localization;

namespace Gameplay.Currencies.Views;

/// <summary>The dice, and how many of them come by themselves.</summary>
public sealed class DiceLimitedBalanceView : BalanceView
{
    /// <summary>With the share of the limit, from 0 to 1.</summary>
    public EngineEventFloat NormalizedBalanceChanged { get; } = new();

    protected override BalanceViewModel GetBalanceViewModel(IRegs regs)
    {
        var currencies = regs.ResolveLazy<IGameCurrencyService>();
        return new LimitedBalanceViewModel(this, currencies, regs.Resolve<ICoroutineService>()!, regs.ResolveLazy<ILocalizationService>(),
            () => currencies.Value?.GetBalanceModel(GameCurrencyConsts.DICE)?.BalanceRecharger?.MaxValue);
    }

    protected override void AfterInit()
    {
        var limited = (LimitedBalanceViewModel)ViewModel;
        limited.NormalizedOffsetChanged += NormalizedBalanceChanged.Invoke;
        NormalizedBalanceChanged.Invoke(limited.GetNormalizedValue());
    }
}
