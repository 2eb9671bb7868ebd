namespace Engine;

/// <summary>How a control looks. Sizes are pixels.</summary>
public sealed record GuiStyle
{
    /// <summary>Null shows the words alone.</summary>
    public PlateStyle? Plate { get; init; }

    /// <summary>In place of the plate while the pointer can press it.</summary>
    public PlateStyle? HoveredPlate { get; init; }

    public Color TextColor { get; init; } = Color.White;
    public TextStyle TextStyle { get; init; }

    /// <summary>Height of the letters; 0 for one that suits the screen.</summary>
    public float FontSize { get; init; }

    public TextAlign Align { get; init; }
}

/// <summary>The looks of all controls, and further ones by name.</summary>
public sealed class GuiSkin
{
    readonly Dictionary<string, GuiStyle> _named = [];

    /// <summary>A label shows only its words. The plates are for buttons that are given this style.</summary>
    public GuiStyle Label { get; init; } = new();

    public GuiStyle Button { get; init; } = new() { Align = TextAlign.Center };
    public GuiStyle Field { get; init; } = new();
    public GuiStyle Box { get; init; } = new() { Align = TextAlign.Center };
    public GuiStyle Window { get; init; } = new() { Align = TextAlign.Center };

    /// <summary>What a slider's handle runs in.</summary>
    public GuiStyle Track { get; init; } = new();

    public GuiStyle Handle { get; init; } = new();

    /// <summary>The style set for this name, or that of a button.</summary>
    public GuiStyle this[string name]
    {
        get => _named.GetValueOrDefault(name, Button);
        init => _named[name] = value;
    }
}
