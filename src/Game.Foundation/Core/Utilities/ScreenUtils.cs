using System.Numerics;

namespace Core.Utilities;

/// <summary>The screen in pixels, from the bottom left.</summary>
public static class ScreenUtils
{
    public static float ScreenWidth => Screen.Width;
    public static float ScreenHeight => Screen.Height;
    public static Vector2 ScreenSize => Screen.Size;
    public static float ScreenRatioHW => ScreenHeight / ScreenWidth;
    public static float ScreenRatioWH => ScreenWidth / ScreenHeight;

    /// <summary>The longer side by the shorter one.</summary>
    public static float AspectRatio => MathF.Max(ScreenRatioHW, ScreenRatioWH);

    /// <summary>Inches.</summary>
    public static float ScreenWidthToDPI => ScreenWidth / Screen.Dpi;

    /// <summary>Inches.</summary>
    public static float ScreenHeightToDPI => ScreenHeight / Screen.Dpi;

    public static float ScreenDiagonal => ScreenSize.Length();
    public static Vector3 CenterCoords => new(ScreenSize / 2, 0);
    public static Vector3 ScreenXCenterYQuartFromBottom => new(ScreenWidth / 2, ScreenHeight / 4, 0);

    public static Vector2 RelativeScreenCoords(float normalizedX, float normalizedY) => ScreenSize * new Vector2(normalizedX, normalizedY);
}
