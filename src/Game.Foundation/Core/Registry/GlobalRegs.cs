namespace Core.Registry;

/// <summary>The game's one registry.</summary>
public static class GlobalRegs
{
    static GlobalRegs() => TestReset.Register(static () => Regs = new("Global"));

    public static RegsContainer Regs { get; private set; } = new("Global");
}
