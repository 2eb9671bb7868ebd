namespace Core.Registry;

/// <summary>Gives access to the game's root where it can't be passed to a constructor.</summary>
public static class Game
{
    static Game() => TestReset.Register(static () => Root = null);

    public static IGameRoot? Root { get; set; }
}

/// <summary>The game's one registry.</summary>
public static class GlobalRegs
{
    static GlobalRegs() => TestReset.Register(static () => Regs = new("Global"));

    public static RegsContainer Regs { get; private set; } = new("Global");
}
