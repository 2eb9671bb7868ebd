using System.Numerics;

namespace Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>A finger on the glass in this frame.</summary>
/// <param name="Position">In pixels of the game's area, from its bottom left.</param>
/// <param name="Delta">Its movement since the last frame.</param>
public readonly record struct Touch(Vector2 Position, Vector2 Delta, TouchPhase Phase);
