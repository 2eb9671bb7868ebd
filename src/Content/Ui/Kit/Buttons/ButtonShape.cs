namespace Content.Ui.Kit;

/// <summary>The measures of a button: its face without the edge below, the corners, the height of the edge, and of its text.</summary>
public readonly record struct ButtonShape(float Width, float Height, float Radius, float Edge, float TextSize)
{
    /// <summary>One on a screen, at the middle of its lower end.</summary>
    public static readonly ButtonShape Main = new(520, 156, 62, 20, 86);

    public static readonly ButtonShape Normal = new(370, 104, 42, 13, 48);

    /// <summary>For a picture alone.</summary>
    public static readonly ButtonShape Small = new(112, 100, 36, 11, 48);

    /// <summary>To another mode of the game.</summary>
    public static readonly ButtonShape Screen = new(232, 208, 54, 16, 50);

    /// <summary>At the upper right corner of a window.</summary>
    public static readonly ButtonShape Close = new(108, 104, 52, 11, 48);
}
