namespace Engine;

/// <summary>The system's notifications, for players who are not looking at the game.</summary>
public interface IMessages
{
    /// <summary>Shows one; a click on it brings the window to the front. False when the system can't show it or doesn't answer.</summary>
    Task<bool> ShowAsync(string title, string body);
}
