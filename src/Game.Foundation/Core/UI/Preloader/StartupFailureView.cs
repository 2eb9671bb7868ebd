namespace Core.UI.Preloader;

/// <summary>Tells the player that the game can't start. Part of the loading picture.</summary>
public sealed class StartupFailureView : SceneBehaviourEx
{
    SubscriptionToken _token;

    /// <summary>With the step that failed, for those who ask for help.</summary>
    public EngineEventString StartupFailed { get; } = new();

    protected override void OnCreated() => _token = EventBus.Instance.Subscribe<StartupFailedEvent>(failure => StartupFailed.Invoke(failure.Step));
    protected override void OnDestroyed() => EventBus.Instance.Unsubscribe(_token);
}
