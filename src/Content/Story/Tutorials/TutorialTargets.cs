using Content.Ui.Kit;
using Features.Tutorials;
using Services.WorldInteractions;

namespace Content.Story.Tutorials;

/// <summary>Marks what tutorials point at.</summary>
static class TutorialTargets
{
    public static readonly Action Nothing = static () => { };

    /// <param name="tap">
    /// What a tap on the tutorial does. Without it the element is pressed; <see cref="Nothing"/> for one that would only say the same once more, or take
    /// something away.
    /// </param>
    public static SceneObject ExplainedBy(this SceneObject element, TutorialFocusTargetTypeEnum tutorial, Action? tap = null)
    {
        var target = new TutorialFocusTargetView { FocusTargetId = tutorial };
        target.Clicked.AddListener(tap ?? element.Button().ExternalClick);
        target.BeforeMeasured.AddListener(() => element.GetInParents<StepsBack>()?.ComeBack());
        return element.With(target);
    }

    /// <summary>For a thing in the world that a tap on the tutorial taps too.</summary>
    public static TutorialFocusTargetView InWorld(SceneObject thing, TutorialFocusTargetTypeEnum tutorial)
    {
        var target = OnlySeenInWorld(tutorial);
        target.Clicked.AddListener(() => thing.Get<IClickable>()!.Click());
        return target;
    }

    /// <summary>For a thing in the world that would only say once more what the tutorial has just said.</summary>
    public static TutorialFocusTargetView OnlySeenInWorld(TutorialFocusTargetTypeEnum tutorial)
    {
        const TutorialFocusViewParamTypeEnum asSeen = TutorialFocusViewParamTypeEnum.WorldObject;
        return new() { FocusTargetId = tutorial, CoordType = asSeen, SizeType = asSeen };
    }
}
