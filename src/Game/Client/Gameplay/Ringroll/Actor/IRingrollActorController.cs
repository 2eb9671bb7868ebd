using System.Numerics;
using Core.UI.Animations;

namespace Client.Gameplay.Ringroll.Actor;

/// <summary>The token.</summary>
public interface IRingrollActorController : IActorViewCoordsProvider
{
    /// <summary>Null until its template has arrived.</summary>
    IRingrollActorView? ActorView { get; }

    IActorContainerView ActorContainerView { get; }
    Quaternion ActorRotation { get; set; }
    int CurrentSlotIndex { get; set; }

    void PlayAnimation(AnimationRunParams animation);
    void DoActorJumpAnimation(float jumpHeight, float duration);
    void PlayContainerAnimation(string animationName, float duration);
    void SetActorVisible(bool isVisible);
}
