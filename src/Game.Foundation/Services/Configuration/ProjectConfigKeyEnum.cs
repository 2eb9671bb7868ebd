namespace Services.Configuration;

/// <summary>Configuration keys that belong to no feature; the key is the value's name.</summary>
public enum ProjectConfigKeyEnum
{
    AppConfig = 0,
    DebugConfig = 1,
    LogsConfig = 2,
    Economy_ProfileDefault = 3,
    Economy_GoConfig = 4,
    PlayerStatusConds = 5,
}
