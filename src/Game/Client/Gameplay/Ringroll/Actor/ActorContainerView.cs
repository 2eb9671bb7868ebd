using Core.UI;
using Core.UI.Animations;

namespace Client.Gameplay.Ringroll.Actor;

public sealed class ActorContainerView : SceneBehaviourEx, IActorContainerView
{
    public required Transform ParametricContainer { get; init; }
    public required Transform AnimatedContainer { get; init; }
    public required Transform CenterContainer { get; init; }
    public required AnimatorProxy Animator { get; init; }
}
