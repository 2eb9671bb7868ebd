namespace Core.UI.Popups;

/// <summary>Names a popup. Its template bears the same name in lower case.</summary>
public interface IPopupId
{
    string PopupId { get; }
}

public sealed record PopupIdWrapper(string PopupId) : IPopupId;

// These popups may open from the start. All others must first be registered by their features.

public sealed record ForceUpdatePopupId : IPopupId
{
    public string PopupId => "ForceUpdate";
}

public sealed record NoInternetPopupId : IPopupId
{
    public string PopupId => "NoInternet";
}

public sealed record GettingRewardsPopupId : IPopupId
{
    public string PopupId => "GettingRewards";
}

public sealed record CutscenePopupId : IPopupId
{
    public string PopupId => "Cutscene";
}

public sealed record DialogPopupId : IPopupId
{
    public string PopupId => "Dialog";
}
