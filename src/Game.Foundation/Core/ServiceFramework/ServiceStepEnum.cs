namespace Core.ServiceFramework;

public enum ServiceStepEnum
{
    Uninited = 0,
    InitEntered = 1,
    Initializing = 2,
    COMPLETED = 3,
    Failed = 4,
    RetryCooldown = 5,
    Cancelled = 6,
}
