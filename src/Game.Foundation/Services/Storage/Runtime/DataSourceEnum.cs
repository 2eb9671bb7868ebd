namespace Services.Storage.Runtime;

/// <summary>Where a copy of stored data came from.</summary>
public enum DataSourceEnum
{
    New = 0,
    FromConfig = 1,
    Current = 2,
    Local = 3,
    Merged = 4,
    Remote = 5,
}
