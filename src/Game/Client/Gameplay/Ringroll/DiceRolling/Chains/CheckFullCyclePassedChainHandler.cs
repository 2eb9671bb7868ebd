using Client.Gameplay.Ringroll.Configuration;
using Services.Profile;
using Services.Storage.Session;

namespace Client.Gameplay.Ringroll.DiceRolling.Chains;

/// <summary>Counts a lap when the token comes to or past the slot where laps begin.</summary>
/// <param name="stepIndexes">The start slot, then every slot stepped on.</param>
public sealed class CheckFullCyclePassedChainHandler(
    int[] stepIndexes, ISessionDataStorage session, IProfileService profileService, int cycleStartSlotIndex, ILogsService logsService)
    : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        int cyclesCount = stepIndexes.Count(index => index == cycleStartSlotIndex);
        LogsService.Verbose($"[parameters = {args}][cyclesCount = {cyclesCount}]");
        if (stepIndexes[0] != cycleStartSlotIndex && cyclesCount > 0)
        {
            session.IncrementValue(RingrollConsts.RingrollFullCyclesPassedCount, cyclesCount, out _);
            profileService.GetProfileComponent<RegistryProfileComponent>().ChangeInt(nameof(RegistryKeyEnum.BoardFullCyclesDoneInt), 1);
        }
        TryRunNext(args);
    }
}
