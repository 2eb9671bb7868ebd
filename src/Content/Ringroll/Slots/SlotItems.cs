using Client.Gameplay.Merge2.Merge2Field.Views;
using Client.Gameplay.Ringroll.InSlotItems;
using Content.Merge2;
using Content.Models.Board;
using Content.Ui.Kit;
using Core.Audio;

namespace Content.Ringroll.Slots;

/// <summary>What lies on slots, and where. The food comes from the merge board.</summary>
public static class SlotItems
{
    /// <summary>The game shows items at half their size here; they have room for a little more.</summary>
    const float Size = 1.3f;

    /// <summary>From the slot's middle to the rim of the board: there an item covers neither a price nor a sign.</summary>
    const float Outwards = 0.66f;

    /// <summary>From the slot's upper side to the middle of an item, so that the item seems to stand there when it is seen from above.</summary>
    const float Height = 0.3f;

    public static void Register(Catalogue catalogue) => catalogue.AddTemplate("ringroll", "key", Key, "inslot_views");

    /// <summary>The part of a slot that holds its item.</summary>
    public static SceneObject Place()
    {
        var held = new SceneObject("held");
        var place = new InSlotItemContainerView { Container = held.Transform, AppearDuration = 0.6f, HideDuration = 0.3f };
        place.BeforeShow.AddListener(Sound.Of(AudioConstsClient.Merge2_MoveContent));
        var root = new SceneObject("item").With(place).Holding(held);
        root.Transform.LocalPosition = new(0, SlotTiles.Surface + Height, -Outwards);
        root.Transform.LocalScale = new(Size);
        return root;
    }

    static SceneObject Key() => new SceneObject("key").With(new InSlotItemView(), new LookAtCameraComponent { LookAtZ = true })
        .Holding(ItemTemplates.Picture("key"));
}
