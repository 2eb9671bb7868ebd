namespace Core.UI.Motion;

/// <summary>The ways in which a thing comes and goes. Configurations hold the numbers.</summary>
public enum TweenLibAnimationTypeEnum
{
    None = 0,
    Immediate = 1,
    LocalScale_OneToZero = 2,
    LocalScale_ZeroToOne = 3,
    MoveY_UpToZero = 20,
    MoveLocalY_FromZero = 24,
    MoveLocalY_ToZero = 28,
    MoveDownFromZero = 32,
    MoveBackToZero = 40,
    MoveLocalZ_ToZero = 41,
    MoveLocalZ_FromZero = 42,
    MoveLeftToZero = 60,
    MoveLocalX_ToZero = 61,
    MoveLocalX_FromZero = 62,
    ScaleCurrentToTarget = 70,
    LocalScale_TargetToOne = 71,
    AlphaZeroToTarget = 72,
    AlphaTargetToZero = 73,
    LocalScale_OneToTarget = 74,
}
