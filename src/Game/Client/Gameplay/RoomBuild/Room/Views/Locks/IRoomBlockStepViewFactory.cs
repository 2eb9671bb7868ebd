using Client.Gameplay.RoomBuild.Room.Data;
using Core.Coroutines;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.Room.Views.Locks;

public interface IRoomBlockStepViewFactory
{
    BlockerRoomStepViewModel GetNewBlockView(RoomViewModel roomViewModel, UnblockRoomStepConfig config, RoomItemContainer? container);
}

public sealed class RoomBlockStepViewFactory(ITemplatesPool lockViewPool, ILogsService logsService, IRegs regs) : IRoomBlockStepViewFactory
{
    public BlockerRoomStepViewModel GetNewBlockView(RoomViewModel roomViewModel, UnblockRoomStepConfig config, RoomItemContainer? container) => new(
        config, roomViewModel, container, lockViewPool, regs.Resolve<ITooltipsService>()!, regs.Resolve<ILocalizationService>()!,
        regs.Resolve<ICoroutineService>()!, logsService);
}
