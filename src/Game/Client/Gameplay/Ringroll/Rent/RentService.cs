using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Client.Gameplay.Ringroll.Profile;
using Gameplay.Rewards;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Rent;

/// <summary>
/// Each landing on a rent slot raises its level. Once all slots of a colour have the highest level, the next landing on any of them pays for all, and
/// they begin anew.
/// </summary>
public interface IRentService : IAsyncInitializer
{
    int MaxRentLevel { get; }

    IRewardsProvider GetRentRewardsProvider(int slotIndex);

    /// <summary>False when the slot had the highest level already.</summary>
    bool TryIncrement(int slotIndex);

    bool TryIncreaseRentLevel(int slotIndex, int delta);
    bool IsRentReadyToTake(RentGroupEnum rentGroup);
    bool IsRentMaxedOut(int slotIndex);
    int GetRentValue(int slotIndex);
    int GetRentSlotsCount(RentGroupEnum rentGroup);
    void ResetRent(RentGroupEnum rentGroup);
    void SetAllRentsByGroup(RentGroupEnum rentGroup, int value);
    void ResetRentBySlotIndex(int slotIndex);
}

public sealed class RentService(IProfileService profileService, IConfigProxy<RentsConfig> config, IRingrollService ringrollService) : IRentService
{
    RingrollProfileComponent Profile => field ??= profileService.GetProfileComponent<RingrollProfileComponent>();

    public int MaxRentLevel => config.Config.MaxRentLevel;

    public Task InitAsync() => Task.CompletedTask;

    public IRewardsProvider GetRentRewardsProvider(int slotIndex) =>
        new RentRewardsProvider(slotIndex, ringrollService.GetRentGroupBySlotIndex(slotIndex), profileService, this, config);

    public bool TryIncrement(int slotIndex) => TryIncreaseRentLevel(slotIndex, 1);

    public bool TryIncreaseRentLevel(int slotIndex, int delta)
    {
        var group = ringrollService.GetSlotIndexesByRentGroup(ringrollService.GetRentGroupBySlotIndex(slotIndex));
        Profile.ChangeRentValue(slotIndex, delta, group, MaxRentLevel, out _, out bool isChanged);
        return isChanged;
    }

    public bool IsRentReadyToTake(RentGroupEnum rentGroup) =>
        ringrollService.GetSlotIndexesByRentGroup(rentGroup).TrueForAll(index => GetRentValue(index) >= MaxRentLevel);

    public bool IsRentMaxedOut(int slotIndex) => GetRentValue(slotIndex) == MaxRentLevel;
    public int GetRentValue(int slotIndex) => Profile.GetRentValue(slotIndex);
    public int GetRentSlotsCount(RentGroupEnum rentGroup) => ringrollService.GetSlotIndexesByRentGroup(rentGroup).Count;
    public void ResetRent(RentGroupEnum rentGroup) => SetAllRentsByGroup(rentGroup, 0);

    public void SetAllRentsByGroup(RentGroupEnum rentGroup, int value) =>
        Profile.ResetRents(ringrollService.GetSlotIndexesByRentGroup(rentGroup), value);

    public void ResetRentBySlotIndex(int slotIndex) => Profile.ResetRent(slotIndex);
}

/// <summary>The colours of rent slots.</summary>
public enum RentGroupEnum
{
    blue = 1,
    yellow = 2,
    green = 3,
    orange = 4,
    sky = 6,
    brown = 7,
    red = 8,
    violet = 9,
}

public sealed record RentsConfig
{
    /// <summary>By rent level.</summary>
    public MultipliedRewardsConfig RentRewardsConfig { get; init; } = new();

    public int MaxRentLevel { get; init; }

    /// <summary>The colour of each group's ground as "#rrggbb", by the group's name.</summary>
    public Dictionary<string, string> Colors { get; init; } = [];

    public List<RewardEntity> GetRewards(int slotRentLevel, int gameLevel) => RentRewardsConfig.GetRewards(slotRentLevel, gameLevel);
}

public sealed class RentRewardsProvider(
    int slotIndex, RentGroupEnum group, IProfileService profileService, IRentService rentService, IConfigProxy<RentsConfig> config) : RewardsProvider
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        int level = rentService.GetRentValue(slotIndex), progress = profileService.GlobalProgressLevelInt;
        if (rentService.IsRentReadyToTake(group))
        {
            int slots = rentService.GetRentSlotsCount(group);
            value.AddRange(config.Config.GetRewards(level, progress).ConvertAll(reward => reward.GetMultiplied(slots)));
            value.AddRange(config.Config.GetRewards(0, progress));
        }
        else value.AddRange(config.Config.GetRewards(Math.Min(level, rentService.MaxRentLevel - 1), progress));
        return value;
    }
}

public interface IRentAreaColorProvider
{
    /// <summary>Clear when the group has none.</summary>
    Color GetAreaColor(RentGroupEnum rentGroup);
}

public sealed class RentAreaColorProvider(IConfigProxy<RentsConfig> config) : IRentAreaColorProvider
{
    public Color GetAreaColor(RentGroupEnum rentGroup) =>
        Color.TryParse(config.Config.Colors.GetValueOrDefault(rentGroup.ToString()), out var color) ? color : Color.Clear;
}

public sealed class RentInitializer(IRegs regs, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        var config = regs.Config<RentsConfig>(RingrollProjectConfigKeyEnum.Economy_RentsConfig);
        regs.Bind<IRentService>(new RentService(regs.Need<IProfileService>(), config, regs.Need<IRingrollService>()));
        regs.Bind<IRentAreaColorProvider>(new RentAreaColorProvider(config));
        Success(args);
    }
}
