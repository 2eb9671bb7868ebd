using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.RoomBuild.Room;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Field;

public sealed class RingrollFieldInfoInitializer(IRegs regs, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        regs.Bind<IRingrollFieldInfoProvider>(new RingrollFieldInfoProvider(
            new KeyedConfigProxy<RingrollFieldConfig>(nameof(RingrollProjectConfigKeyEnum.RingrollField), configs),
            new KeyedConfigProxy<M2FieldConfig>(nameof(M2ProjectConfigKeyEnum.M2FieldConfig), configs),
            regs.Resolve<IRoomService>()!));
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
