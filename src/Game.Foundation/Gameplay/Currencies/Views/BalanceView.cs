using Core.Coroutines;
using Core.UI;
using Core.UI.Localization;
using Core.UI.Visibility;
using Services.Profile;

namespace Gameplay.Currencies.Views;

public interface IBalanceView
{
    BalanceViewModel ViewModel { get; }

    /// <summary>Id of the currency that it shows.</summary>
    string CurrencyType { get; }

    void SetBalanceString(string text);
    void SetEnabled(bool isEnabled);
}

/// <summary>A counter on the screen.</summary>
public class BalanceView : SceneBehaviourEx, IBalanceView
{
    BalanceViewModel? _viewModel;

    public required string CurrencyType { get; init; }

    /// <summary>Shows and hides the counter when the view model asks for it. Templates may leave it out.</summary>
    public VisibilityComponent? Visibility { get; set; }

    /// <summary>Shrinks to nothing while the counter is disabled.</summary>
    public Transform? Container { get; init; }

    // Outputs for the template.

    /// <summary>With the text of the counter.</summary>
    public EngineEventString BalanceChanged { get; } = new();

    /// <summary>With the currency's id.</summary>
    public EngineEventString CurrencyChanged { get; } = new();

    /// <summary>Something was taken from the balance.</summary>
    public EngineEvent Paid { get; } = new();

    public EngineEvent EnabledEvent { get; } = new();
    public EngineEvent DisabledEvent { get; } = new();

    public BalanceViewModel ViewModel => _viewModel ?? Init();

    /// <summary>Shifts what is shown, at once.</summary>
    public void SetOffset(int offset) => ViewModel.SetCountOffset(offset, animated: false);

    /// <summary>As <see cref="ChangeOffset"/>, but without counting up or down.</summary>
    public void ChangeOffsetAtOnce(int delta) => ViewModel.ChangeCountOffset(delta, animated: false);

    public void ChangeOffset(int delta) => ViewModel.ChangeCountOffset(delta);
    public void ResetOffset() => ViewModel.SetCountOffset(0, animated: true);

    public void SetBalanceString(string text)
    {
        BalanceChanged.Invoke(text);
        AfterBalanceChanged();
    }

    public void SetEnabled(bool isEnabled)
    {
        Container?.LocalScale = isEnabled ? System.Numerics.Vector3.One : System.Numerics.Vector3.Zero;
        (isEnabled ? EnabledEvent : DisabledEvent).Invoke();
        AfterEnableStateChanged(isEnabled);
    }

    protected override void OnCreated() => _ = ViewModel;
    protected override void OnDestroyed() => _viewModel?.Dispose();

    protected virtual BalanceViewModel GetBalanceViewModel(IRegs regs) =>
        new(this, regs.ResolveLazy<IGameCurrencyService>(), regs.Need<ICoroutineService>());

    protected virtual void AfterInit() { }
    protected virtual void AfterEnableStateChanged(bool isEnabled) { }
    protected virtual void AfterBalanceChanged() { }

    BalanceViewModel Init()
    {
        CurrencyChanged.Invoke(CurrencyType);
        _viewModel = GetBalanceViewModel(GlobalRegs.Regs);
        _viewModel.Paid += Paid.Invoke;
        // A counter created after the last change gets no event, so it has to start with the current balance.
        _viewModel.SetCountOffset(0, animated: false);
        if (Visibility is not null) _viewModel.VisibilityChanged += visibility => Visibility.SetVisible(new(visibility));
        AfterInit();
        return _viewModel;
    }
}

/// <summary>The dice, with the limit up to which they refill by themselves.</summary>
public sealed class DiceLimitedBalanceView : BalanceView
{
    readonly Subscriptions _watched = new();

    /// <summary>With the share of the limit, from 0 to 1.</summary>
    public EngineEventFloat NormalizedBalanceChanged { get; } = new();

    protected override BalanceViewModel GetBalanceViewModel(IRegs regs)
    {
        var currencies = regs.ResolveLazy<IGameCurrencyService>();
        return new LimitedBalanceViewModel(this, currencies, regs.Need<ICoroutineService>(), regs.ResolveLazy<ILocalizationService>(),
            () => currencies.Value?.GetBalanceModel(GameCurrencyConsts.DICE)?.BalanceRecharger?.MaxValue);
    }

    protected override void AfterInit()
    {
        var limited = (LimitedBalanceViewModel)ViewModel;
        limited.NormalizedOffsetChanged += NormalizedBalanceChanged.Invoke;
        NormalizedBalanceChanged.Invoke(limited.GetNormalizedValue());
        // The limit can rise while the number of dice stays the same.
        var registry = GlobalRegs.Regs.Need<IProfileService>().GetProfileComponent<RegistryProfileComponent>();
        _watched.Add<EventHandler<RegistryChangeInfo>>(h => registry.RegistryChanged += h, h => registry.RegistryChanged -= h, (_, change) =>
        {
            if (change.Key == nameof(RegistryKeyEnum.DiceRechargeMaxIndexInt)) limited.Update();
        });
    }

    protected override void OnDestroyed()
    {
        _watched.Dispose();
        base.OnDestroyed();
    }
}
