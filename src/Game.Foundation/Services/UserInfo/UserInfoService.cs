namespace Services.UserInfo;

public sealed class UserInfoService : IUserInfoService
{
    public string DeviceUid => Device.Id;
}
