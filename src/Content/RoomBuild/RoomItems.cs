using System.Numerics;
using Client.Gameplay.RoomBuild.Room.Views.Items;
using Content.Models.Rooms;
using Content.Ui.Kit;
using Core.Audio;
using Core.UI.Motion;
using Services.WorldInteractions;

namespace Content.RoomBuild;

/// <summary>A template for each look of each piece.</summary>
static class RoomItems
{
    static readonly RoomItemStateChangeDescription
        // Without a sound of its own: the sound of building, played at the same moment, begins with a crunch.
        Vanishes = new(RoomItemChangeEnum.Hide)
        {
            AnimationType = TweenLibAnimationTypeEnum.LocalScale_OneToZero, Duration = 0.25f, Ease = Ease.InBack, FxId = RoomEffects.Dust, FxSize = 1,
        },
        AppearsBroken = new(RoomItemChangeEnum.Appear) { AnimationType = TweenLibAnimationTypeEnum.LocalScale_ZeroToOne, Duration = 0.3f, Ease = Ease.OutQuad };

    static readonly RoomItemStateChangeDescription Follows = new(RoomItemChangeEnum.Appear)
    {
        AnimationType = TweenLibAnimationTypeEnum.LocalScale_ZeroToOne, Duration = 0.35f, Ease = Ease.OutBack, SfxId = "room_item_show",
    };

    /// <summary>What falls or slides into its place also grows on its way: nothing should appear suddenly.</summary>
    static readonly RoomItemStateChangeDescription Swells = new(RoomItemChangeEnum.Appear)
    {
        AnimationType = TweenLibAnimationTypeEnum.LocalScale_ZeroToOne, Duration = 0.2f, Ease = Ease.OutQuad,
    };

    const float AnswerDelay = 0.08f;

    static readonly TweenAnimationDescriptionVector3
        Hop = new(TweenAnimationTypeEnum.ScaleLocal, Vector3.One, new(1.07f, 0.88f, 1.07f), AnswerDelay,
            [new(TweenActionEnum.In, 0.08f, Ease.OutQuad), new(TweenActionEnum.BackToOrigin, 0.4f, Ease.OutElastic)]),
        Wobble = new(TweenAnimationTypeEnum.RotateLocal, Vector3.Zero, new(0, 0, 4), AnswerDelay,
            [new(TweenActionEnum.In, 0.06f, Ease.OutQuad), new(TweenActionEnum.BackToOrigin, 0.4f, Ease.OutElastic)]);

    public static string ReadyName(RoomDesign design, RoomPiece piece) => $"{design.Name}_{piece.Name}_ready";
    public static string BrokenName(RoomDesign design, RoomPiece piece) => $"{design.Name}_{piece.Name}_broken";

    public static void Register(Catalogue catalogue, RoomDesign design, RoomPiece piece)
    {
        var ready = new Lazy<Model>(() => piece.Finished().ToModel());
        var followers = new Lazy<Model[]>(() => [.. piece.Followers.Select(part => part().ToModel())]);
        var broken = new Lazy<Model>(() => piece.Broken().ToModel());
        Add(ReadyName(design, piece), () => Build(piece.Turn, ready.Value, Arrives(piece.Arrival), Hop, "room_item_show", piece.Flickers, followers.Value));
        Add(BrokenName(design, piece), () => Build(piece.Turn, broken.Value, AppearsBroken, Wobble, AudioConstsClient.Merge2_block_clicked, flickers: false));

        void Add(string name, Func<SceneObject> build) => catalogue.AddTemplate($"rooms/{design.Name}", name, build, "room_item", design.Name);
    }

    /// <param name="turn">Degrees by which it is turned in its room.</param>
    /// <param name="answer">What it does when the player taps it.</param>
    static SceneObject Build(
        float turn, Model model, RoomItemStateChangeDescription appears, TweenAnimationDescriptionVector3 answer, string answerSound, bool flickers,
        params Model[] followers)
    {
        var (min, max) = model.Bounds;
        var middle = (min + max) / 2;
        CustomTweenAnimator animator = new();
        RoomItemMovingPartView toy = new() { TweenAnimator = animator, MovingType = RoomItemMovingTypeEnum.CycleByOneClick };
        SceneObject whole = Resting.Make("whole", model, flickers), shown = new SceneObject("shown").With(animator, toy).Holding(whole),
            size = new SceneObject("size").Holding(shown), body = new SceneObject("body").Holding(size), foot = new SceneObject("foot").Holding(body),
            sparks = new("sparks");
        animator.Setup(shown.Transform, [answer]);
        var parts = Array.ConvertAll(followers, follower => Follower(follower, flickers));
        whole.Holding(parts);
        if (appears.AnimationType != Swells.AnimationType) parts = [size.With(new RoomItemSubView { AppearInfo = Swells }), .. parts];

        // It grows out of its own foot, which for a picture is high on the wall.
        foot.Transform.LocalPosition = middle with { Y = min.Y };
        whole.Transform.LocalPosition = -foot.Transform.LocalPosition;
        // Moved towards the camera, or the piece itself would hide the sparks.
        sparks.Transform.LocalPosition = middle + Vector3.Transform(4 * new Vector3(0.5f, 0.7f, -0.5f), Angles.FromEuler(0, -turn, 0));
        var touch = new InteractiveCollider();
        // It pauses in the middle of its answer. Taken for resting then, it would go on without its shadow.
        touch.Clicked.AddListener(() => Resting.WakeAll(shown, 0.35f));
        touch.Clicked.AddListener(toy.Play);
        touch.Clicked.AddListener(Sound.Of(answerSound));
        return new SceneObject("item").With(touch, new BoxCollider { Center = middle, Size = max - min }, new BuildRoomItemView
        {
            Point = body.Transform, FxPoint = sparks.Transform, AppearInfo = appears, HideInfo = Vanishes,
            SubItemViews = [.. parts.Select(part => part.Get<RoomItemSubView>()!)],
        }).Holding(foot, sparks);
    }

    static SceneObject Follower(Model model, bool flickers)
    {
        // The part grows out of its own foot, wherever that is on the piece.
        var foot = ((model.Bounds.Min + model.Bounds.Max) / 2) with { Y = model.Bounds.Min.Y };
        SceneObject part = new("part"), shown = Resting.Make("shown part", model, flickers);
        part.Transform.LocalPosition = foot;
        shown.Transform.LocalPosition = -foot;
        return part.With(new RoomItemSubView { AppearInfo = Follows }).Holding(shown);
    }

    static RoomItemStateChangeDescription Arrives(Arrival arrival)
    {
        var change = new RoomItemStateChangeDescription(RoomItemChangeEnum.Appear) { FxId = RoomEffects.Confetti, FxSize = 1, SfxId = "room_item_show" };
        return arrival switch
        {
            Arrival.Falls => change with
            {
                AnimationType = TweenLibAnimationTypeEnum.MoveLocalY_ToZero,
                Amplitude = 3,
                Duration = 0.7f,
                Ease = Ease.OutBounce,
                FxDelay = 0.25f,
            },
            Arrival.Slides => change with
            {
                AnimationType = TweenLibAnimationTypeEnum.MoveLocalX_ToZero,
                Amplitude = 3,
                Duration = 0.6f,
                Ease = Ease.OutBack,
                FxDelay = 0.3f,
            },
            _ => change with { AnimationType = TweenLibAnimationTypeEnum.LocalScale_ZeroToOne, Duration = 0.5f, Ease = Ease.OutBack, FxDelay = 0.15f },
        };
    }
}
