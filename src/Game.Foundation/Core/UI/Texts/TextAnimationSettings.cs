namespace Core.UI.Texts;

/// <param name="TagToSwitch">Name of a rich-text tag: "b".</param>
/// <param name="ColorsToSwitch">For on and off.</param>
/// <param name="Fonts">For on and off.</param>
public sealed record TextAnimationSettings(string TagToSwitch, IReadOnlyList<Color> ColorsToSwitch, IReadOnlyList<TextStyle> Fonts);
