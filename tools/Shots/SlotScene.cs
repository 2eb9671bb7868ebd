using System.Numerics;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.FieldCover;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Rent.Houses;
using Content;
using Content.Models.Board;
using Content.Models.Rooms;
using Content.Ringroll.Slots;
using Engine;

namespace Shots;

/// <summary>What lies and stands on slots, at its real size: houses of every level, items, chargers; and the cover, half open.</summary>
static class SlotScene
{
    const float Ground = -0.29f;

    static readonly uint[] Groups = [0xF35C5C, 0xDFDB79, 0x69A4CD, 0x52BB70, 0xA769B2];

    public static void Build()
    {
        GameContent.Register();
        World.Camera(new(0, 0, -1.6f), 22);
        World.Room(JapanRoom.Design, _ => true);
        World.Show(Table.Tray());
        for (int i = 0; i < 9; i++)
        {
            var slot = new SceneObject("slot");
            slot.Transform.LocalPosition = new(3.2f - i * 0.8f, Ground, -4.1f);
            World.Show((i < 5 ? SlotTiles.Rent(Groups[i]) : SlotTiles.Charger()).Scale(0.8f, 1, 1), slot.Transform.LocalPosition);
            if (i < 5) Houses(slot, level: i);
            else Charger(slot, charges: i - 5);
        }
        string[] items = ["cherry1", "candy1", "cookie1", "key"];
        for (int i = 0; i < items.Length; i++)
        {
            var slot = new SceneObject("slot");
            slot.Transform.LocalPosition = new(4.1f, Ground, -3.2f + i * 0.8f);
            World.Show(SlotTiles.Chance().Scale(0.8f, 1, 1), slot.Transform.LocalPosition, -90);
            var place = SlotItems.Place();
            slot.Holding(place);
            Make(i < 3 ? "merge2" : "ringroll", items[i]).Transform.SetParent(place.Get<InSlotItemContainerView>()!.Container);
            place.Get<InSlotItemContainerView>()!.Container.Children[0].LocalPosition = default;
            place.Get<InSlotItemContainerView>()!.Container.Children[0].LocalScale = new(0.5f);
        }
        Cover();
    }

    static void Houses(SceneObject slot, int level)
    {
        var row = RentHouses.Row();
        slot.Holding(row);
        for (int i = 0; i < level && level < 4; i++) House("house_green", new((i - 1) * 0.25f, 0, 0));
        if (level == 4) House("house_red", default);

        void House(string template, Vector3 place)
        {
            var house = Make("ringroll", template).Get<RentHouseView>()!;
            house.SetParent(row.Transform);
            house.SetCoords(place);
            house.SetVisible(new(true));
        }
    }

    static void Charger(SceneObject slot, int charges)
    {
        var battery = ChargerMeter.Build();
        slot.Holding(battery);
        battery.Transform.LocalPosition = new(0, SlotTiles.Surface, 0);
        battery.Transform.LocalEuler = new(10, -45, 0);
        var meter = battery.Get<ChargerProgressView>()!;
        meter.SetMaxCount(3);
        meter.SetProgress(charges / 3f);
    }

    static void Cover()
    {
        for (int x = -3; x <= 3; x++)
            for (int z = -3; z <= 3; z++)
            {
                var tile = Make("ringroll", "ringroll_cell_cover");
                tile.Transform.LocalPosition = new(x * Table.CoverPitch, -0.44f, z * Table.CoverPitch);
                var view = tile.Get<RingrollCellCoverView>()!;
                view.ShowSwitchAnimation(isClosed: true, isInstant: true);
                // Caught while the rings open one after the other.
                int ring = Math.Max(Math.Abs(x), Math.Abs(z));
                Tweens.After(2.1f + ring * 0.12f, () => view.ShowSwitchAnimation(isClosed: false, isInstant: false));
            }
    }

    static SceneObject Make(string folder, string name) =>
        ((Template)EngineHost.Current.Catalogue.Load(EngineHost.Current.Catalogue.Find($"{folder}/{name}.object")!)).Make();
}
