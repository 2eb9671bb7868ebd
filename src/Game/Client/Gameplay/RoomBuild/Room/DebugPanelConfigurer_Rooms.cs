using Services.Debugging.RuntimeDebugs;

namespace Client.Gameplay.RoomBuild.Room;

public sealed class DebugPanelConfigurer_Rooms(IRoomService roomService) : DebugPanelConfigurer
{
    protected override string ROOT => "Rooms/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        Add("Room STEP +1", () => roomService.TryChangeRoomStep(1));
        Add("Room STEP -1", () => roomService.TryChangeRoomStep(-1));
        Add("Room INDEX +1", () => roomService.TryChangeRoomIndex(1, null));
        Add("Room INDEX -1", () => roomService.TryChangeRoomIndex(-1, null));

        void Add(string name, Action action) => console.AddAction(ROOT, name, () => name, action);
    }
}
