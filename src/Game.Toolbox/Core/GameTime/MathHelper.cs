namespace Core.Coroutines;

public static class MathHelper
{
    /// <summary>Not held between the ends.</summary>
    public static float Lerp(double from, double to, double step) => (float)((to - from) * step + from);
}
