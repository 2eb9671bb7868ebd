using System.Numerics;
using Client.Gameplay.Merge2.UIs;
using Content.Ui.Kit;

namespace Content.Merge2.Screens;

/// <summary>An item on its way from the field to the stock or to a customer: up a little, and smaller as it comes near.</summary>
static class Flying
{
    const float Size = 150, SizeAtEnd = 0.6f;

    /// <summary>How high it rises above the straight way, as a share of the screen.</summary>
    const float Rise = 0.05f;

    public static void Start(ItemFlight flight, SceneObject screen)
    {
        var item = SceneObject.Ui("flying item").With(new Image { Sprite = EngineHost.Current.Sprites.Find(flight.SpriteId) }).At(0, 0, Size, Size);
        screen.Holding(item);
        Move(0);
        Tweens.Value(0, 1, ItemFlight.Length, Move, item).SetEase(Ease.InOutSine).OnComplete(item.Destroy);

        void Move(float share)
        {
            float rise = Rise * Screen.Height * MathF.Sin(share * MathF.PI);
            item.Transform.Position = Vector3.Lerp(flight.From, flight.To(), share) with { Z = 0 } + Vector3.UnitY * rise;
            item.Transform.LocalScale = new(float.Lerp(1, SizeAtEnd, share));
        }
    }
}
