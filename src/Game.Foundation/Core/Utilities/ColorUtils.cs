namespace Core.Utilities;

public static class ColorUtils
{
    /// <summary>Reads six or eight hexadecimal digits, with or without "#"; white for anything else.</summary>
    public static Color HexToColor(string hex)
    {
        string digits = hex.Replace("#", "");
        if (Color.TryParse("#" + digits, out var color)) return color;
        EngineConsole.Error(digits.Length is 6 or 8 ? $"\"{hex}\" is no hexadecimal colour." : "Invalid hex string length. Must be 6 or 8 characters.");
        return Color.White;
    }
}
