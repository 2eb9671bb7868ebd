using System.Diagnostics.CodeAnalysis;

namespace Core.UI.Popups;

/// <summary>The popups that are ready or being prepared, in the order in which they were first asked for.</summary>
public interface IPopupsRegistry
{
    IReadOnlyDictionary<string, PopupContainerViewModel> AllRegisteredPopups { get; }
    void RegisterPopup(string popupType, PopupContainerViewModel container);
    bool TryGetPopupByType(string popupType, [NotNullWhen(true)] out PopupContainerViewModel? container);

    /// <summary>For a popup that could not be prepared: the next request tries again.</summary>
    void ForgetPopup(string popupType);
}

public sealed class PopupsRegistry : IPopupsRegistry
{
    readonly OrderedDictionary<string, PopupContainerViewModel> _popups = [];

    public IReadOnlyDictionary<string, PopupContainerViewModel> AllRegisteredPopups => _popups;

    public void RegisterPopup(string popupType, PopupContainerViewModel container) => _popups[popupType] = container;

    public bool TryGetPopupByType(string popupType, [NotNullWhen(true)] out PopupContainerViewModel? container) =>
        _popups.TryGetValue(popupType, out container);

    public void ForgetPopup(string popupType) => _popups.Remove(popupType);
}
