using Gameplay.Conditions;

namespace Services.Navigation;

/// <summary>Asks whether the player has reached a mode.</summary>
/// <param name="gameLocationName">Name of a <see cref="GameLocationEnum"/>.</param>
/// <param name="lastLocationChangeTypes">Names of the phases in which the mode may be.</param>
public sealed class GameNavigationCurrentPointConditionConfig(
    string gameLocationName, string[] lastLocationChangeTypes, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.NavigationCurrentPoint), baseArgs)
{
    HashSet<GameScopeChangeTypeEnum>? _changeTypes;

    public GameNavigationCurrentPointConditionConfig() : this("", []) { }

    public string GameLocationName { get; private set; } = gameLocationName;
    public string[] LastLocationChangeTypes { get; private set; } = lastLocationChangeTypes;

    public bool Allows(GameScopeChangeTypeEnum changeType) =>
        (_changeTypes ??= [.. LastLocationChangeTypes.Select(static name => ParseName<GameScopeChangeTypeEnum>(name))]).Contains(changeType);
}

public sealed class GameNavigationCurrentPointConditionRuntime(
    GameNavigationCurrentPointConditionConfig config, IGameNavigationService navigation, IGameRoot gameRoot, ILogsService logsService)
    : ConditionRuntime(config)
{
    GameLocationEnum? _location;

    protected internal override void OnStart()
    {
        if (Enum.TryParse(config.GameLocationName, ignoreCase: true, out GameLocationEnum location)) _location = location;
        else logsService.Error($"There is no game location \"{config.GameLocationName}\"");
        Watch(h => navigation.LocationChanged += h, h => navigation.LocationChanged -= h, (GameScopeChangeParams _) => CheckIfReady());
        Watch(h => navigation.LocationVisibilityChanged += h, h => navigation.LocationVisibilityChanged -= h, CheckIfReady);
        CheckIfReady();
    }

    protected override bool Evaluate()
    {
        var current = navigation.CurrentScopeInfo;
        return _location is { } location
            && current.CurrentGameLocation.Equals(config.GameLocationName, StringComparison.InvariantCultureIgnoreCase)
            && config.Allows(current.LocationChangeType)
            && gameRoot.GetControllerByLocation(location) is { IsVisible: true };
    }
}

public sealed class GameNavigationCurrentPointConditionRuntimeFactory(IGameNavigationService navigation, ILogsService logsService, IGameRoot gameRoot)
    : ConditionRuntimeFactory<GameNavigationCurrentPointConditionConfig>(
        config => new GameNavigationCurrentPointConditionRuntime(config, navigation, gameRoot, logsService));
