using System.Numerics;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.RoomBuild.Room;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Field;

public sealed class RingrollFieldInfoProvider(IConfigProxy<RingrollFieldConfig> fieldConfig, IConfigProxy<M2FieldConfig> mergeConfig, IRoomService roomService)
    : IRingrollFieldInfoProvider
{
    public FieldPreset CurrentRingrollFieldPreset => fieldConfig.Config.GetFieldPreset(roomService.CurrentRoomId);
    public Vector3 FieldSize => new(CurrentRingrollFieldPreset.FieldSizeX, 0, CurrentRingrollFieldPreset.FieldSizeZ);

    public Vector3 Merge2CellSize
    {
        get
        {
            var (size, merge) = (FieldSize, mergeConfig.Config);
            return new(size.X / merge.CellsCountX, 1, size.Z / merge.CellsCountZ);
        }
    }
}
