namespace Core.UI.Popups;

public sealed class PopupAssetNameProvider : IPopupAssetNameProvider
{
    public string GetAssetName(string? popupName) => popupName?.ToLowerInvariant() ?? "";
}
