namespace Core.Modes;

/// <summary>The phases in which a mode is entered and left.</summary>
public enum GameScopeChangeTypeEnum
{
    None = 0,
    BeforeEnterCalled = 1,
    AfterEnterCalled = 2,
    AfterEnterAnimationEnd = 3,
    BeforeExitCalled = 10,
    AfterExitCalled = 11,
}
