using Infrastructure.Android;

namespace Game.Tests.Infrastructure;

public sealed class AndroidUtilsTests : IDisposable
{
    readonly List<string> _calls = [];
    int _held;

    [Fact]
    public void EachQuestionAsksThePlatformAndReleasesWhatItHeld()
    {
        Assert.Throws<PlatformNotSupportedException>(AndroidUtils.GetDeviceModel);

        AndroidUtils.Runtime = new Runtime(this);
        using (var activity = new Thing(this, "activity"))
            Assert.Equal(
                ("text", 7, 7, 7),
                (AndroidUtils.GetAndroidId(), AndroidUtils.GetBatteryLevel(), AndroidUtils.GetAppUID(activity), AndroidUtils.GetAndroidVersion()));
        Assert.Equal(
        [
            "activity.getContentResolver()", "android.provider.Settings$Secure.getString(getContentResolver, android_id)",
            "activity.getSystemService(batterymanager)", "getSystemService.getIntProperty(4)",
            "activity.getPackageManager()", "getPackageManager.getPackageInfo(org.quorin, 0)", "getPackageInfo.applicationInfo", "applicationInfo.uid",
            "android.os.Build$VERSION.SDK_INT",
        ], _calls);
        Assert.Equal(0, _held);
    }

    public void Dispose() => AndroidUtils.Runtime = new NoAndroidRuntime();

    sealed class Runtime(AndroidUtilsTests test) : IAndroidRuntime
    {
        public string AppIdentifier => "org.quorin";
        public IAndroidObject GetClass(string name) => new Thing(test, name);
        public IAndroidObject GetCurrentActivity() => new Thing(test, "activity");
    }

    sealed class Thing : IAndroidObject
    {
        readonly AndroidUtilsTests _test;
        readonly string _name;

        public Thing(AndroidUtilsTests test, string name)
        {
            (_test, _name) = (test, name);
            test._held++;
        }

        public T Call<T>(string method, params object[] args) => Answer<T>(method, $"{method}({string.Join(", ", args)})");
        public T Get<T>(string field) => Answer<T>(field, field);
        public void Dispose() => _test._held--;
        public override string ToString() => _name;

        T Answer<T>(string name, string call)
        {
            _test._calls.Add($"{_name}.{call}");
            return (T)(typeof(T) == typeof(string) ? "text" : typeof(T) == typeof(int) ? 7 : (object)new Thing(_test, name));
        }
    }
}
