namespace Core.UI.Screens;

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

/// <summary>Tells the player that the game can't start. Part of the loading picture.</summary>
public sealed class StartupFailureView : SceneBehaviourEx
{
    SubscriptionToken _token;

    /// <summary>With the step that failed, for those who ask for help.</summary>
    public EngineEventString StartupFailed { get; } = new();

    protected override void OnCreated() => _token = EventBus.Instance.Subscribe<StartupFailedEvent>(failure => StartupFailed.Invoke(failure.Step));
    protected override void OnDestroyed() => EventBus.Instance.Unsubscribe(_token);
}
