namespace Core.UI.Animations;

/// <summary>Common states of animators; a state bears the name of its value.</summary>
public enum AnimationNameEnum
{
    Normal = 0,
    Disabled = 1,
    Appear = 2,
    Hide = 3,
    Intro = 4,
    Info = 5,
    Ready = 6,
    Idle = 7,
}
