namespace Core.UI.Screens;

/// <summary>
/// Shows the loading picture from the first frame until the game can be seen. It stands before anything else does, so it knows only the event bus.
/// </summary>
public sealed class PreloaderScreenView : SceneBehaviourEx
{
    const string Name = "preloader";

    SubscriptionToken _onPreloaderHideToken;

    /// <summary>Null when the game can be seen.</summary>
    public static PreloaderScreenView? Current => EngineHost.Current.Scene.Find(Name)?.Get<PreloaderScreenView>();

    /// <summary>Does some more of what must be there before the game can be seen. True when nothing is left.</summary>
    public Func<bool>? Prepare { get; init; }

    /// <summary>The picture. To say that the game can't start it may hold a <see cref="StartupFailureView"/>.</summary>
    public required Template Picture { get; init; }

    public EngineEvent PreloaderTemplateLoaded { get; } = new();

    public static void Show(Template picture, Func<bool>? prepare) =>
        new SceneObject(Name).With(new PreloaderScreenView { Picture = picture, Prepare = prepare });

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
