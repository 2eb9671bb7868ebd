namespace Engine;

/// <summary>Everything that moves by itself once a frame: animators, tweens, particles.</summary>
sealed class Motions
{
    readonly List<Tween> _tweens = [];
    readonly List<IMoving> _moving = [];

    public void Add(Tween tween) => _tweens.Add(tween);

    public void Add(IMoving moving) => _moving.Add(moving);
    public void Remove(IMoving moving) => _moving.Remove(moving);

    public void Advance(float delta, float realDelta)
    {
        for (int i = 0; i < _moving.Count; i++)
            if (_moving[i].IsMoving) _moving[i].Advance(delta);

        for (int i = 0, count = _tweens.Count; i < count; i++)
        {
            var tween = _tweens[i];
            if (tween.IsPart || !tween.IsPlaying) continue;
            // The first frame shows the first state; time counts from then on.
            tween.Advance(tween.IsFresh ? 0 : tween.IsUnscaled ? realDelta : delta);
            tween.IsFresh = false;
        }
        _tweens.RemoveAll(static t => t.IsPart || !t.IsActive);
    }
}

interface IMoving
{
    bool IsMoving { get; }
    void Advance(float delta);
}
