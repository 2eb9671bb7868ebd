using Client.Gameplay.Merge2;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.RoomBuild.Room;
using Core.Cameras;
using Core.Coroutines;
using Core.UI.Tooltips;
using Gameplay.Rewards;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Chargers;

public sealed class RingrollChargerInitializer(IRegs regs, IRingrollActivity board, ILogsService logsService) : InitChainHandler(logsService)
{
    ChargerService? _service;

    protected override void OnBind()
    {
        _service = new(
            regs.Resolve<IProfileService>()!, regs.Resolve<IServerService>(), regs.Resolve<IRewardsService>()!,
            new KeyedConfigProxy<ChargerConfig>(nameof(RingrollProjectConfigKeyEnum.Economy_ChargerConfig), regs.Resolve<IProjectConfigService>()!),
            regs.Resolve<ITooltipsService>()!, regs.Resolve<ICoroutineService>()!, board, regs.Resolve<ICameraService>()!,
            () => regs.Resolve<IRoomService>()?.IsEnoughToUnblockNextRoomBlock() == true,
            () => regs.Resolve<IM2Activity>()?.FieldController?.AllBlockedContentCounts, LogsService);
        regs.Bind(_service);
        regs.Resolve<IGameCommandsService>()!.RegisterExecutor(nameof(GameCommandEnum.CompleteChargerSlot), _service);
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        // The game may have been closed between the last charge and its payout.
        _service!.CheckChargerCompleted();
        Success(args);
    }
}
