using System.Numerics;
using Core.UI;
using Core.UI.Motion;
using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Room.Views.Items;

[JsonByName]
public enum RoomItemMovingTypeEnum
{
    None = 0,

    /// <summary>Each tap plays the whole motion.</summary>
    CycleByOneClick = 1,

    /// <summary>One tap opens, the next one closes.</summary>
    CycleByTwoClicks = 2,
}

/// <summary>A part of an item that the player can play with; the template connects the tap.</summary>
public sealed class RoomItemMovingPartView : SceneBehaviourEx
{
    bool _isOn;

    public required CustomTweenAnimator TweenAnimator { get; set; }
    public RoomItemMovingTypeEnum MovingType { get; set; }

    public void Init(Transform parent)
    {
        SetParent(parent);
        SetPosition(Vector3.Zero);
        SetLocalRotation(Quaternion.Identity);
        Transform.LocalScale = Vector3.One;
    }

    public void Play()
    {
        bool wasOn = _isOn;
        _isOn = !_isOn;
        if (MovingType == RoomItemMovingTypeEnum.CycleByOneClick) TweenAnimator.Restart();
        else if (wasOn) TweenAnimator.PlayBackwards();
        else TweenAnimator.PlayForward();
    }
}
