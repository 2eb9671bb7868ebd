using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Rent.Houses;
using Content.Cameras;
using Content.Models;
using Content.Models.Board;
using Content.Models.Icons;
using Content.Ui.Kit;
using static Content.Ringroll.Slots.SlotFrame;

namespace Content.Ringroll.Slots;

/// <summary>The slots along the sides of the board.</summary>
static class SlotTemplates
{
    public const string Label = "ringroll_slot_view";

    static readonly Lazy<Model> ChanceTile = Made(SlotTiles.Chance), ChallengeTile = Made(SlotTiles.Challenge), PercentTile = Made(SlotTiles.Percent),
        ChargerTile = Made(SlotTiles.Charger), Question = Made(static () => Emblems.Question().Scale(0.68f).Tip(-10)),
        Cup = Made(static () => Emblems.Cup().Scale(0.64f).Tip(-10)), PercentSign = Made(static () => Emblems.Percent().Scale(0.72f).Tip(-10)),
        FullColour = Made(static () => Riches.Experience().Scale(0.62f).Tip(-10));

    /// <summary>Just above the crown of the token.</summary>
    const float OverHead = 1.45f;

    /// <summary>Height of the big house's roof.</summary>
    const float OnRoof = 0.46f;

    /// <summary>By the colour of the group.</summary>
    static readonly Dictionary<Color, Model> RentTiles = [];

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("ringroll", "side_rent", Rent, Label);
        catalogue.AddTemplate("ringroll", "side_chance", Chance, Label);
        catalogue.AddTemplate("ringroll", "side_challenge", Challenge, Label);
        catalogue.AddTemplate("ringroll", "side_percent", Percent, Label);
        catalogue.AddTemplate("ringroll", "side_charger", Charger, Label);
    }

    public static Lazy<Model> Made(Func<Shape> make) => new(() => make().ToModel());

    static SceneObject Rent()
    {
        var slot = new SlotFrame(null).Rejoices();
        var houses = RentHouses.Row();
        var price = SlotText.Lying(0.4f, front: 0.2f);
        var star = Seen("star", FullColour.Value).With(new TurnedOnBoard(CameraRig.ToViewer));
        star.Transform.LocalPosition = houses.Transform.LocalPosition + OnRoof * System.Numerics.Vector3.UnitY;
        star.SetActive(false);
        slot.Writing.Holding(houses, price.SceneObject, star);

        var view = new RentSlotView { Parts = slot.Parts, RentHouses = houses.Get<RentHousesView>()! };
        view.ProfitInfoChanged.AddListener(price.ShowGold);
        // The star says that the next landing takes all houses of this colour and gives experience for them. Until then, the price shown is only
        // that of an empty slot.
        view.ReadyToTakeChanged.AddListener(isReady =>
        {
            if (isReady == star.ActiveSelf) return;
            star.SetActive(isReady);
            if (isReady) star.Hop(1.5f);
        });
        view.UpgradeAreaColorChanged.AddListener(color =>
        {
            uint group = Palette.Hex(color);
            if (!RentTiles.TryGetValue(color, out var tile)) RentTiles[color] = tile = SlotTiles.Rent(group).ToModel();
            slot.Tile.Model = tile;
            price.Outline = Palette.Mix(Palette.Vivid(group), 0x40103A, 0.6f);
        });
        return slot.As(view);
    }

    static SceneObject Chance()
    {
        var slot = new SlotFrame(ChanceTile.Value).TroddenOn().Rejoices();
        slot.Emblem.Holding(Seen("question", Question.Value));
        return slot.As(new ChanceSlotView { Parts = slot.Parts });
    }

    static SceneObject Challenge()
    {
        var slot = new SlotFrame(ChallengeTile.Value).TroddenOn().Rejoices();
        slot.Emblem.Holding(Seen("cup", Cup.Value));
        return slot.As(new ProfitSlotView { Parts = slot.Parts });
    }

    static SceneObject Percent()
    {
        var slot = new SlotFrame(PercentTile.Value).TroddenOn();
        slot.Emblem.Holding(Seen("percent", PercentSign.Value));
        var price = SlotText.Lying(0.4f, front: 0.2f, width: 0.78f);
        price.Outline = 0x2A1436;
        Particles loss = Stars(0xFF3B3B, 0xFF8A6A, 0xFFC53A), shield = Stars(0x9FE8FF, 0xFFFFFF, 0x5FD0F5);
        // Behind the price.
        slot.Emblem.Transform.LocalPosition += 0.24f * System.Numerics.Vector3.UnitZ;
        slot.Writing.Holding(slot.Emblem, price.SceneObject, new SceneObject("loss").With(loss), new SceneObject("shield").With(shield));

        slot.Plays(new AnimationClip("reward").Do(0.25f, loss.Play).Do(0.5f, loss.Play));

        var view = new PercentSlotView { Parts = slot.Parts };
        view.ProfitInfoChanged.AddListener(price.ShowGold);
        view.Damaged.AddListener(loss.Play);
        view.Damaged.AddListener(Sound.Of("slot_loss"));
        view.Protected.AddListener(shield.Play);
        return slot.As(view);
    }

    static SceneObject Charger()
    {
        var slot = new SlotFrame(ChargerTile.Value).TroddenOn().Rejoices();
        var battery = ChargerMeter.Build();
        var meter = battery.Get<ChargerProgressView>()!;
        slot.Emblem.Holding(battery);

        var view = new ChargerSlotView { Parts = slot.Parts };
        view.MaxCountChanged.AddListener(meter.SetMaxCount);
        view.NormalizedProgressChanged.AddListener(meter.SetProgress);
        // The battery rises over the head of the token, so that the player sees it fill.
        view.OccupyByActorStarted.AddListener(() =>
        {
            slot.Emblem.Transform.ScaleTo(1, 0.3f).SetEase(Ease.OutBack).SetDelay(0.1f);
            battery.Transform.MoveLocalYTo(OverHead, 0.35f).SetEase(Ease.OutBack).SetDelay(0.1f);
        });
        view.OccupyByActorEnded.AddListener(() => battery.Transform.MoveLocalYTo(0, 0.3f));
        return slot.As(view);
    }
}
