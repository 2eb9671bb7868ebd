using Client.Gameplay.Ringroll.Configuration;
using Services.Configuration;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Speedups;

public interface ISpeedupService
{
    /// <summary>Durations are multiplied by this: 1 is normal, less is faster.</summary>
    float DurationMultiplier { get; }

    bool HasSpeedups { get; }
    void ConsumeSpeedups(int delta);
}

public sealed class SpeedupService(IInventoryService inventoryService, IConfigProxy<SpeedupsConfig> config) : ISpeedupService
{
    const string RequestPoint = "SpeedupItemUsed";

    public bool HasSpeedups => inventoryService.HasStatusItemOfGroup(StatusItemGroupEnum.Speedups);

    public float DurationMultiplier
    {
        get
        {
            if (!HasSpeedups) return 1;
            float speed = 1;
            foreach (var (id, _) in inventoryService.AllItems)
                if (InventoryUtils.IsSpeedup(id)) speed *= config.Config.GetSpeedupMultiplier(id);
            return speed > 0 ? 1 / speed : 1;
        }
    }

    public void ConsumeSpeedups(int delta) => inventoryService.ChangeByStatusGroup(StatusItemGroupEnum.Speedups, delta, RequestPoint);
}

public sealed record SpeedupsConfig
{
    /// <summary>How much faster, by the id of the item.</summary>
    public Dictionary<string, float> Multipliers { get; init; } = [];

    public float GetSpeedupMultiplier(string itemId) => Multipliers.GetValueOrDefault(itemId, 1);
}

public sealed class SpeedupInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<ISpeedupService>(new SpeedupService(
        regs.Need<IInventoryService>(),
        regs.Config<SpeedupsConfig>(RingrollProjectConfigKeyEnum.SpeedupsConfig)));
}
