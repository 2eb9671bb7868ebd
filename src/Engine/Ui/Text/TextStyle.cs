namespace Engine;

/// <param name="Outline">Thickness as a share of the text size; 0 for none.</param>
/// <param name="Drop">How far the shadow drops, as a share of the size; 0 for none.</param>
public readonly record struct TextStyle(float Outline = 0, Color OutlineColor = default, float Drop = 0);
