namespace Core.ServiceFramework;

public enum ServiceStateEnum
{
    NONE = 0,
    LIMITED = 10,
    READY = 100,
}
