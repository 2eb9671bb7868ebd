using Core.Coroutines;

namespace Client.Gameplay.Merge2.CellCommands;

/// <summary>Holds the queue for a while.</summary>
public sealed class WaitForSecondsCommand(float durationInSeconds, ICoroutineService coroutineService) : M2Command
{
    public override void Execute() => coroutineService.DelayAction(() => IsFinished = true, durationInSeconds);
    public override string ToString() => $"{nameof(WaitForSecondsCommand)} durationInSeconds={durationInSeconds}";
}

/// <summary>Does something when its turn comes.</summary>
public sealed class DoActionCommand(Action action) : M2Command
{
    public override void Execute()
    {
        action();
        IsFinished = true;
    }

    public override string ToString() => nameof(DoActionCommand);
}
