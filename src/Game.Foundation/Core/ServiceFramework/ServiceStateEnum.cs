using Services.JsonSerialization;

namespace Core.ServiceFramework;

[JsonByName]
public enum ServiceStateEnum
{
    NONE = 0,
    LIMITED = 10,
    READY = 100,
}
