namespace Engine;

/// <summary>Where the system shows messages of programs that the player doesn't look at.</summary>
public interface IMessages
{
    /// <summary>Shows one; a click on it brings the window to the front. False when the system has no such place, or it fails or doesn't answer.</summary>
    Task<bool> ShowAsync(string title, string body);
}
