namespace Engine.Desktop;

/// <summary>Tells what has not moved for a while from what moves, frame by frame.</summary>
sealed class RestingThings
{
    /// <summary>Frames without a change after which a thing counts as resting.</summary>
    const int RestingAfter = 20;

    const int TidyEvery = 600;

    readonly Dictionary<Component, Rest> _rests = [];
    int _frame;

    public Seen Resting { get; } = new();
    public Seen Moving { get; } = new();

    /// <summary>Looks at everything anew; true when the kept picture no longer shows all that rests.</summary>
    public bool Sort(WorldView world, StillScene still, int mask)
    {
        if (++_frame % TidyEvery == 0) Tidy();
        bool changed = false;
        int restingBefore = Resting.Count;
        Resting.Clear();
        Moving.Clear();
        for (int i = 0; i < world.Models.Count; i++)
            if (world.Models[i] is { Model: { } model } view && !still.Holds(view)
                && Place(view, mask, HashCode.Combine(model, view.Tint), ref changed) is { } place)
                place.Models.Add(view);
        for (int i = 0; i < world.Labels.Count; i++)
            if (world.Labels[i] is var label && Place(label, mask, HashCode.Combine(label.Text, label.Size, label.Color), ref changed) is { } place)
                place.Labels.Add(label);
        // Pictures leave no depth behind: what moves below them has to be drawn before them, or it would cover them.
        bool areOnTop = Moving.Models.Count > 0 || WorldPainter.HasParticles(world);
        for (int i = 0; i < world.Pictures.Count; i++)
            if (world.Pictures[i] is var picture
                && Place(picture, mask, HashCode.Combine(picture.Sprite, picture.Size, picture.Color), ref changed) is { } place)
                (areOnTop ? Moving : place).Pictures.Add(picture);
        return changed | restingBefore != Resting.Count;
    }

    /// <summary>Where a thing belongs in this frame; nowhere when the camera does not see its layer.</summary>
    Seen? Place(Component thing, int mask, int look, ref bool changed)
    {
        if ((mask & 1 << thing.SceneObject.Layer) == 0) return null;
        _ = thing.Transform.ToWorld;
        return IsResting(thing, HashCode.Combine(thing.Transform.Version, look), ref changed) ? Resting : Moving;
    }

    bool IsResting(Component thing, int state, ref bool changed)
    {
        if (!_rests.TryGetValue(thing, out var rest)) _rests[thing] = rest = new();
        if (rest.State != state)
        {
            changed |= rest.IsKept;
            rest.State = state;
            rest.Since = _frame;
            rest.IsKept = false;
        }
        // Things that have come to rest are taken up together, because each time the kept picture has to be drawn anew.
        else if (!rest.IsKept && _frame - rest.Since >= RestingAfter && _frame % RestingAfter == 0) rest.IsKept = changed = true;
        return rest.IsKept;
    }

    sealed class Rest
    {
        public int State, Since;
        public bool IsKept;
    }

    /// <summary>Forgets those that are gone.</summary>
    void Tidy()
    {
        foreach (var (thing, _) in _rests)
            if (thing.IsDestroyed) _rests.Remove(thing);
    }
}

/// <summary>Things of the world that are drawn one by one.</summary>
sealed class Seen
{
    public readonly List<ModelView> Models = [];
    public readonly List<WorldLabel> Labels = [];
    public readonly List<WorldPicture> Pictures = [];

    public int Count => Models.Count + Labels.Count + Pictures.Count;

    public void Clear()
    {
        Models.Clear();
        Labels.Clear();
        Pictures.Clear();
    }
}
