using System.Numerics;

namespace Engine;

/// <summary>
/// Small pictures that burst from here and fly to a target on a canvas. Each arrives exactly when its life ends, with or without a target,
/// seen or not: others wait for it.
/// </summary>
public sealed class UiParticles : Graphic, IMoving
{
    readonly List<Piece> _flying = [];

    public Sprite? Sprite { get; set; }

    /// <summary>Edge length in units of the canvas.</summary>
    public float Size { get; set; } = 90;

    /// <summary>Seconds on the way, from and to.</summary>
    public Vector2 Life { get; set; } = new(0.6f, 0.9f);

    /// <summary>Where they go; it may move. Without one they fly up a little and fade.</summary>
    public RectTransform? Target { get; set; }

    /// <summary>How far they spread before they go, in units of the canvas.</summary>
    public float Spread { get; set; } = 130;

    /// <summary>One has reached the target.</summary>
    public EngineEvent Arrived { get; } = new();

    /// <summary>The last one has.</summary>
    public EngineEvent Finished { get; } = new();

    public bool IsPlaying => _flying.Count > 0;

    public void Play(int count)
    {
        for (int i = 0; i < count; i++)
        {
            var way = RandomSource.InsideCircle() * Spread;
            _flying.Add(new()
            {
                Spread = way, Life = MathF.Max(0.01f, RandomSource.Float(Life.X, Life.Y)), Side = RandomSource.Float(-1, 1), BegunIn = EngineTime.Frame,
            });
        }
        if (count <= 0) Finished.Invoke();
    }

    protected override void OnCreated() => EngineHost.Current.Motions.Add(this);
    protected override void OnDestroyed() => EngineHost.Current.Motions.Remove(this);

    bool IMoving.IsMoving => _flying.Count > 0;

    void IMoving.Advance(float delta)
    {
        for (int i = _flying.Count - 1; i >= 0; i--)
        {
            if (_flying[i].BegunIn != EngineTime.Frame) _flying[i].Age += delta;
            if (_flying[i].Age < _flying[i].Life) continue;
            _flying.RemoveAt(i);
            Arrived.Invoke();
            if (_flying.Count == 0) Finished.Invoke();
        }
    }

    protected internal override void Paint(IUiPainter painter)
    {
        if (Sprite is null) return;
        var target = Target.Exists() ? Transform.ToLocalPoint(Target.Position) : new Vector3(0, 300, 0);
        foreach (var piece in _flying)
        {
            float share = piece.Age / piece.Life, burst = Easing.At(Ease.OutCubic, share * 3), way = Easing.At(Ease.InQuad, (share - 0.2f) / 0.8f);
            var goal = new Vector2(target.X, target.Y);
            // A swing to the side keeps them from flying in one line.
            var swing = new Vector2(-goal.Y, goal.X) * (0.16f * piece.Side * MathF.Sin(way * MathF.PI));
            var place = Vector2.Lerp(piece.Spread * burst, goal, way) + swing;
            float size = Size * MathF.Min(1, share * 8) * (1 - 0.3f * way);
            var tint = Target.Exists() ? Color : Color.WithAlpha(Color.A * (1 - way));
            painter.Picture(new(place - new Vector2(size / 2), new(size)), Sprite, tint);
        }
    }

    sealed class Piece
    {
        public Vector2 Spread;
        public float Age, Life, Side;
        public int BegunIn;
    }
}
