namespace Core.Coroutines;

public static class MathHelper
{
    /// <summary>The step is not clamped to the range from 0 to 1.</summary>
    public static float Lerp(double from, double to, double step) => (float)((to - from) * step + from);
}
