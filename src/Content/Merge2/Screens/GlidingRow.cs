using System.Numerics;

namespace Content.Merge2.Screens;

/// <summary>A row whose members glide to their places when others come, go or step in front of them.</summary>
sealed class GlidingRow : LayoutGroup
{
    /// <summary>The higher, the faster the members glide.</summary>
    const float Haste = 12;

    /// <summary>At this distance, a member has arrived.</summary>
    const float Near = 0.5f;

    /// <summary>The members' middles, counted from the middle of the row.</summary>
    readonly Dictionary<RectTransform, float> _places = [];

    bool _isMoving;
    float _step;

    protected override Vector2 MeasureContent(List<RectTransform> members) =>
        new(members.Sum(static member => member.Size.X) + Spacing.X * Math.Max(0, members.Count - 1), RectTransform!.Size.Y);

    protected override void Arrange(List<RectTransform> members, Vector2 space)
    {
        foreach (var gone in _places.Keys.Except(members).ToArray()) _places.Remove(gone);
        _isMoving = false;
        float left = -space.X / 2;
        foreach (var member in members)
        {
            var size = member.Size;
            float wanted = left + size.X / 2, place = _places.TryGetValue(member, out float last) ? float.Lerp(last, wanted, _step) : wanted;
            if (MathF.Abs(place - wanted) < Near) place = wanted;
            else _isMoving = true;
            _places[member] = place;
            Put(member, new(place + (space.X - size.X) / 2, (space.Y - size.Y) / 2), size);
            left += size.X + Spacing.X;
        }
        // The row may be arranged several times in a frame, but must move only once.
        _step = 0;
    }

    protected override void OnLateUpdate(float delta)
    {
        if (!_isMoving) return;
        _step = 1 - MathF.Exp(-Haste * delta);
        Invalidate();
    }
}
