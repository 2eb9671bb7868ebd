using Content.Ui.Kit;
using Features.Tutorials;
using Services.WorldInteractions;

namespace Content.Story.Tutorials;

/// <summary>Marks what tutorials point at.</summary>
static class TutorialTargets
{
    /// <summary>A tap on the tutorial does what the element does.</summary>
    /// <param name="tap">Without it the element is pressed.</param>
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

    /// <summary>For a thing in the world.</summary>
    public static TutorialFocusTargetView InWorld(SceneObject thing, TutorialFocusTargetTypeEnum tutorial)
    {
        const TutorialFocusViewParamTypeEnum asSeen = TutorialFocusViewParamTypeEnum.WorldObject;
        var target = new TutorialFocusTargetView { FocusTargetId = tutorial, CoordType = asSeen, SizeType = asSeen };
        target.Clicked.AddListener(() => thing.Get<IClickable>()!.Click());
        return target;
    }
}
