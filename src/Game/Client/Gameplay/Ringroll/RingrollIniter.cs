using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Dices;
using Client.Gameplay.Ringroll.Field.Items;
using Client.Gameplay.Ringroll.Profile;
using Services.JsonSerialization;
using Services.Profile;

namespace Client.Gameplay.Ringroll;

/// <summary>Makes the board's records known before any profile or configuration is read.</summary>
public sealed class RingrollIniter(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        regs.Resolve<IJsonParserService>()!.RegisterConverter<RingrollSlotConfig>(new SlotTypeConverter());
        ProfileComponentRegistry.Register<RingrollProfileComponent>();
        ProfileComponentRegistry.Register<RingrollActorProfileComponent>();
        ProfileComponentRegistry.Register<DiceProfileComponent>();
    }

    protected override void DoInstallStep0() { }
}
