using Core.Utilities;

namespace Core.Devices;

public static class DeviceUtils
{
    /// <summary>Inches.</summary>
    const float LargestPhone = 6.5f;

    /// <summary>A large screen that is not long and narrow.</summary>
    public static bool IsTablet => IsTabletScreen(ScreenUtils.ScreenWidthToDPI, ScreenUtils.ScreenHeightToDPI);

    public static MobileDeviceTypeEnum MobileDeviceType => IsTablet ? MobileDeviceTypeEnum.Tablet : MobileDeviceTypeEnum.Phone;

    /// <summary>"Tower" as "Tower_Phone".</summary>
    public static string GetWithDeviceTypeSuffix(string value) => AddDeviceTypeSuffix(value, MobileDeviceType);

    public static string AddDeviceTypeSuffix(string value, MobileDeviceTypeEnum mobileDeviceTypeEnum)
    {
        ArgumentNullException.ThrowIfNull(value);
        return $"{value}_{mobileDeviceTypeEnum}";
    }

    /// <param name="width">Inches.</param>
    /// <param name="height">Inches.</param>
    public static bool IsTabletScreen(float width, float height) =>
        MathF.Sqrt(width * width + height * height) > LargestPhone && MathF.Max(width, height) / MathF.Min(width, height) < 2;
}

/// <summary>Configuration keys that differ by device end with one of these names.</summary>
public enum MobileDeviceTypeEnum
{
    Phone = 0,
    Tablet = 1,
}
