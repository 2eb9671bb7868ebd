using System.Numerics;

namespace Engine;

/// <summary>Small solid pieces thrown into the world: they fall, turn and shrink away.</summary>
public sealed class Particles : Component, IMoving
{
    readonly List<Piece> _pieces = [];
    bool _isPouring;
    float _due;

    /// <summary>What a piece looks like: one of these, by chance.</summary>
    public Model[] Models { get; set; } = [];

    public Color[] Tints { get; set; } = [Color.White];

    /// <summary>How many <see cref="Play"/> throws at once.</summary>
    public int Burst { get; set; } = 10;

    /// <summary>How many more follow in each second, until <see cref="Stop"/>.</summary>
    public float Rate { get; set; }

    /// <summary>Seconds that a piece lives, from and to.</summary>
    public Vector2 Life { get; set; } = new(0.5f, 0.9f);

    public Vector2 Size { get; set; } = new(0.1f, 0.2f);

    /// <summary>Units a second at the start, upwards and outwards.</summary>
    public Vector2 Speed { get; set; } = new(2, 4);

    public float Gravity { get; set; } = 9;

    /// <summary>The box around the object's place in which pieces appear, in the object's own space.</summary>
    public Vector3 Box { get; set; }

    public IReadOnlyList<Piece> Pieces => _pieces;

    /// <summary>Begins here and in all particles below this object.</summary>
    public void Play()
    {
        foreach (var particles in WithAllBelow())
        {
            particles.Emit(particles.Burst);
            particles._isPouring = particles.Rate > 0;
        }
    }

    /// <summary>No new ones, here and below; those that fly finish their way.</summary>
    public void Stop()
    {
        foreach (var particles in WithAllBelow()) particles._isPouring = false;
    }

    public void Emit(int count)
    {
        if (Models.Length == 0) return;
        for (int i = 0; i < count; i++)
        {
            var place = new Vector3(RandomSource.Float(-0.5f, 0.5f), RandomSource.Float(-0.5f, 0.5f), RandomSource.Float(-0.5f, 0.5f)) * Box;
            var out2 = RandomSource.InsideCircle();
            var way = Vector3.Normalize(new Vector3(out2.X, 1.2f, out2.Y)) * RandomSource.Float(Speed.X, Speed.Y);
            _pieces.Add(new()
            {
                Model = Models[RandomSource.Int(0, Models.Length)],
                Tint = Tints[RandomSource.Int(0, Tints.Length)],
                Position = Transform.ToWorldPoint(place),
                Velocity = way,
                Spin = new Vector3(RandomSource.Float(-400, 400), RandomSource.Float(-400, 400), 0),
                Size = RandomSource.Float(Size.X, Size.Y) * Transform.WorldScale.X,
                Life = RandomSource.Float(Life.X, Life.Y),
                BegunIn = EngineTime.Frame,
            });
        }
    }

    List<Particles> WithAllBelow()
    {
        var all = new List<Particles>();
        SceneObject.GetAllInChildren(all);
        return all;
    }

    protected override void OnCreated() => EngineHost.Current.Motions.Add(this);
    protected override void OnEnabled() => EngineHost.Current.World.ParticleList.Add(this);

    protected override void OnDisabled()
    {
        EngineHost.Current.World.ParticleList.Remove(this);
        _pieces.Clear();
        _isPouring = false;
    }

    protected override void OnDestroyed() => EngineHost.Current.Motions.Remove(this);

    bool IMoving.IsMoving => _isPouring || _pieces.Count > 0;

    void IMoving.Advance(float delta)
    {
        if (_isPouring)
        {
            _due += Rate * delta;
            Emit((int)_due);
            _due -= (int)_due;
        }
        for (int i = _pieces.Count - 1; i >= 0; i--)
        {
            var piece = _pieces[i];
            if (piece.BegunIn == EngineTime.Frame) continue;
            piece.Age += delta;
            if (piece.Age >= piece.Life)
            {
                _pieces[i] = _pieces[^1];
                _pieces.RemoveAt(_pieces.Count - 1);
                continue;
            }
            piece.Velocity -= Vector3.UnitY * (Gravity * delta);
            piece.Position += piece.Velocity * delta;
            piece.Turn += piece.Spin * delta;
        }
    }

    public sealed class Piece
    {
        public required Model Model { get; init; }
        public Color Tint { get; init; }
        public Vector3 Position { get; internal set; }
        public Vector3 Turn { get; internal set; }
        public float Size { get; init; }
        public float Age { get; internal set; }
        public float Life { get; init; }

        /// <summary>Full for most of its life, gone at its end.</summary>
        public float Scale => Size * Math.Clamp((1 - Age / Life) * 3, 0, 1);

        internal Vector3 Velocity, Spin;
        internal int BegunIn;
    }
}
