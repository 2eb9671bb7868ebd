namespace Services.Commands;

public interface IGameCommandExecutor
{
    /// <summary>Carries a command out, now or over many frames. Its lane stands still until <c>args.Callback</c> has the result.</summary>
    void ExecuteCommand(CommandExecutionParams args);
}
