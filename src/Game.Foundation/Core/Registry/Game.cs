namespace Core.Registry;

/// <summary>The way to the game's root for those who are not built with it.</summary>
public static class Game
{
    static Game() => TestReset.Register(static () => Root = null);

    public static IGameRoot? Root { get; set; }
}
