namespace Services.Storage.Runtime;

/// <summary>One request to save: why, and where to.</summary>
public sealed record ProfileSaveParams(string Location, bool SaveLocal, bool SaveRemote, bool IsTryToReconnect)
{
    public override string ToString() => $"Location: {Location}, SaveLocal: {SaveLocal}, SaveRemote: {SaveRemote}, IsTryToReconnect: {IsTryToReconnect}";
}
