using Content.Models.Board;

namespace Content.Ringroll.Slots;

/// <summary>A short text that lies on a slot, made smaller when it is too long for it.</summary>
sealed class SlotText(WorldLabel label, float size)
{
    /// <summary>Width of a slot's writing, and of an average letter as a share of its height.</summary>
    const float Width = 0.68f, Letter = 0.6f;

    public SceneObject SceneObject => label.SceneObject;

    public uint Outline
    {
        set => label.OutlineColor = Color.Of(value);
    }

    /// <param name="size">Height of the letters.</param>
    /// <param name="front">How far in front of the slot's middle.</param>
    public static SlotText Lying(float size, float front)
    {
        var label = new WorldLabel { Outline = 0.06f };
        var text = new SceneObject("text").With(label);
        text.Transform.LocalPosition = new(0, SlotTiles.Surface + 0.035f, -front);
        text.Transform.LocalEuler = new(90, 0, 0);
        return new(label, size);
    }

    public void Show(string text)
    {
        label.Text = text;
        label.Size = MathF.Min(size, Width / (Letter * Math.Max(1, text.Length)));
    }
}
