namespace Core.UI.Screens;

/// <summary>
/// Shows the loading picture from the first frame until the game can be seen. It is created before everything else, so it can only use the event bus.
/// </summary>
public sealed class PreloaderScreenView : SceneBehaviourEx
{
    const string Name = "preloader";

    SubscriptionToken _onPreloaderHideToken;

    /// <summary>Null when the game can be seen.</summary>
    public static PreloaderScreenView? Current => EngineHost.Current.Scene.Find(Name)?.Get<PreloaderScreenView>();

    /// <summary>The picture. It may contain a <see cref="StartupFailureView"/>, which tells the player that the game can't start.</summary>
    public required Template Picture { get; init; }

    public EngineEvent PreloaderTemplateLoaded { get; } = new();

    public static void Show(Template picture) => new SceneObject(Name).With(new PreloaderScreenView { Picture = picture });

    protected override void OnCreated()
    {
        Picture.Make().Transform.SetParent(Transform);
        // The picture hears of the event first, and may leave this screen to fade out.
        _onPreloaderHideToken = EventBus.Instance.Subscribe<PreloaderGameEvents.PreloaderHideEvent>(_ => SceneObject.Destroy());
        EventBus.Instance.Subscribe<StartupFailedEvent>(_ => StopWaiting());
        PreloaderTemplateLoaded.Invoke();
    }

    protected override void OnDestroyed() => StopWaiting();

    /// <summary>If the start has failed, the picture stays: there is no game behind it.</summary>
    void StopWaiting() => EventBus.Instance.Unsubscribe(_onPreloaderHideToken);
}

/// <summary>Tells the player that the game can't start. Part of the loading picture.</summary>
public sealed class StartupFailureView : SceneBehaviourEx
{
    SubscriptionToken _token;

    /// <summary>With the step that failed, so that players can name it when they ask for help.</summary>
    public EngineEventString StartupFailed { get; } = new();

    protected override void OnCreated() => _token = EventBus.Instance.Subscribe<StartupFailedEvent>(failure => StartupFailed.Invoke(failure.Step));
    protected override void OnDestroyed() => EventBus.Instance.Unsubscribe(_token);
}
