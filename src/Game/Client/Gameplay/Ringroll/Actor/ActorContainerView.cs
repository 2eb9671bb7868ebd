using Core.Animations.State;
using Core.UI;

namespace Client.Gameplay.Ringroll.Actor;

/// <summary>The object that moves over the board. It holds the token's look.</summary>
public interface IActorContainerView : ITransformView
{
    /// <summary>Goes up and down with each jump.</summary>
    Transform ParametricContainer { get; }

    Transform AnimatedContainer { get; }

    /// <summary>Holds the look and the jumper.</summary>
    Transform CenterContainer { get; }

    AnimatorProxy Animator { get; }
}

public sealed class ActorContainerView : SceneBehaviourEx, IActorContainerView
{
    public required Transform ParametricContainer { get; init; }
    public required Transform AnimatedContainer { get; init; }
    public required Transform CenterContainer { get; init; }
    public required AnimatorProxy Animator { get; init; }
}

/// <summary>States of the token's container besides its jumps.</summary>
public enum ActorAnimationTypeEnum { idle = 0, jail = 1, catapult_start = 2, catapult_end = 3 }
