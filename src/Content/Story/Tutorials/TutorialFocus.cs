using System.Numerics;
using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Elements;

namespace Content.Story.Tutorials;

/// <summary>Points at one thing: all else is dark, a ring breathes around it, a finger taps, and a bubble says why.</summary>
public sealed class TutorialFocus
{
    const float Radius = 56, Around = 14, BubbleHeight = 190, Distance = 56;

    /// <summary>The tip of the finger in the picture of the hand.</summary>
    static readonly Vector2 FingerTip = new(0.17f, 0.98f);

    readonly Label _words = Texts.Ink(50);
    readonly SceneObject _hand = Pictures.Of("hand").At(0, 0, 0, 0, 190, 190);
    readonly Panel _ring = new() { Style = Rim(19, Color.Of(0xFFD34A)) }, _echo = new() { Style = Rim(6, Color.White) };
    readonly HoleGraphic _frame = new() { Radius = Radius, Color = Color.Of(Palette.Shade, 0.74f), GoesBeyondScreen = true };

    public TutorialFocus()
    {
        _words.Wraps = true;
        var tapping = new Tapping();
        Area = SceneObject.Ui("focus area").Holding(
            SceneObject.Ui("ring").With(_ring, new Pulse { Swell = 4 }).Filling(-Around, -Around, -Around, -Around),
            SceneObject.Ui("echo").With(_echo, new CanvasGroup(), new Pulse { Swell = 44, IsEcho = true }).Filling(-Around, -Around, -Around, -Around),
            _hand.With(tapping));
        _hand.Name = "hand";
        _hand.RectTransform!.Pivot = FingerTip;
        var plate = SceneObject.Ui("plate").With(new Panel { Style = Plates.Paper with { Radius = 56 } }).Filling(0, Distance, 0, Distance)
            .Holding(Texts.Open("words", _words).Filling(48, 22, 48, 22));
        var tail = SceneObject.Ui("tail").With(new Panel { Style = Plates.Paper with { Radius = 12, RimWidth = 8, Shadow = 0 } }).At(0, 0, 62, 62);
        tail.Transform.LocalEuler = new(0, 0, 45);
        Bubble = SceneObject.Ui("bubble").With(new PointsAtFocus { Tail = tail.RectTransform!, Area = Area.RectTransform! })
            .At(0, 0, 820, BubbleHeight + 2 * Distance).Holding(tail, plate);
        tapping.Bubble = Bubble.RectTransform!;
        Shade = new() { Frame = _frame, Hole = Area.RectTransform };
        Element = SceneObject.Ui("focus").With(Group).Filling().Holding(
            SceneObject.Ui("shade").With(_frame, Shade).Filling(), Area, Bubble,
            SceneObject.Ui("anywhere").With(new TouchArea { GoesBeyondScreen = true }, Close).Filling());
    }

    public SceneObject Element { get; }
    public CanvasGroup Group { get; } = new();
    public RectHoleGraphic Shade { get; }

    /// <summary>The bright hole in the shade.</summary>
    public SceneObject Area { get; }

    public SceneObject Bubble { get; }
    public ButtonEx Close { get; } = new();

    public void ShowWords(string words) => _words.Text = words;
    public void ShowHand(bool isShown) => _hand.SetActive(isShown);

    public void ShowRound(bool isRound)
    {
        // With the largest possible corners, the hole is a circle.
        float radius = isRound ? 1000 : Radius;
        _frame.Radius = radius;
        foreach (var rim in (ReadOnlySpan<Panel>)[_ring, _echo]) rim.Style = rim.Style with { Radius = radius + Around };
    }

    /// <summary>From the hole to the edges of the screen: left and below, right and above.</summary>
    static (Vector2 Before, Vector2 After) SpareAround(RectTransform area)
    {
        var before = Canvas.Size / 2 + new Vector2(area.LocalPosition.X, area.LocalPosition.Y) - area.Size * area.Pivot;
        return (before, Canvas.Size - before - area.Size);
    }

    static PlateStyle Rim(float width, Color color) =>
        new() { Radius = Radius + Around, Top = color.WithAlpha(0), Bottom = color.WithAlpha(0), Rim = color, RimWidth = width };

    /// <summary>Breathes, or runs outwards again and again and fades.</summary>
    sealed class Pulse : Component
    {
        const float Period = 1.2f;

        /// <summary>On each side, in units of the canvas: the ring always covers the edge of the hole.</summary>
        public float Swell { get; init; }

        public bool IsEcho { get; init; }

        protected override void OnUpdate(float delta)
        {
            float share = (float)(EngineTime.Now % Period) / Period;
            float swell = Swell * (IsEcho ? Easing.At(Ease.OutQuad, share) : 0.5f - 0.5f * MathF.Cos(share * MathF.Tau));
            var size = RectTransform!.Size;
            var (before, after) = SpareAround((RectTransform)Transform.Parent!);
            // A thing at the edge of the screen has no room for more than its ring.
            var room = Vector2.Max(Vector2.Zero, Vector2.Min(before, after) - new Vector2(Around));
            Transform.LocalScale = new(Vector2.One + 2 * Vector2.Min(new(swell), room) / Vector2.Max(Vector2.One, size), 1);
            if (IsEcho) SceneObject.Get<CanvasGroup>()!.Alpha = 1 - share;
        }
    }

    /// <summary>A finger that shows what to do. It taps the edge of the hole, so that it does not cover what lies inside.</summary>
    sealed class Tapping : Component
    {
        const float Period = 1.2f, Stroke = 30;

        /// <summary>The size of the hand, measured from the tip of its finger.</summary>
        const float Width = 140, Length = 200;

        public RectTransform Bubble { get; set; } = null!;

        protected override void OnUpdate(float delta)
        {
            var area = (RectTransform)Transform.Parent!;
            var (size, (before, after)) = (area.Size, SpareAround(area));
            float down = MathF.Pow(0.5f + 0.5f * MathF.Cos((float)(EngineTime.Now % Period) / Period * MathF.Tau), 3);
            // If the bubble or the edge of the screen is below, the finger comes from the side.
            bool isBeside = Bubble.Pivot.Y > 0.5f || before.Y < Length;
            int side = !isBeside ? 0 : after.X > Length ? 1 : -1;
            float spare = side switch { 0 => before.Y, 1 => after.X, _ => before.X };
            float distance = (1 - down) * Math.Clamp(spare - Length, 0, Stroke);
            Transform.LocalScale = new Vector3(side < 0 ? -1 : 1, 1, 1) * (1 - 0.1f * down);
            Transform.LocalEuler = new(0, 0, 45 * side);
            RectTransform!.AnchoredPosition = side switch
            {
                0 => new(MathF.Min(0.75f * size.X, size.X + after.X - Width), -distance),
                1 => new(size.X + distance, size.Y / 2),
                _ => new(-distance, size.Y / 2),
            };
        }
    }

    /// <summary>Lets the tip of the bubble point at the hole. On a wide screen, the bubble itself moves to the side too.</summary>
    sealed class PointsAtFocus : Component
    {
        const float Margin = 30;

        public required RectTransform Tail { get; init; }
        public required RectTransform Area { get; init; }

        protected override void OnLateUpdate(float delta)
        {
            var own = RectTransform!;
            float edge = own.Pivot.Y, reach = own.Size.X / 2 - 110, spare = MathF.Max(0, (Canvas.Size.X - own.Size.X) / 2 - Margin);
            own.LocalPosition = own.LocalPosition with { X = Math.Clamp(Area.LocalPosition.X, -spare, spare) };
            Tail.AnchorMin = Tail.AnchorMax = new(0.5f, edge);
            Tail.AnchoredPosition = new(Math.Clamp(Area.LocalPosition.X - own.LocalPosition.X, -reach, reach), (edge > 0.5f ? -1 : 1) * (Distance + 4));
        }
    }
}
