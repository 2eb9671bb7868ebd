using System.Numerics;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Field;
using Content.Models;
using Content.Models.Board;
using Content.Ui.Kit;
using Core.Animations.State;

namespace Content.Ringroll;

/// <summary>The player's figures, what they stand on, and how they hop over the board.</summary>
static class TokenLooks
{
    const float Height = 1.2f;

    /// <summary>Height of the slots on which the figures stand, in the world.</summary>
    public const float SlotHeight = -0.19f;

    /// <summary>High enough to be out of the picture at every zoom.</summary>
    public const float OutOfSight = 60;

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("actor", "actor_gold", static () => Look(Tokens.King), "actor");
        catalogue.AddTemplate("actor", "helmet", static () => Look(Tokens.Helmet), "actor");
        catalogue.AddTemplate("actor", "jumper_gold", Jumper, "actor");
        Resources.Register("Ringroll/Actor/ActorContainer", static () => new Template("actor", Container));
    }

    static SceneObject Look(Func<Shape> make)
    {
        var body = new SceneObject("body").With(Seen(make, shadow: 0.42f), new FacingViewer());
        var moved = new SceneObject("moved").Holding(body);
        var place = moved.Transform;
        var stars = new Particles
        {
            Models = [Models.Items.Sweets.Star(0.5f, 0xFFFFFF).ToModel()], Tints = [Color.Of(0xFFE27A), Color.Of(0x9FE8FF)], Burst = 8, Size = new(0.2f, 0.32f),
        };
        var animator = new Animator()
            .State(new AnimationClip("protected").Scale(place, 1, 1.14f, Ease.OutBack, end: 0.3f).Scale(place, 1.14f, 1, Ease.InOutQuad, 0.6f)
                .Move(place, default, default).Turn(place, default, new(0, 360, 0), Ease.InOutCubic, 0.1f, 0.7f).Do(0.15f, stars.Play))
            .State(new AnimationClip("trapped").Move(place, default, default)
                .Scale(place, 1, 0.82f, Ease.OutQuad, end: 0.2f).Scale(place, 0.82f, 1, Ease.OutBack, 0.7f)
                .Value(angle => place.LocalEuler = new(0, 0, 13 * MathF.Sin(angle)), 0, 6 * MathF.PI, end: 0.8f));
        // A tap may interrupt the other two.
        animator.State(new AnimationClip(JumpsForJoy.State, 0.7f).Turn(place, default, default)
            .Values(height => place.LocalPosition = new(0, height, 0), Ease.InOutQuad, 0, 0, 0.55f, 0, 0.2f, 0, 0)
            .Values(height => place.LocalScale = Stretched(height), Ease.InOutQuad, 1, 0.8f, 1.1f, 0.85f, 1.05f, 0.92f, 1));
        animator.State(
            new AnimationClip("breathe", 2.4f).Looping().Values(height => body.Transform.LocalScale = Stretched(height), Ease.InOutSine, 1, 1.025f, 1),
            layer: 1, isDefault: true);
        var proxy = new AnimatorProxy();
        var touched = new BoxCollider { Center = new(0, Height / 2, 0), Size = new(0.6f, Height, 0.6f) };
        return new SceneObject("look").With(animator, proxy, new JumpsForJoy(animator, touched), new RingrollActorView { Animator = proxy, Height = Height })
            .Holding(moved, new SceneObject("stars").With(stars), new SceneObject("touched") { Layer = Layers.Of(SlotTooltips.Layer) }.With(touched));
    }

    static SceneObject Jumper() => new SceneObject("jumper").With(new RingrollActorJumperView { Height = Tokens.SpringsHeight })
        .Holding(new SceneObject("springs").With(Seen(Tokens.Springs, shadow: 0), new FacingViewer()));

    static ModelView Seen(Func<Shape> make, float shadow) =>
        new() { Model = Detail.At(Detail.Near, make).ToModel(), GroundHeight = SlotHeight, ShadowRadius = shadow };

    // ---- motion ----------------------------------------------------------------------------

    static SceneObject Container()
    {
        SceneObject jumping = new("jumping"), animated = new("animated"), center = new("center");
        Transform body = animated.Transform, middle = center.Transform;
        var animator = new Animator()
            .State(Still(new("idle"), body, middle))
            .State(Hop(Still(new("jump"), body, middle), body))
            .State(Hop(Still(new("salto"), body, middle), body).Turn(middle, default, new(360, 0, 0), Ease.InOutQuad, 0.12f, 0.9f))
            // Runs against the bars on one side and the other, then sits down.
            .State(Still(new("jail"), body, middle)
                .Values(x => body.LocalPosition = new(x, 0, 0), Ease.InOutQuad, 0, -0.14f, 0.14f, -0.14f, 0.14f, 0, 0, 0)
                .Value(height => body.LocalScale = Stretched(height), 1, 0.86f, Ease.OutBack, 0.75f))
            .State(Still(new("catapult_start"), body, middle)
                .Value(height => body.LocalScale = Stretched(height), 1, 0.7f, Ease.OutQuad, end: 0.3f)
                .Value(height => body.LocalScale = Stretched(height), 0.7f, 1.3f, Ease.OutQuad, 0.3f, 0.4f)
                .Value(height => body.LocalPosition = new(0, height, 0), 0, OutOfSight, Ease.InQuad, 0.32f)
                .Turn(middle, default, new(1080, 0, 0), Ease.Linear, 0.32f)
                .Do(0.3f, Sound.Of("catapult")))
            .State(Still(new("catapult_end"), body, middle)
                .Value(height => body.LocalPosition = new(0, height, 0), OutOfSight, 0, Ease.Linear, end: 0.6f)
                .Value(height => body.LocalScale = Stretched(height), 1.3f, 0.6f, Ease.OutQuad, 0.6f, 0.7f)
                .Value(height => body.LocalScale = Stretched(height), 0.6f, 1, Ease.OutBack, 0.7f)
                .Do(0, Sound.Of("catapult_fall"))
                .Do(0.6f, Sound.Of("slot_shock_wave_0")));
        var proxy = new AnimatorProxy();
        var spot = new SceneObject("spot").With(new ModelView { Model = Tokens.Spot().ToModel(), ShadowRadius = 0 });
        return new SceneObject("actor").With(animator, proxy, new ActorContainerView
        {
            ParametricContainer = jumping.Transform, AnimatedContainer = body, CenterContainer = middle, Animator = proxy,
        }, new LeavesNoSpot(spot, middle)).Holding(spot, new SceneObject("flight").With(new FlightShadow(body)), jumping.Holding(animated.Holding(center)));
    }

    /// <summary>Every state begins upright, wherever the one before has left the figure.</summary>
    static AnimationClip Still(AnimationClip clip, Transform body, Transform middle) => clip
        .Move(body, default, default).Scale(body, 1, 1).Turn(middle, default, default);

    static AnimationClip Hop(AnimationClip clip, Transform body) =>
        clip.Values(height => body.LocalScale = Stretched(height), Ease.InOutQuad, 0.85f, 1, 1.12f, 1.12f, 1.06f, 0.82f, 1);

    /// <summary>As wide as it must be to keep its volume.</summary>
    static Vector3 Stretched(float height)
    {
        float width = 1 / MathF.Sqrt(height);
        return new(width, height, width);
    }

    /// <summary>Hides the spot of light below the figure while the figure is away, for example on the merge board.</summary>
    sealed class LeavesNoSpot(SceneObject spot, Transform figures) : Component
    {
        protected override void OnLateUpdate(float delta)
        {
            bool isThere = false;
            foreach (var figure in figures.Children) isThere |= figure.SceneObject.ActiveSelf;
            if (spot.ActiveSelf != isThere) spot.SetActive(isThere);
        }
    }
}
