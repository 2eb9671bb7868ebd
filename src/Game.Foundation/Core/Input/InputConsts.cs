namespace Core.Input;

public static class InputConsts
{
    /// <summary>Seconds of the longest press that still counts as a click.</summary>
    public const float CLICK_THRESHOLD = 0.15f;
}
