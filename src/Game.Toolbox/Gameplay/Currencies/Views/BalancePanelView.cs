using Core.UI;

namespace Gameplay.Currencies.Views;

/// <summary>Holds balance views. Its presenter is created, switched on and off, and disposed together with it.</summary>
public class BalancePanelView : SceneBehaviourEx
{
    BalancePanelPresenter? _presenter;

    protected override void OnCreated() => _presenter = new();
    protected override void OnEnabled() => _presenter?.Init();
    protected override void OnDisabled() => _presenter?.Uninit();
    protected override void OnDestroyed() => _presenter?.Dispose();
}

public sealed class BalancePanelPresenter : IDisposable
{
    public void Init() { }
    public void Uninit() { }
    public void Dispose() { }
}
