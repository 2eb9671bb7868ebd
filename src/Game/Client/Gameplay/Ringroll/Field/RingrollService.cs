using System.Numerics;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.RoomBuild.Room;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Field;

/// <summary>Which slot lies where on the ring, always according to the current configuration.</summary>
public interface IRingrollService
{
    /// <summary><see cref="RentGroupEnum.blue"/> when the slot is not a rent slot.</summary>
    RentGroupEnum GetRentGroupBySlotIndex(int slotIndex);

    List<int> GetSlotIndexesByRentGroup(RentGroupEnum rentGroup);

    /// <summary>Null outside the ring.</summary>
    RingrollSlotConfig? GetSlotConfig(int slotIndex);
}

/// <param name="currentPreset">The board of the room that is shown.</param>
public sealed class RingrollService(Func<FieldPreset> currentPreset) : IRingrollService
{
    RingrollSlotConfig[] Slots => currentPreset().SlotConfigs;

    public RentGroupEnum GetRentGroupBySlotIndex(int slotIndex) =>
        GetSlotConfig(slotIndex) is RentRingrollSlotConfig rent ? rent.RentGroupParsed : RentGroupEnum.blue;

    public List<int> GetSlotIndexesByRentGroup(RentGroupEnum rentGroup)
    {
        var indexes = new List<int>();
        var slots = Slots;
        for (int i = 0; i < slots.Length; i++)
            if (slots[i] is RentRingrollSlotConfig rent && rent.RentGroupParsed == rentGroup && rentGroup != 0) indexes.Add(i);
        return indexes;
    }

    public RingrollSlotConfig? GetSlotConfig(int slotIndex)
    {
        var slots = Slots;
        return slotIndex >= 0 && slotIndex < slots.Length ? slots[slotIndex] : null;
    }
}

/// <summary>The measures of the board, for those who build inside it.</summary>
public interface IRingrollFieldInfoProvider
{
    /// <summary>The square inside the ring.</summary>
    Vector3 FieldSize { get; }

    FieldPreset CurrentRingrollFieldPreset { get; }

    /// <summary>One cell of the merge board, whose grid fills that square.</summary>
    Vector3 Merge2CellSize { get; }
}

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

public sealed class RingrollFieldInfoInitializer(IRegs regs, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        regs.Bind<IRingrollFieldInfoProvider>(new RingrollFieldInfoProvider(
            regs.Config<RingrollFieldConfig>(RingrollProjectConfigKeyEnum.RingrollField),
            regs.Config<M2FieldConfig>(M2ProjectConfigKeyEnum.M2FieldConfig),
            regs.Need<IRoomService>()));
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
