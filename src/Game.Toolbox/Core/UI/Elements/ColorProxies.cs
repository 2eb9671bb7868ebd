using Core.Utilities;

namespace Core.UI.Elements;

/// <summary>Passes on a colour that the game's data contain as text.</summary>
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

/// <summary>Lets a template colour a model.</summary>
public sealed class MaterialWrapper : SceneBehaviourEx
{
    public ModelView? Renderer { get; set; }

    public void SetMainColor(Color color)
    {
        if (ThisSceneObject.Exists() && Renderer.Exists()) Renderer.Tint = color;
    }
}

/// <summary>Shows or hides a part of the interface without switching it off.</summary>
public sealed class CanvasGroupProxy : Component
{
    public required CanvasGroup CanvasGroup { get; init; }

    public void SetVisible(bool isVisible) => CanvasGroup.Alpha = isVisible ? 1 : 0;

    public void SetVisibleAndInteractive(bool isVisible)
    {
        SetVisible(isVisible);
        CanvasGroup.IsInteractable = isVisible;
        CanvasGroup.BlocksPointer = isVisible;
    }
}
