namespace Services.Navigation;

/// <summary>Where the player is: the mode root and the popup that were heard of last, each with its last phase.</summary>
public readonly record struct ScopeStateInfo(
    string CurrentGameLocation, GameScopeChangeTypeEnum LocationChangeType, string CurrentPopup, GameScopeChangeTypeEnum PopupChangeType)
{
    public string LocationInfo => $"{CurrentGameLocation}_{CurrentPopup}";
    public string ChangeTypeInfo => $"{LocationChangeType}_{PopupChangeType}";

    public override string ToString() =>
        $"Current Game Location: {CurrentGameLocation}, Location State Change: {LocationChangeType}, "
        + $"Current Popup: {CurrentPopup}, Popup State Change: {PopupChangeType}";
}

public readonly record struct GameScopeChangeParams(ScopeStateInfo PrevScope, ScopeStateInfo NewScope)
{
    public string ChangeTypeInfo => NewScope.ChangeTypeInfo;
}

public enum GameScopeGroupEnum
{
    Location = 0,
    Popup = 1,
}
