namespace Core.UI.Popups;

/// <param name="PopupType">The popup's id.</param>
/// <param name="Parent">Under which its view is placed.</param>
public readonly record struct PopupCreateParams(string? Uid, string PopupType, Transform Parent);
