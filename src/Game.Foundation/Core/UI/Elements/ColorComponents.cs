using Core.Utilities;

namespace Core.UI.Elements;

/// <summary>Hands on a colour that the game's data give as text.</summary>
public sealed class ColorProxyComponent : Component
{
    public EngineEventColor ColorChanged { get; } = new();

    public void SetColor(string hexColor) => ColorChanged.Invoke(ColorUtils.HexToColor(hexColor));
}

/// <summary>Gives a part of a template the colour that it shares with others.</summary>
public sealed class ParameterizedColorComponent : Component
{
    public AssetColor? Color { get; init; }
    public EngineEventColor ColorChanged { get; } = new();

    public void UpdateColor() => ColorChanged.Invoke(Color?.Value ?? Engine.Color.Clear);

    protected override void OnStart() => UpdateColor();
}
