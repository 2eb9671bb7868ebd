using Client.Gameplay.Ringroll.InSlotItems;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using static Client.Gameplay.RoomBuild.RoomIdEnum;

namespace Client.Gameplay.RoomBuild.Room.Data;

/// <summary>The steps of the ten rooms. A step that builds gives a key, unless it is listed otherwise.</summary>
static class RoomPresetDefaults
{
    public static RoomPresetsConfig Create() => new()
    {
        RoomPresets = new[]
        {
            Room(japan, lastStep: 15, locks: [14], dice: 10, withDice: [12], bare: [6, 15]),
            Room(indian, lastStep: 15, locks: [8], dice: 10, withDice: [7], bare: [9, 10, 11, 12, 13, 14, 15]),
            Room(medieval, lastStep: 21, locks: [7, 15], dice: 8, withDice: [6, 14], bare: [4, 9, 12, 16, 17, 18, 19, 20, 21]),
            Room(vintage, lastStep: 19, locks: [5, 15], dice: 8, withDice: [4, 14], bare: [7, 9, 10, 13, 16, 17, 18, 19]),
            Room(newyork, lastStep: 20, locks: [8, 11, 18], dice: 5, withDice: [7, 10, 17], bare: [19, 20]),
            Room(sim, lastStep: 17, locks: [5, 9, 14], dice: 4, withDice: [4, 8, 13], bare: [15, 16, 17]),
            Room(bar, lastStep: 17, locks: [6, 10, 16], dice: 2, withDice: [5, 9, 15], bare: [2, 12, 13, 17]),
            Room(christmas, lastStep: 21, locks: [7, 12, 18], dice: 0, withDice: [], bare: [5, 9, 16, 19, 20, 21]),
            Room(beach, lastStep: 19, locks: [8, 13, 18], dice: 0, withDice: [], bare: [6, 15, 19]),
            Room(record, lastStep: 22, locks: [9, 15, 21], dice: 0, withDice: [], bare: [5, 6, 17, 22]),
        }.ToDictionary(static room => room.Id),
    };

    static RoomConfig Room(RoomIdEnum id, int lastStep, int[] locks, int dice, int[] withDice, int[] bare)
    {
        return new()
        {
            Id = id, ViewName = RoomConsts.LAYOUT_PREFIX + id, LightId = $"light_{id}", StudioId = id.ToString(),
            Steps = [.. Enumerable.Range(2, lastStep - 1).Select(Step)],
        };

        RoomStepConfig Step(int step) => locks.Contains(step) ? new UnblockRoomStepConfig(step) : new BuildRoomStepConfig(step, RewardsOf(step));

        RewardEntity[]? RewardsOf(int step) =>
            bare.Contains(step) ? null : withDice.Contains(step) ? [Key, new BalanceRewardData(GameCurrencyConsts.DICE, dice)] : [Key];
    }

    static InSlotItemRewardData Key => new(InSlotItemTypeEnum.Key, 1);
}
