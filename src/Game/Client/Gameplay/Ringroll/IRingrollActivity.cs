using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.DiceRolling;
using Client.Gameplay.Ringroll.Dices;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Items;
using Client.Gameplay.Ringroll.FieldCover;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Multipliers;
using Client.Gameplay.Ringroll.Screens;
using Client.Gameplay.Ringroll.Table;
using Core.UI.Screens;
using Services.Commands;

namespace Client.Gameplay.Ringroll;

/// <summary>The dice board as other modes see it. Its controllers are set while the board starts up, in the order of its start-up chain.</summary>
public interface IRingrollActivity : IInteractableSetter, IActivity, IActivityRoot
{
    /// <summary>The board stands, whether or not the player is on it.</summary>
    bool IsInitCompleted { get; }

    IFieldCoverController? FieldCoverController { get; set; }
    IDiceRollService DiceRollService { get; }
    IRingrollActorController ActorViewController { get; set; }
    RingrollActivityScreenController ActivityScreenController { get; set; }
    IRingrollFieldController FieldController { get; set; }
    IRingrollTableController TableController { get; set; }
    RingrollDicesController DicesController { get; set; }

    /// <summary>Every slot in ring order, whether or not an item lies on it.</summary>
    List<BaseSlotViewModel> AllSlotsWithInslot { get; }

    IRollMultiplierService MultiplierService { get; }

    /// <summary>Buys one roll and carries it out; refused while the board is not idle. The game takes no input until the callback.</summary>
    void PurchaseRollDice(string point, Callback callback);

    BaseSlotViewModel GetCurrentSlotViewModel();
    void TryAutoroll(Callback callback);
    void RequestRollDice(string requestPoint, SingleCallback<CommandResult> callback);

    /// <summary>Walks the token from slot to slot; a walk under way is stopped and never reports its end.</summary>
    void ChangeActorPosition(ActorSlotsChangeParams args);

    /// <summary>At most <paramref name="count"/> slots, in random order.</summary>
    List<BaseSlotViewModel> GetSlotsAvailableForItems(InSlotItemTypeEnum itemType, int count);

    void SetVisible(bool isVisible);
}
