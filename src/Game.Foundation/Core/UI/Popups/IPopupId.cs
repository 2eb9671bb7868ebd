namespace Core.UI.Popups;

/// <summary>Names a popup. Its template bears the same name in lower case.</summary>
public interface IPopupId
{
    string PopupId { get; }
}

public sealed record PopupIdWrapper(string PopupId) : IPopupId;
