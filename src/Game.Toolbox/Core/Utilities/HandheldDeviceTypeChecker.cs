using System.Numerics;
using Core.Devices;

namespace Core.Utilities;

public static class HandheldDeviceTypeChecker
{
    public static float DeviceDiagonalSizeInInches() => new Vector2(ScreenUtils.ScreenWidthToDPI, ScreenUtils.ScreenHeightToDPI).Length();
    public static DeviceTypeEnum GetDeviceType() => DeviceUtils.IsTablet ? DeviceTypeEnum.Tablet : DeviceTypeEnum.Phone;
}

public enum DeviceTypeEnum
{
    Tablet = 0,
    Phone = 1,
}
