using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Dices;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.RoomBuild.Room;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Debugs;

/// <summary>The board's page of the debug console.</summary>
public sealed class DebugPanelConfigurer_Ringroll(IRingrollActivity activity, IProfileService profileService, IRoomService? roomService) : DebugPanelConfigurer
{
    const string RequestPoint = "debug";
    const int RentLevel = 3;

    /// <summary>How many slots one press changes.</summary>
    const int ItemsCount = 3;

    protected override string ROOT => "Ringroll/";

    RingrollActorProfileComponent Actor => profileService.GetProfileComponent<RingrollActorProfileComponent>();
    DiceProfileComponent Dice => profileService.GetProfileComponent<DiceProfileComponent>();
    RingrollProfileComponent Board => profileService.GetProfileComponent<RingrollProfileComponent>();

    // This page is made before the rents.
    static IRentService? Rents => GlobalRegs.Regs.Resolve<IRentService>();

    string RoomStep => roomService?.CurrentRoomData.BuildStep.ToString() ?? "";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        Add("ACTOR_VIEW_TYPE", () => $"ACTOR_VIEW_TYPE_{Actor.Variant}", () => Actor.SetViewType(Next(Actor.Variant)));
        Add("DICE_VIEW_TYPE", () => $"DICE_VIEW_TYPE_{Dice.ViewType}", () => Dice.ViewType = Next(Dice.ViewType));
        Add("ROLL_DICE", static () => "ROLL_DICE", () => activity.DiceRollService.RequestRollDice(RequestPoint, new()));
        Add("INCR_STEP", () => $"Change step {RoomStep}", () => roomService?.TryChangeRoomStep(1));
        Add("DECR_STEP", () => $"Step back {RoomStep}", () => roomService?.TryChangeRoomStep(-1));
        Add("DECR_RENT_RANDOM", static () => "Change rent ADD ALL", RaiseAllRents);
        Add("DECR_RENT_RANDOM", static () => "Change rent RED +1", () => ChangeFirstRent(1));
        Add("DECR_RENT_RANDOM", static () => "Change rent RED -1", () => ChangeFirstRent(-1));
        foreach (var type in Enum.GetValues<InSlotItemTypeEnum>())
        {
            if (type == InSlotItemTypeEnum.None) continue;
            Add($"Add inslot {type}", () => $"Add inslot {type}", () => PutItems(type, 1));
            Add($"Remove inslot {type}", () => $"Remove inslot {type}", () => PutItems(type, 0));
        }
        Add("REMOVE All INSLOTS", static () => "REMOVE All INSLOTS", RemoveAllItems);

        void Add(string name, Func<string> label, Action action) => console.AddAction(ROOT, name, label, action);
    }

    /// <summary>In the order of the values; the first one follows the last.</summary>
    static T Next<T>(T value) where T : struct, Enum
    {
        var values = Enum.GetValues<T>();
        return values[(Array.IndexOf(values, value) + 1) % values.Length];
    }

    void RaiseAllRents()
    {
        foreach (var group in Enum.GetValues<RentGroupEnum>()) Rents?.SetAllRentsByGroup(group, RentLevel);
    }

    void ChangeFirstRent(int delta)
    {
        if (activity.FieldController.GetSlotViewModel<BaseSlotViewModel>(SlotTypeEnum.Rent) is { } slot)
            Rents?.TryIncreaseRentLevel(slot.SlotIndex, delta);
    }

    void PutItems(InSlotItemTypeEnum type, int count)
    {
        foreach (var slot in activity.GetSlotsAvailableForItems(type, ItemsCount))
        {
            Board.ReplaceInSlotItem(slot.SlotIndex, type.ToString(), count);
            slot.ActualizeInnerSlotItem(true);
        }
    }

    void RemoveAllItems()
    {
        foreach (var slot in activity.AllSlotsWithInslot)
        {
            Board.ClearInnerItem(slot.SlotIndex);
            slot.ActualizeInnerSlotItem(true);
        }
    }
}
