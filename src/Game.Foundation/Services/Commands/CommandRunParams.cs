namespace Services.Commands;

/// <summary>Where and in which order a command runs, and what happens when one of its name is queued already.</summary>
/// <param name="QueueIndex">The lane, from 0.</param>
/// <param name="IsUnasked">It comes by itself, and waits <see cref="IGameCommandsService.IsPlayerBusy">while the player is busy</see>.</param>
/// <param name="CanComeNow">For unasked commands that can also run later: they wait until it returns true. What the player asks for goes first.</param>
public sealed record CommandRunParams(
    CommandOrderGroupEnum OrderGroup = CommandOrderGroupEnum.Default,
    CommandOrderEnum Order = CommandOrderEnum.Default,
    CommandAddRuleEnum AddRule = CommandAddRuleEnum.AllowDuplicates,
    int QueueIndex = 0,
    bool IsUnasked = false,
    Func<bool>? CanComeNow = null)
{
    // What the player asks for doesn't wait for its moment.
    public bool IsUnasked { get; init; } = IsUnasked || CanComeNow is not null;

    /// <summary>The sort key inside a lane: the lower one runs first.</summary>
    public int ResultOrder => (int)Order + (int)OrderGroup;

    public override string ToString() => $"[ OrderGroup: {OrderGroup}, Order: {Order}, AddRule: {AddRule} ]";
}

public enum CommandOrderGroupEnum
{
    SystemAndInit = -9000,
    GameFlow = -8000,
    MinusFour = -4000,
    MinusThree = -3000,
    MinusTwo = -2000,
    MinusOne = -1000,
    Default = 0,
    One = 1000,
    Two = 2000,
    Three = 3000,
    Four = 4000,
    Five = 5000,
}

public enum CommandOrderEnum
{
    MinusTwoHundreds = -200,
    MinusOneHundred = -100,
    MinusForty = -40,
    MinusThirty = -30,
    MinusTwenty = -20,
    MinusTen = -10,
    MinusNine = -9,
    MinusEight = -8,
    MinusSeven = -7,
    MinusSix = -6,
    MinusTwo = -2,
    MinusOne = -1,
    Default = 0,
    One = 1,
    Two = 2,
    Three = 3,
    Ten = 10,
    Hundred = 100,
}

public enum CommandAddRuleEnum
{
    AllowDuplicates = 0,
    SkipIfExists = 1,
    RemoveOtherDuplicates = 2,
    OnlyIfThereIsNoCommandAtAll = 3,
}

public static class ServerCommandOrderEnumUtils
{
    public static int ToInt(this CommandOrderEnum order) => (int)order;
}

/// <summary>How a command ended. Only its executor knows the reason for a failure.</summary>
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
