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

public sealed class GameNavigationCurrentPointConditionRuntime : ConditionRuntime
{
    readonly GameNavigationCurrentPointConditionConfig _config;
    readonly IGameNavigationService _gameNavigationService;
    readonly IGameRoot _gameRoot;
    readonly GameLocationEnum? _location;

    public GameNavigationCurrentPointConditionRuntime(
        GameNavigationCurrentPointConditionConfig config, IGameNavigationService gameNavigationService, IGameRoot gameRoot, ILogsService logsService)
        : base(config)
    {
        (_config, _gameNavigationService, _gameRoot) = (config, gameNavigationService, gameRoot);
        if (Enum.TryParse(config.GameLocationName, ignoreCase: true, out GameLocationEnum location)) _location = location;
        else logsService.Error($"There is no game location \"{config.GameLocationName}\"");
        gameNavigationService.LocationChanged += OnLocationChanged;
        gameNavigationService.LocationVisibilityChanged += CheckIfReady;
        CheckIfReady();
    }

    public override bool IsPassed
    {
        get
        {
            var current = _gameNavigationService.CurrentScopeInfo;
            return _location is { } location
                && current.CurrentGameLocation.Equals(_config.GameLocationName, StringComparison.InvariantCultureIgnoreCase)
                && _config.Allows(current.LocationChangeType)
                && _gameRoot.GetControllerByLocation(location) is { IsVisible: true };
        }
    }

    protected override void OnDispose()
    {
        _gameNavigationService.LocationChanged -= OnLocationChanged;
        _gameNavigationService.LocationVisibilityChanged -= CheckIfReady;
    }

    void OnLocationChanged(GameScopeChangeParams change) => CheckIfReady();
}

public sealed class GameNavigationCurrentPointConditionRuntimeFactory(
    IGameNavigationService gameNavigationService, ILogsService logsService, IGameRoot gameRoot)
    : ConditionRuntimeFactory<GameNavigationCurrentPointConditionConfig>
{
    protected override ConditionRuntime Make(GameNavigationCurrentPointConditionConfig config) =>
        new GameNavigationCurrentPointConditionRuntime(config, gameNavigationService, gameRoot, logsService);
}
