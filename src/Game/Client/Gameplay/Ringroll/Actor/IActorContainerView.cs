using Core.UI;
using Core.UI.Animations;

namespace Client.Gameplay.Ringroll.Actor;

/// <summary>What moves over the board; the token's look hangs in it.</summary>
public interface IActorContainerView : ITransformView
{
    /// <summary>Goes up and down with each jump.</summary>
    Transform ParametricContainer { get; }

    Transform AnimatedContainer { get; }

    /// <summary>Holds the look and the jumper.</summary>
    Transform CenterContainer { get; }

    AnimatorProxy Animator { get; }
}
