using Content.Models.Board;

namespace Content.Ringroll.Slots;

/// <summary>A short text that lies on a slot, made smaller when it is too long for it.</summary>
sealed class SlotText(WorldLabel label, float size, float width)
{
    /// <summary>Width of an average letter as a share of its height.</summary>
    const float Letter = 0.6f;

    public SceneObject SceneObject => label.SceneObject;

    public uint Outline
    {
        set => label.OutlineColor = Color.Of(value);
    }

    /// <param name="size">Height of the letters.</param>
    /// <param name="front">How far in front of the slot's middle.</param>
    /// <param name="width">Of the whole text, at most.</param>
    public static SlotText Lying(float size, float front, float width = 0.68f)
    {
        var label = new WorldLabel { Outline = 0.1f };
        var text = new SceneObject("text").With(label);
        text.Transform.LocalPosition = new(0, SlotTiles.Surface + 0.035f, -front);
        text.Transform.LocalEuler = new(90, 0, 0);
        return new(label, size, width);
    }

    /// <summary>Shows an amount that the game writes as "+240$" or "-24$". From ten thousand on, it is shown in thousands.</summary>
    public void ShowGold(string info)
    {
        string amount = info.Trim('+', '$');
        Show(amount.TrimStart('-').Length > 4 ? amount[..^3] + "K" : amount);
    }

    public void Show(string text)
    {
        label.Text = text;
        label.Size = MathF.Min(size, width / (Letter * Math.Max(1, text.Length)));
    }
}
