namespace Core.Animations.State;

public enum AnimatorPropertyEnum
{
    None = 0,
    Hide = 10,
    Appear = 20,
    Normal = 30,
    Disabled = 40,
}
