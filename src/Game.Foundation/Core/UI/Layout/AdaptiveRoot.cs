namespace Core.UI.Layout;

public sealed class AdaptiveRoot : Component
{
    public required IReadOnlyList<AdaptiveElement> Elements { get; init; }

    public void Adapt()
    {
        foreach (var element in Elements)
            if (element.Exists()) element.AdaptByDeviceType();
    }
}
