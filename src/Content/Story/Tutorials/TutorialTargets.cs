using Content.Ui.Kit;
using Features.Tutorials;
using Services.WorldInteractions;

namespace Content.Story.Tutorials;

/// <summary>Marks what tutorials point at.</summary>
static class TutorialTargets
{
    public static readonly Action Nothing = static () => { };

    /// <summary>A tap on the tutorial does what the element does.</summary>
    /// <param name="tap">Without it the element is pressed; <see cref="Nothing"/> for one that would only say the same once more.</param>
    /// <param name="leadsAway">The player stays until all is said about this place.</param>
    /// <param name="secondsToWatch">For what the tap does.</param>
    public static SceneObject ExplainedBy(
        this SceneObject element, TutorialFocusTargetTypeEnum tutorial, Action? tap = null, bool leadsAway = false,
        float secondsToWatch = 0)
    {
        var target = new TutorialFocusTargetView { FocusTargetId = tutorial, LeadsAway = leadsAway, SecondsToWatch = secondsToWatch };
        target.Clicked.AddListener(tap ?? element.Button().ExternalClick);
        target.BeforeMeasured.AddListener(() => element.GetInParents<StepsBack>()?.ComeBack());
        return element.With(target);
    }

    /// <summary>For a thing in the world that a tap on the tutorial taps too.</summary>
    /// <param name="secondsToWatch">For what the tap does.</param>
    public static TutorialFocusTargetView InWorld(SceneObject thing, TutorialFocusTargetTypeEnum tutorial, float secondsToWatch = 0)
    {
        var target = OnlySeenInWorld(tutorial, secondsToWatch);
        target.Clicked.AddListener(() => thing.Get<IClickable>()!.Click());
        return target;
    }

    /// <summary>For a thing in the world that would only say once more what the tutorial has just said.</summary>
    public static TutorialFocusTargetView OnlySeenInWorld(TutorialFocusTargetTypeEnum tutorial, float secondsToWatch = 0)
    {
        const TutorialFocusViewParamTypeEnum asSeen = TutorialFocusViewParamTypeEnum.WorldObject;
        return new() { FocusTargetId = tutorial, CoordType = asSeen, SizeType = asSeen, SecondsToWatch = secondsToWatch };
    }
}
