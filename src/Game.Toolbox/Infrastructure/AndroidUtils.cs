namespace Infrastructure.Android;

/// <summary>What Android tells about the device and the installed game. On other platforms every question throws.</summary>
public static class AndroidUtils
{
    const int RemainingCapacityPercent = 4;

    static AndroidUtils() => TestReset.Register(() => Runtime = new NoAndroidRuntime());

    public static IAndroidRuntime Runtime { get; set; } = new NoAndroidRuntime();

    public static string GetAndroidId()
    {
        using var activity = Runtime.GetCurrentActivity();
        using var resolver = activity.Call<IAndroidObject>("getContentResolver");
        using var secureSettings = Runtime.GetClass("android.provider.Settings$Secure");
        return secureSettings.Call<string>("getString", resolver, "android_id");
    }

    public static int GetAndroidVersion()
    {
        using var version = Runtime.GetClass("android.os.Build$VERSION");
        return version.Get<int>("SDK_INT");
    }

    public static int GetAppUID(IAndroidObject activity)
    {
        using var packageInfo = GetPackageInfo(activity);
        using var applicationInfo = packageInfo.Get<IAndroidObject>("applicationInfo");
        return applicationInfo.Get<int>("uid");
    }

    public static string GetAppVersionName(IAndroidObject activity)
    {
        using var packageInfo = GetPackageInfo(activity);
        return packageInfo.Get<string>("versionName");
    }

    public static int GetAppVersionCode(IAndroidObject activity)
    {
        using var packageInfo = GetPackageInfo(activity);
        return packageInfo.Get<int>("versionCode");
    }

    public static string GetDeviceModel()
    {
        using var build = Runtime.GetClass("android.os.Build");
        return build.Get<string>("MODEL");
    }

    public static int GetBatteryLevel()
    {
        using var activity = Runtime.GetCurrentActivity();
        using var batteryManager = activity.Call<IAndroidObject>("getSystemService", "batterymanager");
        return batteryManager.Call<int>("getIntProperty", RemainingCapacityPercent);
    }

    static IAndroidObject GetPackageInfo(IAndroidObject activity)
    {
        using var packageManager = activity.Call<IAndroidObject>("getPackageManager");
        return packageManager.Call<IAndroidObject>("getPackageInfo", Runtime.AppIdentifier, 0);
    }
}

/// <summary>The bridge to the Android platform's own classes.</summary>
public interface IAndroidRuntime
{
    IAndroidObject GetClass(string name);
    IAndroidObject GetCurrentActivity();

    /// <summary>The application's package name.</summary>
    string AppIdentifier { get; }
}

/// <summary>Represents a class or an object of the platform; dispose it after use. Access to anything that doesn't exist there throws.</summary>
public interface IAndroidObject : IDisposable
{
    /// <summary>Calls a method, a static one on a class. T is a plain value, a text or another <see cref="IAndroidObject"/>.</summary>
    T Call<T>(string method, params object[] args);

    T Get<T>(string field);
}

/// <summary>Every other platform.</summary>
public sealed class NoAndroidRuntime : IAndroidRuntime
{
    public string AppIdentifier => throw Missing;

    static PlatformNotSupportedException Missing => new("There is no Android runtime on this platform.");

    public IAndroidObject GetClass(string name) => throw Missing;
    public IAndroidObject GetCurrentActivity() => throw Missing;
}
