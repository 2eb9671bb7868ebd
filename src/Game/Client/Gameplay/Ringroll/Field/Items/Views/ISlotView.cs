using System.Numerics;
using Core.UI;
using Core.UI.Animations;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

/// <summary>A slot as it is seen.</summary>
public interface ISlotView : ITransformView
{
    /// <summary>Gives way under the token.</summary>
    Transform Container { get; }

    Vector3 Coords { get; }

    /// <summary>Where the token stands, in the world.</summary>
    Vector3 SurfaceCenterCoords { get; }

    AnimatorProxy Animator { get; }

    void Init(BaseSlotViewModel viewItemModel);
}
