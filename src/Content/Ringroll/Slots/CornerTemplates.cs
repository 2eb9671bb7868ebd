using Client.Gameplay.Ringroll.Field.Slots;
using Content.Models.Board;
using Content.Ui.Kit;
using Content.Wording;
using Core.UI.Localization;
using static Content.Ringroll.Slots.SlotFrame;
using static Content.Ringroll.Slots.SlotTemplates;

namespace Content.Ringroll.Slots;

/// <summary>The slots at the corners of the board.</summary>
static class CornerTemplates
{
    /// <summary>How deep the bars of the jail sink to let the token in.</summary>
    const float BarsDown = -0.78f;

    /// <summary>Degrees that the catapult's arm is drawn back.</summary>
    const float Drawn = 28;

    static readonly Lazy<Model> GoTile = Made(SlotTiles.Go), MarketTile = Made(SlotTiles.Market), JailTile = Made(SlotTiles.Jail),
        CatapultTile = Made(SlotTiles.Catapult), Arrow = Made(static () => Emblems.GoArrow().Scale(0.5f)), Stall = Made(CornerPieces.Stall),
        CageFloor = Made(CornerPieces.CageFloor), CageBars = Made(CornerPieces.CageBars), Frame = Made(CornerPieces.CatapultFrame),
        Arm = Made(CornerPieces.CatapultArm);

    static readonly Lazy<Model[]> Wares = new(static () =>
        [.. Enumerable.Range(0, CornerPieces.MostWares).Select(static place => CornerPieces.Ware(place).ToModel())]);

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("ringroll", "corner_go", Go, SlotTemplates.Label);
        catalogue.AddTemplate("ringroll", "corner_market", Market, SlotTemplates.Label);
        catalogue.AddTemplate("ringroll", "corner_jail", Jail, SlotTemplates.Label);
        catalogue.AddTemplate("ringroll", "corner_catapult", Catapult, SlotTemplates.Label);
    }

    static SceneObject Go()
    {
        // For a player who reads the slot, the next one lies to the left.
        var slot = new SlotFrame(GoTile.Value, yaw: 0).Rejoices();
        var arrow = Seen("arrow", Arrow.Value);
        arrow.Transform.LocalPosition = new(-0.3f, SlotTiles.Surface + 0.05f, 0.2f);
        SlotText word = SlotText.Lying(0.38f, front: -0.2f), pay = SlotText.Lying(0.44f, front: 0.2f, width: 0.84f);
        word.SceneObject.Transform.LocalPosition += 0.1f * System.Numerics.Vector3.UnitX;
        word.Outline = pay.Outline = 0xA8380E;
        word.Show(TextTables.Find(LocalizationConsts.RINGROLL_SLOT_GO_REWARD));
        slot.Writing.Holding(arrow, word.SceneObject, pay.SceneObject);
        var view = new GoSlotView { Parts = slot.Parts };
        view.InfoChanged.AddListener(pay.ShowGold);
        return slot.As(view);
    }

    static SceneObject Market()
    {
        var slot = new SlotFrame(MarketTile.Value).MakesRoom().Rejoices();
        var wares = Array.ConvertAll(Wares.Value, static ware => Seen("ware", ware));
        var stall = Seen("stall", Stall.Value).Holding(wares);
        stall.Transform.LocalPosition = new(0, 0, 0.12f);
        var times = SlotText.Lying(0.36f, front: 0.42f);
        times.Outline = Palette.Gold.Outline;
        slot.Emblem.Holding(stall, times.SceneObject);

        var view = new MarketSlotView { Parts = slot.Parts };
        view.CyclesCountChanged.AddListener(laps =>
        {
            for (int i = 0; i < wares.Length; i++) wares[i].SetActive(i < laps);
            times.Show(laps > 1 ? $"x{laps}" : "");
        });
        return slot.As(view);
    }

    static SceneObject Jail()
    {
        var slot = new SlotFrame(JailTile.Value);
        var bars = Seen("bars", CageBars.Value);
        var place = bars.Transform;
        var cage = new SceneObject("cage").Holding(Seen("floor", CageFloor.Value), bars);
        cage.Transform.LocalPosition = new(0, SlotTiles.Surface, 0);
        slot.Writing.Holding(cage);
        slot.Touched(cage).Answers(() => place.MoveLocalYTo(BarsDown, 0.1f), () => place.MoveLocalYTo(0, 0.3f).SetEase(Ease.OutBack))
            .Plays(new AnimationClip("enter").Do(0, Sound.Of("jail_bars")).Value(Stand, BarsDown, 0, Ease.OutBack))
            .Plays(new AnimationClip("exit").Do(0, Sound.Of("jail_bars")).Value(Stand, 0, BarsDown, Ease.InQuad));
        return slot.As(new JailSlotView { Parts = slot.Parts });

        void Stand(float height) => place.LocalPosition = new(0, height, 0);
    }

    static SceneObject Catapult()
    {
        const float aside = 0.45f;
        var slot = new SlotFrame(CatapultTile.Value).MakesRoom(aside);
        var arm = Seen("arm", Arm.Value);
        arm.Transform.LocalPosition = new(0, CornerPieces.AxleHeight, CornerPieces.AxleDepth);
        var machine = Seen("catapult", Frame.Value).Holding(arm);
        machine.Transform.LocalEuler = new(0, -90, 0);
        slot.Emblem.Holding(machine);
        // While the token flies, the catapult stands on its slot again: beside it, it would hang over the board's edge.
        var back = new System.Numerics.Vector3(aside, 0, -0.5f);
        // The arm is drawn back notch by notch, as a warning.
        slot.Plays(new AnimationClip("reward").Do(0.1f, Sound.Of("catapult_wind"))
                .Value(Swing, 0, 9, Ease.OutBack, 0.1f, 0.28f).Value(Swing, 9, 18, Ease.OutBack, 0.36f, 0.54f)
                .Value(Swing, 18, Drawn, Ease.OutBack, 0.62f, 0.8f))
            .Plays(new AnimationClip("catapult_start")
                .Value(Swing, Drawn, Drawn, end: 0.28f).Value(Swing, Drawn, -85, Ease.InQuad, 0.28f, 0.38f).Value(Swing, -85, 0, Ease.InOutQuad, 0.6f)
                .Move(machine.Transform, default, back, Ease.InOutQuad, 0.6f))
            .Plays(new AnimationClip("catapult_end").Move(machine.Transform, back, default, Ease.InOutQuad, end: 0.3f)
                .Values(Swing, Ease.InOutQuad, 0, 0, 0, -8, 5, 0));
        return slot.As(new CatapultSlotView { Parts = slot.Parts });

        void Swing(float angle) => arm.Transform.LocalEuler = new(angle, 0, 0);
    }
}
