namespace Core.UI.Visibility;

/// <summary>A request to show or hide. Two requests are equal when they ask for the same state, however they get there.</summary>
public sealed class VisibilityParams(bool isVisible, bool isAnimated = false, float animationLength = 0, Action? callback = null) : IEquatable<VisibilityParams>
{
    public bool IsVisible { get; } = isVisible;
    public bool IsAnimated { get; } = isAnimated;

    /// <summary>Seconds.</summary>
    public float AnimationLength { get; } = animationLength;

    /// <summary>Runs after the change. Not every receiver calls it.</summary>
    public Action? Callback { get; } = callback;

    public bool Equals(VisibilityParams? other) => other is not null && other.IsVisible == IsVisible;
    public override bool Equals(object? obj) => Equals(obj as VisibilityParams);
    public override int GetHashCode() => IsVisible.GetHashCode();
}
