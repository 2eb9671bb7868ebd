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
