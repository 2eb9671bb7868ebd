namespace Services.Commands;

/// <summary>How a command ended. It never says why: that stays with whoever carried the command out.</summary>
public readonly record struct CommandResult(CommandResultEnum Result)
{
    public static CommandResult Success => new(CommandResultEnum.Success);
    public static CommandResult Fail => new(CommandResultEnum.Fail);

    public override string ToString() => Result.ToString();
}

public enum CommandResultEnum
{
    Success = 0,
    Fail = 1,
}
