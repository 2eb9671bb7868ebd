namespace Core.UI.Animations;

public enum AnimationGroupEnum
{
    Fly = 0,
    StatusPanelRebuild = 1,
}
