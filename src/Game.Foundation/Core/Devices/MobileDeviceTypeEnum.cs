namespace Core.Devices;

/// <summary>Its names end the keys of configurations that differ by device.</summary>
public enum MobileDeviceTypeEnum
{
    Phone = 0,
    Tablet = 1,
}
