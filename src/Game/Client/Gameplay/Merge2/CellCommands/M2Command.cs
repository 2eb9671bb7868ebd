namespace Client.Gameplay.Merge2.CellCommands;

/// <summary>One change of the field together with its animation. Made for one use.</summary>
public abstract class M2Command
{
    /// <summary>Set by the command itself, once nothing of its work is left to wait for.</summary>
    public bool IsFinished { get; protected set; }

    /// <summary>Runs when it is scheduled, past the queue.</summary>
    public bool IsImmediate { get; set; }

    public abstract void Execute();

    /// <summary>For the log.</summary>
    public abstract override string ToString();
}
