using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.RoomBuild.Room;
using Core.Probabilities;
using Core.RandomValues;
using Gameplay.Rewards;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.InSlotItems;

public sealed class RingrollInSlotItemsIniter(IRegs regs, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        var converter = new RewardConverter(
            new KeyedConfigProxy<RewardConvertConfig>(nameof(RingrollProjectConfigKeyEnum.Economy_InSlotRewardConvertConfig), configs),
            regs.Resolve<IRandomService>()!);
        var service = new InSlotItemsService(
            regs.Resolve<IProfileService>()!, regs.Resolve<IProbabilityService>()!, converter,
            () => regs.Resolve<IRoomService>()?.IsEnoughToUnblockNextRoomBlock() == true,
            new KeyedConfigProxy<InSlotItemsConfig>(nameof(RingrollProjectConfigKeyEnum.Economy_InslotConfig), configs));
        regs.Bind<IInSlotItemsService>(service);
        regs.Resolve<IRewardsService>()!.RegisterApplier(service);
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
