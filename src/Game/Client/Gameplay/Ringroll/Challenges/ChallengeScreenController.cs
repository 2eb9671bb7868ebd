using Core.Coroutines;
using Core.Patterns.Mediators;
using Core.UI.Localization;
using Core.UI.Screens;
using Core.UI.Tooltips;
using Core.UI.Visibility;
using Core.Utilities;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Ringroll.Challenges;

/// <summary>Base of the challenges' screens, each with a button that tells the rule.</summary>
/// <param name="helpKey">The text of the rule.</param>
public abstract class ChallengeScreenController<T>(
    string helpKey, IRegs regs, ITemplatesPool provider, UIRootComponent? rootCanvas, string templateName, ICoroutineService coroutineService)
    : ActivityScreenController<T>(regs, provider, rootCanvas, templateName, coroutineService), IMediator
    where T : class, IActivityScreenView
{
    const float HelpDuration = 3;

    readonly ITooltipsService _tooltipsService = regs.Need<ITooltipsService>();

    public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId)
    {
        if (component is not ButtonMediatorComponent || !data.Is(MediatorCommandType.ButtonClicked)) return;
        if (componentId?.StringId == MediatorConsts.HelpButtonId)
        {
            // A player who reads the rule is about to play.
            CancelAutoskip();
            ShowTooltip(Regs.Need<ILocalizationService>().Get(helpKey), TooltipTypeEnum.label, size: 2, HelpDuration);
        }
        else OnButtonClicked(componentId?.StringId);
    }

    /// <summary>From now on the visit waits for the player.</summary>
    public abstract void CancelAutoskip();

    protected virtual void OnButtonClicked(string? buttonId) { }

    protected override void DoOnVisibilityChanged(VisibilityParams visibility)
    {
        base.DoOnVisibilityChanged(visibility);
        View?.SetVisible(visibility);
    }

    protected void ShowTooltip(string text, TooltipTypeEnum type, float size, float duration) =>
        _tooltipsService.ShowTooltip(new TextOnlyTooltipShowParams(
            text, type, new(ScreenUtils.RelativeScreenCoords(0.5f, 0.7f), 0), size, duration, hideOtherSameType: type == TooltipTypeEnum.label));
}
