using System.Numerics;

namespace Engine;

/// <summary>What an element asks of the layout it lies in. Without it the element keeps the size it has.</summary>
public sealed class LayoutElement : Component
{
    Vector2? _preferred;
    float _flexible;
    bool _isIgnored, _fitsText;

    /// <summary>The size it would like.</summary>
    public Vector2? Preferred { get => _preferred; set => Set(ref _preferred, value); }

    /// <summary>As large as the text of its label; one that wraps keeps its width and takes the height it needs.</summary>
    public bool FitsText { get => _fitsText; set => Set(ref _fitsText, value); }

    /// <summary>Its share of the space that is left along the layout; 0 takes none.</summary>
    public float Flexible { get => _flexible; set => Set(ref _flexible, value); }

    /// <summary>Stands where it was put, as if there were no layout.</summary>
    public bool IsIgnored { get => _isIgnored; set => Set(ref _isIgnored, value); }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (Created) RectTransform?.InvalidateLayouts();
    }
}
