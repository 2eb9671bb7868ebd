using Content.Ui.Kit;
using Features.Cutscenes;

namespace Content.Story;

/// <summary>A slide with its motions and sounds. When it is switched on, everything in it takes its first pose.</summary>
public sealed class StorySlide : Component
{
    float _time;

    public required IReadOnlyList<StoryStep> Steps { get; init; }
    public required IReadOnlyList<Action> Beginnings { get; init; }

    /// <summary>What is heard, and how many seconds after the slide's beginning.</summary>
    public required IReadOnlyList<(float At, string Sound)> Sounds { get; init; }

    /// <summary>Seconds.</summary>
    public float Length => Steps.Max(static step => step.At + step.Length);

    protected override void OnEnabled()
    {
        _time = 0;
        foreach (var begin in Beginnings) begin();
    }

    protected override void OnUpdate(float delta)
    {
        // The player has gone on early, so the remaining sounds are left out.
        if (SceneObject.Get<CutsceneSlideView>() is { IsPlayedToEnd: true }) return;
        float before = _time;
        _time += delta;
        foreach (var (at, sound) in Sounds)
            if (at > before && at <= _time) Sound.Play(sound);
    }
}
