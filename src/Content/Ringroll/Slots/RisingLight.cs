using System.Numerics;
using Content.Models;
using Content.Ui.Kit;

namespace Content.Ringroll.Slots;

/// <summary>Rings of light that rise around the token on the slot, and close above its head.</summary>
sealed class RisingLight : Component
{
    const int Rings = 3;

    /// <summary>Seconds.</summary>
    const float Rise = 0.5f, Between = 0.18f;

    const float Height = 1.5f, Narrow = 0.7f, Wide = 1.15f;

    static readonly Lazy<Model> Ring = new(static () => Forms.Torus(0.5f, 0.055f).Paint(0xFFE27A, 0, 0.8f).ToModel());

    readonly SceneObject[] _rings = new SceneObject[Rings];

    public void Play()
    {
        Sound.Play("slot_reward");
        for (int i = 0; i < Rings; i++)
        {
            // Made on first use, as most slots never need them.
            var ring = _rings[i] ??= SlotFrame.Seen("ring", Ring.Value);
            ring.Transform.SetParent(Transform);
            ring.SetActive(false);
            Tweens.Value(0, 1, Rise, share => Show(ring, share), ring).SetEase(Ease.Linear).SetDelay(Between * i).OnComplete(() => ring.SetActive(false));
        }
    }

    static void Show(SceneObject ring, float share)
    {
        ring.SetActive(true);
        float closing = Easing.At(Ease.InQuad, Math.Clamp(share * 2.5f - 1.5f, 0, 1));
        float width = (Narrow + (Wide - Narrow) * Easing.At(Ease.OutQuad, share)) * (1 - closing);
        ring.Transform.LocalPosition = new(0, Height * Easing.At(Ease.InOutQuad, share), 0);
        ring.Transform.LocalScale = new Vector3(width, MathF.Max(0.2f, 1 - closing), width);
    }
}
