using Client.Gameplay.RoomBuild.Room.Profile;
using Services.Storage.Runtime;

namespace Services.Profile.Storing;

public sealed class ProfileModel(StorageBuilder<ProfileData> playerDataBuilder, ILogsService logsService, IOneActionBuffer frameBuffer)
    : BaseProfileModel(playerDataBuilder, logsService, frameBuffer)
{
    public override int GlobalGameProgressLevelIndex => GetProfileComponent<RoomProfileComponent>().MaxAvailableRoomIndex;
}
