namespace Core.Cameras.Strategies;

public static class CameraTweenUtils
{
    /// <param name="normalizedValue">0 to 1.</param>
    /// <param name="easeType">"OutQuad"; anything else is even.</param>
    public static float GetEaseValue(float normalizedValue, string? easeType) =>
        "OutQuad".Equals(easeType, StringComparison.OrdinalIgnoreCase) ? 1 - (1 - normalizedValue) * (1 - normalizedValue) : normalizedValue;
}
