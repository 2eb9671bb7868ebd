namespace Services.Navigation;

/// <summary>Knows in which mode and popup the player is.</summary>
public interface IGameNavigationService : IService
{
    event Action<GameScopeChangeParams>? LocationChanged;

    /// <summary>Some mode root was shown or hidden.</summary>
    event Action? LocationVisibilityChanged;

    ScopeStateInfo CurrentScopeInfo { get; }
}
