namespace Core.UI.Motion;

public static class TweenLibUtils
{
    /// <param name="normalizedTime">Held between 0 and 1.</param>
    /// <param name="easeTypeString">Name of an <see cref="Ease"/>, letter for letter; an unknown one throws.</param>
    public static float GetEaseValue(float normalizedTime, string easeTypeString) => Easing.At(Easing.Parse(easeTypeString), normalizedTime);

    /// <summary>Swells once: look here.</summary>
    public static Sequence ShowAttention(Transform target, float duration) => new Sequence(target)
        .Append(target.ScaleTo(1.2f, duration / 2))
        .Append(target.ScaleTo(1, duration / 2))
        .SetEase(Ease.OutQuad);
}
