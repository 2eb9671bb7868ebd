namespace Core.ServiceFramework;

public enum ServiceFailActionEnum
{
    RetryInfinite = 0,
    Stop = 1,
}
