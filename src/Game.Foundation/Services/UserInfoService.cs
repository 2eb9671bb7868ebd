namespace Services.UserInfo;

public interface IUserInfoService
{
    /// <summary>Tells this installation from others. Made up when the game first runs: it says nothing about the machine.</summary>
    string DeviceUid { get; }
}

public sealed class UserInfoService : IUserInfoService
{
    public string DeviceUid => Device.Id;
}
