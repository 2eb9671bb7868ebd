using System.Numerics;

namespace Engine;

/// <summary>A letter, or a picture between letters, in its place.</summary>
/// <param name="Place">Its left end at the top of its line, from the upper left of the text, y up (so below 0).</param>
/// <param name="Color">Only where the text itself asks for one.</param>
/// <param name="Link">The id of the link it belongs to, if any.</param>
public readonly record struct TextPiece(char Letter, Sprite? Sprite, Vector2 Place, float Advance, Color? Color, bool IsBold, string? Link);
