using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.InSlotItems;
using Content.Models;
using Content.Models.Board;
using Content.Ringroll.Slots;
using Content.RoomBuild;
using Core.UI.Fly;

namespace Content.Ringroll;

/// <summary>The frame of the board: its field, the places of the slots, and the table.</summary>
static class BoardTemplates
{
    const uint Floor = 0x6A3A34;

    public static void Register(Catalogue catalogue)
    {
        Resources.Register("RingrollFieldView", static () => new Template("RingrollFieldView", Field));
        Resources.Register("Ringroll/slot", static () => new Template("slot", Place));
        catalogue.AddTemplate("ringroll", "RingrollTableDefault", TableTop, "ringroll_table");
    }

    static SceneObject Field()
    {
        SceneObject ring = new("ring"), places = new("places"), table = new("table");
        // The table is away while the merge board opens, but the tiles still have gaps.
        var floor = Resting.Make("floor", Forms.Box(7.6f, 0.1f, 7.6f, 0).At(0, -0.47f, 0).Paint(Floor).ToModel());
        return new SceneObject("field").With(new RingrollFieldView
        {
            Container = ring.Transform, ItemsContainer = places.Transform, TableContainer = table.Transform,
        }).Holding(ring.Holding(places), table, floor);
    }

    static SceneObject Place()
    {
        SceneObject slot = new("slot"), item = SlotItems.Place();
        var collider = new BoxCollider();
        var view = new SlotContainerView { ContainerRoot = slot.Transform, InnerItemContainer = item.Get<IInSlotItemContainerView>()!, Collider = collider };
        var target = new FlyAttractorComponent { Type = FlyAttractorTypeEnum.inslotitem, Target = item.Transform };
        view.IndexChanged.AddListener(index => target.Id = index);
        target.FirstFlyObjectArrived.AddListener(() => view.ActualizeInnerItem(withAnimation: true));
        var place = new SceneObject("place") { Layer = Layers.Of(SlotTooltips.Layer) };
        return place.With(collider, view, target).Holding(slot, item);
    }

    /// <summary>The box is the floor on which the tiles in the middle lie.</summary>
    static SceneObject TableTop() => Resting.Make(
        "table", Table.Tray().Add(Forms.Box(7.3f, 0.32f, 7.3f, 0).At(0, -0.47f, 0).Paint(Floor)).ToModel());
}
