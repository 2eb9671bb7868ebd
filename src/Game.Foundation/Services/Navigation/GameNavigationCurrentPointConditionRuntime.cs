using Gameplay.Conditions;

namespace Services.Navigation;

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
