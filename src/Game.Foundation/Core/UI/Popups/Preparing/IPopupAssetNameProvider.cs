namespace Core.UI.Popups;

public interface IPopupAssetNameProvider
{
    string GetAssetName(string? popupName);
}
