using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room.Profile;
using Client.Startup;
using Content;
using Core.Registry;
using Core.UI.Buttons;
using Engine;
using Services.Profile;

namespace Shots;

/// <summary>Room building in the running game.</summary>
static class RoomScene
{
    /// <param name="step">How far the room is: at 1 nothing is built.</param>
    public static void Build(int step, RoomStateEnum state = RoomStateEnum.InProgress)
    {
        GameContent.Register();
        new SceneObject("bootstrap").Add<Bootstrapper>();
        // The services are there then, the room is not shown yet.
        Tweens.After(0.1f, () => GlobalRegs.Regs.Resolve<IProfileService>()!.GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.japan] =
            new(RoomIdEnum.japan, 1) { BuildStep = step, RoomState = state });
        Tweens.After(1, () => EngineHost.Current.Scene.Objects.First(thing => thing.Name == "go_build").Get<ButtonEx>()!.ExternalClick());
    }
}
