using Client.Gameplay.RoomBuild.Room.Views.Items;
using Content.Models.Rooms;
using Core.UI.Motion;

namespace Content.RoomBuild;

/// <summary>A template for each look of each piece.</summary>
static class RoomItems
{
    static readonly RoomItemStateChangeDescription
        Vanishes = new(RoomItemChangeEnum.Hide)
        {
            AnimationType = TweenLibAnimationTypeEnum.LocalScale_OneToZero, Duration = 0.25f, Ease = Ease.InBack, FxId = RoomEffects.Dust, FxSize = 1,
            SfxId = "room_item_hide",
        },
        AppearsBroken = new(RoomItemChangeEnum.Appear) { AnimationType = TweenLibAnimationTypeEnum.LocalScale_ZeroToOne, Duration = 0.3f, Ease = Ease.OutQuad };

    public static string ReadyName(RoomDesign design, RoomPiece piece) => $"{design.Name}_{piece.Name}_ready";
    public static string BrokenName(RoomDesign design, RoomPiece piece) => $"{design.Name}_{piece.Name}_broken";

    public static void Register(Catalogue catalogue, RoomDesign design, RoomPiece piece)
    {
        var ready = new Lazy<Model>(() => piece.Finished().ToModel());
        var broken = new Lazy<Model>(() => piece.Broken().ToModel());
        catalogue.AddTemplate($"rooms/{design.Name}", ReadyName(design, piece), () => Build(ready.Value, Arrives(piece.Arrival)), "room_item", design.Name);
        catalogue.AddTemplate($"rooms/{design.Name}", BrokenName(design, piece), () => Build(broken.Value, AppearsBroken), "room_item", design.Name);
    }

    static SceneObject Build(Model model, RoomItemStateChangeDescription appears)
    {
        var view = new ModelView { Model = model, ShadowRadius = 0 };
        SceneObject body = new SceneObject("body").With(view, new Resting(view)), sparks = new("sparks");
        // Before the piece, or the wall behind it would swallow them.
        sparks.Transform.LocalPosition = ((model.Bounds.Min + model.Bounds.Max) / 2) with { Z = model.Bounds.Min.Z - 0.8f };
        return new SceneObject("item").With(new BuildRoomItemView
        {
            Point = body.Transform, FxPoint = sparks.Transform, AppearInfo = appears, HideInfo = Vanishes,
        }).Holding(body, sparks);
    }

    static RoomItemStateChangeDescription Arrives(Arrival arrival)
    {
        var change = new RoomItemStateChangeDescription(RoomItemChangeEnum.Appear) { FxId = RoomEffects.Confetti, FxSize = 1, SfxId = "room_item_show" };
        return arrival switch
        {
            Arrival.Falls => change with
            {
                AnimationType = TweenLibAnimationTypeEnum.MoveLocalY_ToZero, Amplitude = 3, Duration = 0.7f, Ease = Ease.OutBounce, FxDelay = 0.25f,
            },
            Arrival.Slides => change with
            {
                AnimationType = TweenLibAnimationTypeEnum.MoveLocalX_ToZero, Amplitude = 3, Duration = 0.6f, Ease = Ease.OutBack, FxDelay = 0.3f,
            },
            _ => change with { AnimationType = TweenLibAnimationTypeEnum.LocalScale_ZeroToOne, Duration = 0.5f, Ease = Ease.OutBack, FxDelay = 0.15f },
        };
    }
}
