using System.Diagnostics.CodeAnalysis;

namespace Core.UI.Popups;

public sealed class PopupsRegistry : IPopupsRegistry
{
    readonly OrderedDictionary<string, PopupContainerViewModel> _popups = [];

    public IReadOnlyDictionary<string, PopupContainerViewModel> AllRegisteredPopups => _popups;

    public void RegisterPopup(string popupType, PopupContainerViewModel container) => _popups[popupType] = container;

    public bool TryGetPopupByType(string popupType, [NotNullWhen(true)] out PopupContainerViewModel? container) =>
        _popups.TryGetValue(popupType, out container);

    public void ForgetPopup(string popupType) => _popups.Remove(popupType);
}
