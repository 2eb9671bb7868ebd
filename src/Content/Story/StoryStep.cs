using Core.UI.Motion;

namespace Content.Story;

/// <summary>One motion within a slide.</summary>
/// <param name="Target">It rests at the middle of its parent, at its own size.</param>
/// <param name="At">Seconds after the slide's beginning.</param>
public readonly record struct StoryStep(Transform Target, TweenLibAnimationTypeEnum Type, float Amplitude, Ease Ease, float At, float Length);
