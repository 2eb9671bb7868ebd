using Content.Ui.Kit;
using Core.UI.Buttons;
using Features.Tutorials;
using Services.WorldInteractions;

namespace Content.Story.Tutorials;

/// <summary>Marks what tutorials point at.</summary>
static class TutorialTargets
{
    /// <param name="isToBeTapped">False when the tutorial only says what the element is for. A tap on it presses it all the same.</param>
    /// <param name="tap">What a tap does, if the element does not react to clicks.</param>
    /// <param name="waitsWhile">The tutorial waits while this is true, because the player has something better to do.</param>
    /// <param name="place">The part that stays bright, if that is neither the element itself nor its <see cref="Buttons.Whole"/>.</param>
    public static SceneObject ExplainedBy(
        this SceneObject element, TutorialFocusTargetTypeEnum tutorial, bool isToBeTapped = true, Action? tap = null, Func<bool>? waitsWhile = null,
        bool isRound = false, SceneObject? place = null)
    {
        var target = new TutorialFocusTargetView
        {
            FocusTargetId = tutorial, IsToBeTapped = isToBeTapped, WaitsWhile = waitsWhile, IsRound = isRound,
            Target = (place ?? element.Find("whole"))?.Transform,
        };
        target.Clicked.AddListener(tap ?? (() => element.Get<ButtonEx>()?.ExternalClick()));
        target.BeforeMeasured.AddListener(() => element.GetInParents<StepsBack>()?.ComeBack());
        return element.With(target);
    }

    /// <inheritdoc cref="ExplainedBy"/>
    public static TutorialFocusTargetView InWorld(SceneObject thing, TutorialFocusTargetTypeEnum tutorial, bool isToBeTapped = true)
    {
        const TutorialFocusViewParamTypeEnum asSeen = TutorialFocusViewParamTypeEnum.WorldObject;
        var target = new TutorialFocusTargetView { FocusTargetId = tutorial, IsToBeTapped = isToBeTapped, CoordType = asSeen, SizeType = asSeen };
        target.Clicked.AddListener(() => thing.Get<IClickable>()!.Click());
        return target;
    }
}
