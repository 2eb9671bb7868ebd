using System.Text;

namespace Services.UserInfo;

public sealed class UserInfoService : IUserInfoService
{
    const string FileName = "device_id.txt";

    public string DeviceUid => field ??= ReadOrMake();

    static string ReadOrMake()
    {
        var data = EngineHost.Current.Platform.Data;
        if (data.Read(FileName) is { } bytes && Guid.TryParse(Encoding.UTF8.GetString(bytes), out var known)) return known.ToString("N");
        string uid = Guid.NewGuid().ToString("N");
        data.Write(FileName, Encoding.UTF8.GetBytes(uid));
        return uid;
    }
}
