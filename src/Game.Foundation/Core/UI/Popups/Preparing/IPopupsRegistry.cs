using System.Diagnostics.CodeAnalysis;

namespace Core.UI.Popups;

/// <summary>The popups that have been prepared, or are about to be, in the order in which that began.</summary>
public interface IPopupsRegistry
{
    IReadOnlyDictionary<string, PopupContainerViewModel> AllRegisteredPopups { get; }
    void RegisterPopup(string popupType, PopupContainerViewModel container);
    bool TryGetPopupByType(string popupType, [NotNullWhen(true)] out PopupContainerViewModel? container);

    /// <summary>For a popup that could not be prepared: the next one who asks for it tries again.</summary>
    void ForgetPopup(string popupType);
}
