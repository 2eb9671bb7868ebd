namespace Client.Gameplay.Merge2.CellCommands;

public interface IMerge2CommandsProcessor
{
    /// <summary>Whether a command is queued or running; immediate ones never count.</summary>
    bool HasActiveCommands { get; }

    void ScheduleCommand(M2Command command);

    event EventHandler<M2Command>? CommandCompleted;
    event EventHandler<M2Command>? CommandStarted;
}
