using Core.UI;

namespace Gameplay.Currencies.Views;

/// <summary>Holds balance views, and gives its presenter the same life as its own.</summary>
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
