namespace Core.UI.SafeAreas;

/// <summary>Lets a feature take some of the screen at run time: all panels follow whoever provides the offsets now.</summary>
public sealed class CanvasOffsetsProxy(ICanvasOffsetsProvider provider) : ICanvasOffsetsProvider
{
    ICanvasOffsetsProvider _provider = provider;

    public event Action<CanvasOffsets>? OffsetsChanged;

    public CanvasOffsets Offsets => _provider.Offsets;

    public void SetCanvasOffsetProvider(ICanvasOffsetsProvider provider)
    {
        _provider.OffsetsChanged -= Relay;
        _provider = provider;
        _provider.OffsetsChanged += Relay;
        Relay(provider.Offsets);
    }

    void Relay(CanvasOffsets offsets) => OffsetsChanged?.Invoke(offsets);
}
