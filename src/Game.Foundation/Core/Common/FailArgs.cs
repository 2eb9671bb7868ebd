namespace Core.Common;

public enum FailReasonEnum
{
    /// <summary>A feature's own failure, described by the text.</summary>
    Custom = 0,
    NoInternet = 1,
    Unknown = 2,
    NotEnough = 3,
    NotReady = 4,
    NotAvailable = 5,
    LoadFailed = 6,
    NotFound = 7,
    AlreadyInited = 8,
    NotRegistered = 9,
}

public abstract class FailArgs(FailReasonEnum reasonType = FailReasonEnum.Custom, string? reason = null)
{
    public FailReasonEnum ReasonType => reasonType;
    public string? Reason => reason;

    public override string ToString() => $"FailArgs: ReasonType: {reasonType}, Reason: {reason}";
}

public sealed class CommonFailArgs(FailReasonEnum reasonType, string? reason = null) : FailArgs(reasonType, reason)
{
    public override string ToString() => $"CommonFailArgs: {base.ToString()}";
}
