namespace Core.UI.Preloader;

/// <summary>
/// Shows the loading picture from the first frame until the game can be seen. It stands before anything else does, so it knows only the event bus.
/// </summary>
public sealed class PreloaderScreenView : SceneBehaviourEx
{
    SubscriptionToken _onPreloaderHideToken;

    /// <summary>The picture. To say that the game can't start it may hold a <see cref="StartupFailureView"/>.</summary>
    public required Template Picture { get; init; }

    public EngineEvent PreloaderTemplateLoaded { get; } = new();

    protected override void OnCreated()
    {
        _onPreloaderHideToken = EventBus.Instance.Subscribe<PreloaderGameEvents.PreloaderHideEvent>(_ => SceneObject.Destroy());
        EventBus.Instance.Subscribe<StartupFailedEvent>(_ => StopWaiting());
        Picture.Make().Transform.SetParent(Transform);
        PreloaderTemplateLoaded.Invoke();
    }

    protected override void OnDestroyed() => StopWaiting();

    /// <summary>Behind the picture there is nothing to see when the start has failed.</summary>
    void StopWaiting() => EventBus.Instance.Unsubscribe(_onPreloaderHideToken);
}
