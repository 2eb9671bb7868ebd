using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>What can be destroyed while others still hold it: objects, components and transforms of the scene.</summary>
public abstract class EngineObject
{
    public bool IsDestroyed { get; internal set; }
}

public static class Existence
{
    /// <summary>True for what is neither null nor destroyed: the one test before using something that others may have removed.</summary>
    public static bool Exists([NotNullWhen(true)] this object? thing) => thing is EngineObject engineObject ? !engineObject.IsDestroyed : thing is not null;

    /// <summary>The thing itself, or null once it is destroyed: <c>_view.OrNull()?.Show()</c>.</summary>
    public static T? OrNull<T>(this T? thing) where T : class => thing.Exists() ? thing : null;
}
