namespace Services.Storage.Runtime;

/// <summary>One request to save: why, and where to.</summary>
public sealed record ProfileSaveParams(string Location, bool SaveLocal, bool SaveRemote, bool IsTryToReconnect)
{
    /// <summary>The caller waits until the file lies on the disk: the program may end at any moment, or money has been paid.</summary>
    public bool IsUrgent { get; init; }

    public override string ToString() => $"Location: {Location}, SaveLocal: {SaveLocal}, SaveRemote: {SaveRemote}, IsTryToReconnect: {IsTryToReconnect}";
}
