namespace Content.Debugging;

/// <summary>Writes twice a second how long frames take.</summary>
sealed class FrameTimes : Component
{
    const float Span = 0.5f;

    float _passed, _longest;
    int _frames;

    public required Label Text { get; init; }

    protected override void OnUpdate(float delta)
    {
        float frame = EngineTime.UnscaledDelta;
        (_passed, _longest, _frames) = (_passed + frame, MathF.Max(_longest, frame), _frames + 1);
        if (_passed < Span) return;
        Text.Text = FormattableString.Invariant(
            $"{_frames / _passed:0} fps · {1000 * _passed / _frames:0.0} ms, longest {1000 * _longest:0.0} ms · {GC.GetTotalMemory(false) >> 20} MB");
        (_passed, _longest, _frames) = (0, 0, 0);
    }
}
