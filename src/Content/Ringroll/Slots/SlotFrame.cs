using System.Numerics;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Slots;
using Content.Cameras;
using Content.Models;
using Content.Models.Board;
using Content.Models.Items;
using Core.Animations.State;

namespace Content.Ringroll.Slots;

/// <summary>What all slots are made of: a tile that gives way, a light around it, and what stands on it and makes room for the token.</summary>
sealed class SlotFrame
{
    static readonly Lazy<Model> Halo = new(static () => Forms.Box(1.05f, 0.1f, 1.05f, 0.05f).Paint(0xFFE88A, 0, 1).ToModel());
    static readonly Lazy<Model> Star = new(static () => Sweets.Star(0.5f, 0xFFFFFF).ToModel());

    readonly SceneObject _root = new("slot"), _container = new("container");
    readonly Animator _animator = new();
    readonly SceneObject _surface = new("surface"), _glow = new("glow");

    /// <param name="tile">Null when the slot decides later.</param>
    /// <param name="yaw">Turns the tile and what lies on it, as in <see cref="TurnedOnBoard"/>. The emblem always faces the viewer.</param>
    public SlotFrame(Model? tile, float? yaw = null)
    {
        Tile = Seen(tile);
        SceneObject body = new("body"), halo = new("halo");
        _surface.Transform.LocalPosition = new(0, SlotTiles.Surface, 0);
        var plate = new SlotPlateView();
        halo.SetActive(false);
        plate.Focused.AddListener(() => halo.SetActive(true));
        plate.Unfocused.AddListener(() => halo.SetActive(false));

        var proxy = new AnimatorProxy();
        Parts = new(proxy, _container.Transform, _surface.Transform, body.Transform, plate);
        _root.With(_animator, proxy).Holding(_container.Holding(
            body.Holding(halo.Holding(_glow.With(Seen(Halo.Value))), new SceneObject("tile").With(Tile, new TurnedOnBoard(yaw))),
            Writing.With(new TurnedOnBoard(yaw)), Emblem.With(new TurnedOnBoard(CameraRig.ToViewer)), _surface));
        halo.Transform.LocalPosition = new(0, -0.05f, 0);
        Emblem.Transform.LocalPosition = Home;
    }

    public SlotParts Parts { get; }
    public ModelView Tile { get; }

    /// <summary>Lies on the tile.</summary>
    public SceneObject Writing { get; } = new("writing");

    /// <summary>Stands on the tile and faces the viewer; its ground is the slot's upper side.</summary>
    public SceneObject Emblem { get; } = new("emblem");

    /// <summary>Adds a state that the slot plays by name.</summary>
    public SlotFrame Plays(AnimationClip clip, int layer = 1)
    {
        _animator.State(clip, layer);
        return this;
    }

    /// <summary>Adds the light and the stars with which the slot rewards a token that has landed here.</summary>
    public SlotFrame Rejoices()
    {
        var (light, stars) = (new RisingLight(), Stars(0xFFE27A, 0xFFFFFF, 0xFFB03B));
        _surface.With(light, stars);
        return Plays(new AnimationClip("reward").Do(0.04f, light.Play).Do(0.3f, stars.Play).Do(0.7f, stars.Play)
            .Values(wide => _glow.Transform.LocalScale = new(wide, 1, wide), Ease.InOutQuad, 1, 1.16f, 1, 1.16f, 1, 1));
    }

    /// <summary>The token flattens what stands here, which pops up again when the token leaves.</summary>
    public SlotFrame TroddenOn() => Touched(Emblem).Answers(
        () => Emblem.Transform.ScaleTo(new Vector3(1, 0.02f, 1), 0.08f).SetEase(Ease.OutQuad),
        () => Emblem.Transform.ScaleTo(1, 0.3f).SetEase(Ease.OutBack));

    /// <summary>What stands here steps back while the token is on the slot.</summary>
    /// <param name="aside">How far it also steps to the left. Straight behind the token, a beam would look like a nose.</param>
    public SlotFrame MakesRoom(float aside = 0) => Touched(Emblem).Answers(
        () => Emblem.Transform.MoveLocalTo(Home + Behind(aside), 0.15f),
        () => Emblem.Transform.MoveLocalTo(Home, 0.3f).SetEase(Ease.OutBack));

    /// <summary>A tap on what stands on the slot counts as a tap on the slot.</summary>
    public SlotFrame Touched(SceneObject standing)
    {
        standing.Layer = Layers.Of(SlotTooltips.Layer);
        standing.With(new BoxCollider { Center = new(0, 0.38f, 0), Size = new(0.6f, 0.76f, 0.3f) });
        return this;
    }

    public SlotFrame Answers(Func<Tween> tokenComes, Func<Tween> tokenGoes)
    {
        Tween? motion = null;
        Parts.SlotPlate!.Focused.AddListener(() => Next(tokenComes));
        Parts.SlotPlate.Unfocused.AddListener(() => Next(tokenGoes));
        return this;

        void Next(Func<Tween> move)
        {
            motion?.Kill();
            motion = move();
        }
    }

    public SceneObject As(Component view) => _root.With(view);

    /// <summary>Half a slot away from the viewer. At the start of the game the token is there before the emblem has been turned.</summary>
    Vector3 Behind(float aside) => Vector3.Transform(
        new Vector3(-aside, 0, 0.5f), Quaternion.Inverse(_container.Transform.Rotation) * Angles.FromEuler(0, CameraRig.ToViewer, 0));

    static Vector3 Home => new(0, SlotTiles.Surface, 0);

    public static ModelView Seen(Model? model) => new() { Model = model, ShadowRadius = 0 };
    public static SceneObject Seen(string name, Model model) => new SceneObject(name).With(Seen(model));

    public static Particles Stars(params ReadOnlySpan<uint> colours)
    {
        var tints = new Color[colours.Length];
        for (int i = 0; i < tints.Length; i++) tints[i] = Color.Of(colours[i]);
        return new() { Models = [Star.Value], Tints = tints, Burst = 10, Size = new(0.2f, 0.36f), Speed = new(3.2f, 5) };
    }
}
