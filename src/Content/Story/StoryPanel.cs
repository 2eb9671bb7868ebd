using System.Numerics;
using Content.Ui.Kit;
using Core.UI.Motion;

namespace Content.Story;

/// <summary>
/// One picture of a story: a framed scene and its sentence. Places count from the middle of its lower edge in a scene 1000 wide and 500 high, whatever
/// the window; what stands in front may reach over the frame.
/// </summary>
/// <param name="captionKey">Null where the picture says it all.</param>
/// <param name="backdrop">What fills the frame.</param>
/// <param name="width">Its share of a row. With 0.5, two panels stand side by side, and their scenes are 500 wide.</param>
/// <param name="height">Its share of the page, beside the others.</param>
public sealed class StoryPanel(string? captionKey, SceneObject backdrop, float width = 1, float height = 1)
{
    const float Radius = 54, Far = 900, SceneWidth = 1000, SceneHeight = 500;

    readonly List<StoryStep> _steps = [];
    readonly List<Action> _beginnings = [];
    readonly List<(float At, string Sound)> _sounds = [];
    readonly SceneObject _behind = Stage("behind", width), _front = Stage("front", width);
    StoryActor? _last;

    internal float Width => width;
    internal float Height => height;

    /// <summary>Adds a figure or a thing, placed by its middle. The calls that follow say what it does.</summary>
    public StoryPanel Show(string picture, float x, float y, float size, bool isBehind = false) =>
        Show(SceneObject.Ui(picture).With(new Image { Sprite = StoryPictures.Of(picture, size) }).At(0, 0, size, size), x, y, isBehind);

    public StoryPanel Show(SceneObject element, float x, float y, bool isBehind = false)
    {
        _last = new(element, x, y);
        (isBehind ? _behind : _front).Holding(_last.Place);
        return this;
    }

    /// <summary>Adds a room or a piece of it that the loud note shakes and breaks. The first one in a panel also plays the note.</summary>
    public StoryPanel ShowBreaking(string picture, float x, float y, float size, float at)
    {
        if (_sounds.Count == 0) _sounds.Add((at, "loud_note"));
        return Show(picture + " old", x, y, size).Fades(at, 0.1f).Shakes(at).Show(picture, x, y, size).Shakes(at).Clears(at);
    }

    /// <summary>Several of a kind.</summary>
    public StoryPanel ShowMany(int count, Action<StoryPanel, int> show)
    {
        for (int i = 0; i < count; i++) show(this, i);
        return this;
    }

    /// <summary>In every story she comes by with her tea, and nobody mentions it.</summary>
    public StoryPanel ShowQuessa(float x, float at) => Show(Quessa.Make(200, isHappy: false), x, 112).Glides(at, 1, fromRight: x > 0);

    public StoryPanel Tilted(float degrees)
    {
        _last!.Grown.SceneObject.Find(_last.Name)!.Transform.LocalEuler = new(0, 0, degrees);
        return this;
    }

    /// <summary>Moves a little by itself, like everything that is alive.</summary>
    public StoryPanel Alive()
    {
        _last!.Grown.SceneObject.Find(_last.Name)!.Add(new Breathing());
        return this;
    }

    public StoryPanel Pops(float at, float length = 0.45f) => Begin(static actor => actor.Grown.LocalScale = new(0.01f))
        .Step(_last!.Grown, TweenLibAnimationTypeEnum.LocalScale_ZeroToOne, 1, Ease.OutBack, at, length);

    /// <summary>Is there from the beginning, and becomes large.</summary>
    public StoryPanel Swells(float at, float length, float from) => Begin(actor => actor.Grown.LocalScale = new(from))
        .Step(_last!.Grown, TweenLibAnimationTypeEnum.LocalScale_TargetToOne, from, Ease.OutBack, at, length);

    public StoryPanel Vanishes(float at) => Begin(static actor => actor.Grown.LocalScale = Vector3.One)
        .Step(_last!.Grown, TweenLibAnimationTypeEnum.LocalScale_OneToZero, 1, Ease.InQuad, at, 0.25f);

    public StoryPanel Drops(float at) => Enters(at, 0, Far)
        .Step(_last!.Moved, TweenLibAnimationTypeEnum.MoveLocalY_ToZero, Far, Ease.OutBounce, at, 0.9f);

    public StoryPanel Fades(float at, float length = 0.6f) => Begin(static actor => actor.Group.Alpha = 0)
        .Step(_last!.Grown, TweenLibAnimationTypeEnum.AlphaZeroToTarget, 1, Ease.InOutQuad, at, length);

    /// <summary>The opposite: something that was visible from the beginning fades out.</summary>
    public StoryPanel Clears(float at, float length = 0.6f) => Begin(static actor => actor.Group.Alpha = 1)
        .Step(_last!.Grown, TweenLibAnimationTypeEnum.AlphaTargetToZero, 1, Ease.InOutQuad, at, length);

    /// <summary>Comes up from below. If it is behind the frame, it can't be seen before.</summary>
    public StoryPanel Rises(float at, float length = 0.7f) => Begin(static actor => actor.Moved.LocalPosition = new(0, -SceneHeight, 0))
        .Step(_last!.Moved, TweenLibAnimationTypeEnum.MoveY_UpToZero, SceneHeight, Ease.OutCubic, at, length);

    /// <summary>Comes from the left or the right.</summary>
    public StoryPanel Glides(float at, float length, bool fromRight = false) => Enters(at, fromRight ? Far : -Far, 0)
        .Step(_last!.Moved, fromRight ? TweenLibAnimationTypeEnum.MoveLocalX_ToZero : TweenLibAnimationTypeEnum.MoveLeftToZero, Far, Ease.OutSine, at, length);

    /// <summary>Comes in a straight line from a point beside and above its place.</summary>
    public StoryPanel Slides(float at, float length, float x, float y) => Begin(actor =>
        {
            actor.Moved.LocalPosition = new(x, 0, 0);
            actor.Hopped.LocalPosition = new(0, y, 0);
        })
        .Step(_last!.Moved, TweenLibAnimationTypeEnum.MoveLocalX_ToZero, x, Ease.InQuad, at, length)
        .Step(_last.Hopped, TweenLibAnimationTypeEnum.MoveLocalY_ToZero, y, Ease.InQuad, at, length);

    /// <summary>Goes to the left or the right. If it is behind the frame, it can't be seen afterwards.</summary>
    public StoryPanel Leaves(float at, float length, bool toRight = false) => Begin(static actor => actor.Moved.LocalPosition = default)
        .Step(_last!.Moved, TweenLibAnimationTypeEnum.MoveLocalX_FromZero, toRight ? Far : -Far, Ease.InSine, at, length);

    /// <summary>Comes hopping from the left or the right.</summary>
    public StoryPanel Arrives(float at, int hops, bool fromRight = false)
    {
        const float hop = 0.3f;
        return Glides(at, hops * hop, fromRight).Jumps(at, hops, 44, hop);
    }

    /// <summary>Waits beside or above its place, invisible until it moves: in front of the frame, it would cover other panels.</summary>
    StoryPanel Enters(float at, float x, float y) => Begin(actor =>
    {
        actor.Moved.LocalPosition = new(x, y, 0);
        actor.Group.Alpha = 0;
    }).Step(_last!.Grown, TweenLibAnimationTypeEnum.AlphaZeroToTarget, 1, Ease.Linear, at, 0.1f);

    /// <summary>Three short moves to the side.</summary>
    public StoryPanel Shakes(float at)
    {
        const float wide = 18, length = 0.07f;
        for (int i = 0; i < 3; i++)
        {
            float way = i % 2 == 0 ? wide : -wide;
            Step(_last!.Hopped, TweenLibAnimationTypeEnum.MoveLocalX_FromZero, way, Ease.OutQuad, at + 2 * i * length, length);
            Step(_last.Hopped, TweenLibAnimationTypeEnum.MoveLocalX_ToZero, way, Ease.InQuad, at + (2 * i + 1) * length, length);
        }
        return this;
    }

    public StoryPanel Jumps(float at, int times, float high = 70, float length = 0.36f)
    {
        for (int i = 0; i < times; i++)
        {
            Step(_last!.Hopped, TweenLibAnimationTypeEnum.MoveLocalY_FromZero, high, Ease.OutQuad, at + i * length, length / 2);
            Step(_last.Hopped, TweenLibAnimationTypeEnum.MoveLocalY_ToZero, high, Ease.InQuad, at + (i + 0.5f) * length, length / 2);
        }
        return this;
    }

    /// <summary>A framed picture that waits, switched off, until its turn.</summary>
    /// <param name="usualHeight">The height on a screen of the usual shape. A panel that is higher there than others has a higher scene.</param>
    internal SceneObject Make(float usualHeight)
    {
        foreach (var stage in (SceneObject[])[_behind, _front]) stage.Get<FitsPanel>()!.Height = MathF.Max(SceneHeight, usualHeight);
        var body = SceneObject.Ui("body").Filling();
        body.Holding(SceneObject.Ui("scene").With(new ClipArea()).Filling().Holding(backdrop.Filling(), _behind), Frame(), _front);
        // The panel grows but does not fade in, as everything in it would be transparent meanwhile.
        _steps.Insert(0, new(body.Transform, TweenLibAnimationTypeEnum.LocalScale_TargetToOne, 0.9f, Ease.OutBack, 0, 0.4f));
        if (captionKey is not null) body.Holding(Caption(captionKey));
        // A motion sets its first pose as soon as it is made. They are made from the last to the first, so that the pose of the first one stays.
        StoryStep[] steps = [.. _steps.OrderByDescending(static step => step.At)];
        return SceneObject.Ui("panel").With(new StorySlide { Steps = steps, Beginnings = _beginnings, Sounds = _sounds }).Holding(body);
    }

    SceneObject Caption(string key)
    {
        var (size, beside) = width < 1 ? (40, 24) : (44, 38);
        var caption = SceneObject.Ui("caption").With(new Panel { Style = Plates.Note with { Radius = 38 } },
            new HorizontalLayout { Padding = new(beside, 9, beside, 9), FitsWidth = true, FitsHeight = true })
            .Holding(Texts.Fixed(key, Texts.Ink(size)).With(new LayoutElement { FitsText = true }).Sized(0, 60));
        // A second line lies above the first.
        caption.RectTransform!.Pivot = new(0.5f, 0);
        var says = new StoryActor(caption.At(0, 0, 100, 78), 0, 0);
        _steps.Insert(1, new(says.Grown, TweenLibAnimationTypeEnum.LocalScale_ZeroToOne, 1, Ease.OutBack, 0.3f, 0.4f));
        _beginnings.Add(() => says.Grown.LocalScale = new(0.01f));
        return says.Place.At(0.5f, 0, 0, -12, 0, 0);
    }

    /// <summary>The paper around the scene, which rounds its corners, and a white rim.</summary>
    static SceneObject Frame() => SceneObject.Ui("frame").With(new RoundedWindow { Color = Color.Of(StoryPage.Paper), Radius = Radius }).Filling().Holding(
        SceneObject.Ui("rim").With(new Panel { Style = Rim(Radius + 5, 14, 0xFFFFFF) }).Filling(-5, -5, -5, -5),
        SceneObject.Ui("line").With(new Panel { Style = Rim(Radius + 9, 5, 0xE2BE94) }).Filling(-9, -9, -9, -9));

    static PlateStyle Rim(float radius, float width, uint colour) =>
        new() { Radius = radius, Top = Color.White.WithAlpha(0), Bottom = Color.White.WithAlpha(0), Rim = Color.Of(colour), RimWidth = width };

    static SceneObject Stage(string name, float width) => SceneObject.Ui(name).With(new FitsPanel { Width = width * SceneWidth }).At(0.5f, 0, 0, 0, 0, 0);

    /// <summary>The poses are set from the last to the first, so that a figure begins in that of its first motion.</summary>
    StoryPanel Begin(Action<StoryActor> pose)
    {
        var actor = _last!;
        _beginnings.Insert(0, () => pose(actor));
        return this;
    }

    StoryPanel Step(Transform target, TweenLibAnimationTypeEnum type, float amplitude, Ease ease, float at, float length)
    {
        _steps.Add(new(target, type, amplitude, ease, at, length));
        return this;
    }

    /// <summary>A figure or a thing in the picture. It has one joint for each kind of motion, so that several can run at once.</summary>
    sealed class StoryActor
    {
        public StoryActor(SceneObject element, float x, float y)
        {
            Name = element.Name;
            var grown = SceneObject.Ui("grown").With(Group).At(0, 0, 0, 0).Holding(element);
            var hopped = SceneObject.Ui("hopped").At(0, 0, 0, 0).Holding(grown);
            var moved = SceneObject.Ui("moved").At(0, 0, 0, 0).Holding(hopped);
            Place = SceneObject.Ui("place").At(x, y, 0, 0).Holding(moved);
            (Grown, Hopped, Moved) = (grown.Transform, hopped.Transform, moved.Transform);
        }

        public string Name { get; }
        public CanvasGroup Group { get; } = new();
        public SceneObject Place { get; }
        public Transform Grown { get; }
        public Transform Hopped { get; }
        public Transform Moved { get; }
    }

    /// <summary>Shows the scene as large as it fits into the panel, standing on its lower edge.</summary>
    sealed class FitsPanel : Component
    {
        public required float Width { get; init; }
        public float Height { get; set; }

        protected override void OnLateUpdate(float delta)
        {
            var room = ((RectTransform)Transform.Parent!).Size;
            Transform.LocalScale = new Vector3(MathF.Min(room.X / Width, room.Y / Height));
        }
    }

    /// <summary>Covers the four corners of its rectangle outside a rounded window.</summary>
    sealed class RoundedWindow : Graphic
    {
        const int Steps = 10;

        public float Radius { get; init; }

        protected override void Paint(IUiPainter painter)
        {
            var rect = RectTransform!.Rect;
            Span<(Vector2, Color)> corners = stackalloc (Vector2, Color)[4 * Steps * 3];
            int next = 0;
            foreach (var (corner, inwards) in (ReadOnlySpan<(Vector2, Vector2)>)
                [(rect.Min, new(1, 1)), (rect.Max, new(-1, -1)), (new(rect.X, rect.MaxY), new(1, -1)), (new(rect.MaxX, rect.Y), new(-1, 1))])
                for (int i = 0; i < Steps; i++)
                {
                    corners[next++] = (corner - inwards, Color);
                    corners[next++] = (At(i), Color);
                    corners[next++] = (At(i + 1), Color);

                    Vector2 At(int step)
                    {
                        var (sin, cos) = MathF.SinCos(MathF.PI / 2 * step / Steps);
                        return corner + inwards * Radius * new Vector2(1 - cos, 1 - sin);
                    }
                }
            painter.Triangles(corners);
        }
    }
}
