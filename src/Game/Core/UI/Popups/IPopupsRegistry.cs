using System.Diagnostics.CodeAnalysis;

namespace Core.UI.Popups;

/// <summary>The popups that have been prepared, in the order in which they were.</summary>
public interface IPopupsRegistry
{
    IReadOnlyDictionary<string, PopupContainerViewModel> AllRegisteredPopups { get; }
    void RegisterPopup(string popupType, PopupContainerViewModel container);
    bool TryGetPopupByType(string popupType, [NotNullWhen(true)] out PopupContainerViewModel? container);
}
