namespace Engine;

/// <summary>Everything that moves by itself once a frame: animators, tweens, particles.</summary>
sealed class Motions
{
    readonly List<Tween> _tweens = [];
    readonly List<IMoving?> _moving = [];

    public void Add(Tween tween) => _tweens.Add(tween);

    public void Add(IMoving moving) => _moving.Add(moving);

    /// <summary>Leaves a gap, because this may be called while <see cref="Advance"/> walks through the list: it must skip nobody.</summary>
    public void Remove(IMoving moving)
    {
        int place = _moving.IndexOf(moving);
        if (place >= 0) _moving[place] = null;
    }

    public void Advance(float delta, float realDelta)
    {
        for (int i = 0, count = _moving.Count; i < count; i++)
            if (_moving[i] is { IsMoving: true } moving) moving.Advance(delta);
        _moving.RemoveAll(static m => m is null);

        for (int i = 0, count = _tweens.Count; i < count; i++)
        {
            var tween = _tweens[i];
            if (tween.IsPart || !tween.IsPlaying) continue;
            tween.Advance(tween.BegunIn == EngineTime.Frame ? 0 : tween.IsUnscaled ? realDelta : delta);
        }
        _tweens.RemoveAll(static t => t.IsPart || !t.IsActive);
    }
}

/// <summary>Shows its first state in the frame in which it begins, and advances from the next one.</summary>
interface IMoving
{
    bool IsMoving { get; }
    void Advance(float delta);
}
