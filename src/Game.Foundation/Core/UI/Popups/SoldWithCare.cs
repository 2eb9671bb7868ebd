namespace Core.UI.Popups;

/// <summary>
/// For what costs money: nothing is sold until the player has had time to see which window has come, or gone. A tap may have been meant for what was there
/// before.
/// </summary>
public sealed class SoldWithCare : Component
{
    const float SecondsToSee = 1.5f;

    readonly CanvasGroup _goods = new();
    SubscriptionToken _windows;
    Tween? _wait;

    protected override void OnCreated() => SceneObject.Add(_goods);

    protected override void OnEnabled()
    {
        _windows = EventBus.Instance.Subscribe<PopupGameEvents.PopupStateChanged>(window =>
        {
            if (window.ChangeType == PopupStateChangeEnum.BeforeHide) Wait();
        });
        Wait();
    }

    protected override void OnDisabled() => EventBus.Instance.Unsubscribe(_windows);

    void Wait()
    {
        _wait?.Kill();
        _goods.IsInteractable = false;
        _wait = Tweens.After(SecondsToSee, () => _goods.IsInteractable = true, this);
    }
}
