using System.Numerics;
using Core.UI.Localization;
using Core.UI.Screens;
using Core.Utilities;
using Services.Commands;
using Services.Configuration;
using Services.Database.PooledTemplates;

namespace Features.Tutorials;

public interface ITutorialOverlayService
{
    /// <summary>Takes the place of a tutorial that is still shown; that one fails.</summary>
    void ShowFocus(TutorialShowParams args);

    /// <inheritdoc cref="ITutorialService.IsToBeSeen"/>
    bool? IsToBeSeen(TutorialIdEnum id);

    /// <summary>Creates the screen in advance, so that a tutorial appears at once, before the player begins something else.</summary>
    Task PrepareAsync();

    /// <summary>A later one of the same id takes the place of an earlier one.</summary>
    void RegisterFocusTarget(ITutorialFocusTargetView view);

    void UnregisterFocusTarget(ITutorialFocusTargetView view);
}

/// <param name="FocusPrefabName">The template of the screen.</param>
/// <param name="FocusShowDuration">Seconds.</param>
public sealed record TutorialOverlayConfig(string FocusPrefabName, float FocusShowDuration);

/// <summary>Darkens the whole interface except for one thing. A tap there does the same as a tap on the thing itself.</summary>
public sealed class TutorialOverlayService : ITutorialOverlayService
{
    /// <summary>Seconds for which the player can look at what the tap has done.</summary>
    const float SecondsToLook = 1;

    /// <summary>Pixels from its old place at which a target counts as moved, and pixels in one frame below which it stands still again.</summary>
    const float Moved = 6, Still = 0.4f;

    /// <summary>To the right and upwards, as the player sees the board.</summary>
    static readonly Vector3 Beside = new(3, 3, 3);

    readonly Dictionary<int, ITutorialFocusTargetView> _targets = [];
    readonly IConfigProxy<TutorialOverlayConfig> _config;
    readonly ITemplatesPool _screens;
    readonly UIRootComponent _root;
    readonly ILocalizationService _localization;
    readonly IGameCommandsService _commands;
    readonly ILogsService _logs;

    TutorialShowParams? _current;
    SceneObject? _screen;
    ITutorialFocusTargetView? _shownTarget;
    Vector2 _placedFor, _lastPlace;
    bool _isMoving;

    public TutorialOverlayService(
        IConfigProxy<TutorialOverlayConfig> config, ITemplatesPool screens, UIRootComponent root, IEngineLifecycle lifecycle,
        ILocalizationService localization, IGameCommandsService commands, ILogsService logsService)
    {
        (_config, _screens, _root, _localization, _commands, _logs) = (config, screens, root, localization, commands, logsService);
        lifecycle.FrameTick += _ => Follow();
    }

    public void RegisterFocusTarget(ITutorialFocusTargetView view) => _targets[(int)view.FocusTargetId] = view;

    public void UnregisterFocusTarget(ITutorialFocusTargetView view)
    {
        if (_targets.GetValueOrDefault((int)view.FocusTargetId) == view) _targets.Remove((int)view.FocusTargetId);
    }

    public async Task PrepareAsync() => _screens.ReturnInstanceToPool(await _screens.GetInstanceAsync(_config.Config?.FocusPrefabName));

    public bool? IsToBeSeen(TutorialIdEnum id)
    {
        if (!Enum.IsDefined((TutorialFocusTargetTypeEnum)id)) return true;
        if (!_targets.TryGetValue((int)id, out var target)) return null;
        if (!target.IsVisible || target.IsOutOfTurn) return false;
        var info = target.GetTargetInfo();
        return target.IsToBeTapped && info.Target is RectTransform
            ? UiPointer.Reaches(info.Target.SceneObject)
            : GetSeen(info) is { Width: > 0 } seen && Screen.SafeArea.Contains(seen.Center);
    }

    public void ShowFocus(TutorialShowParams args)
    {
        var replaced = _current;
        HideTutorial();
        _current = args;
        replaced?.Fail(new CommonFailArgs(FailReasonEnum.NotAvailable, $"{args} takes its place"));
        ShowAsync(args).Forget();
    }

    public void HideTutorial()
    {
        (_current, _shownTarget) = (null, null);
        if (!_screen.Exists()) return;
        _screen.Get<ITutorialFocusScreenView>()!.Dispose();
        _screens.ReturnInstanceToPool(_screen);
        _screen = null;
    }

    async Task ShowAsync(TutorialShowParams args)
    {
        try
        {
            var target = _targets.GetValueOrDefault((int)args.TutorialId) ?? throw new InvalidOperationException("Tutorial focus target not found");
            string name = _config.Config!.FocusPrefabName;
            var made = await _screens.GetInstanceAsync(name);
            if (_current != args)
            {
                _screens.ReturnInstanceToPool(made);
                return;
            }
            _screen = made ?? throw new InvalidOperationException($"Tutorial focus template not found {name}");
            var screen = made.Get<ITutorialFocusScreenView>() ?? throw new InvalidOperationException($"The template {name} is no focus screen.");
            screen.SetParent(_root.ContainerTransform);
            (made.Transform.LocalScale, made.Transform.LocalPosition) = (Vector3.One, Vector3.Zero);
            made.RectTransform!.Fill();
            screen.PreInit();
            if (!TryPlace(screen, target))
            {
                _logs.Warning($"{args} comes too late: the player has gone on.");
                HideTutorial();
                args.Fail(new CommonFailArgs(FailReasonEnum.NotAvailable, "Tutorial focus target is not to be seen"));
                return;
            }
            _shownTarget = target;
            screen.SetCloseButtonAction(isMeant => Finish(args, target, isMeant));
            screen.SetInfoText(_localization.Get(args.TutorialId.ToString()));
            screen.SetHandVisible(target.IsToBeTapped);
            screen.SetRound(target.IsRound);
            screen.StartShowAnimation(_config.Config!.FocusShowDuration);
        }
        catch (Exception error)
        {
            _logs.Exception($"{args} can't be shown: {error.Message}", error);
            if (_current != args) return;
            HideTutorial();
            args.Fail(new CommonFailArgs(FailReasonEnum.LoadFailed, error.Message));
        }
    }

    /// <summary>A tap beside the target only means that the player has read the text.</summary>
    void Finish(TutorialShowParams args, ITutorialFocusTargetView target, bool isMeant)
    {
        HideTutorial();
        _commands.LetLook(SecondsToLook);
        try
        {
            if (isMeant) target.DoOnClicked();
        }
        finally
        {
            args.Success();
        }
    }

    /// <summary>The target may still be moving, or the window may change its shape. A target that only pulsates has not moved.</summary>
    void Follow()
    {
        if (_shownTarget is not { IsVisible: true } target) return;
        var place = GetPlace(target.GetTargetInfo().Target);
        _isMoving = Vector2.Distance(place, _isMoving ? _lastPlace : _placedFor) > (_isMoving ? Still : Moved);
        _lastPlace = place;
        if (_isMoving) TryPlace(_screen!.Get<ITutorialFocusScreenView>()!, target);
    }

    /// <summary>
    /// The corner of a UI element, or a point beside an object in the world. It also moves when the target's visible size changes. It counts from the
    /// middle of the screen, as the place of the focus does: in a window of another shape, a target near the edge may keep its distance from that.
    /// </summary>
    static Vector2 GetPlace(Transform thing)
    {
        var seen = thing is RectTransform element ? element.ScreenRect.Max : Camera.Active?.WorldToScreen(thing.Position + Beside).ToVector2XY() ?? default;
        return seen - Screen.Size / 2;
    }

    /// <summary>False when the target can't be seen.</summary>
    bool TryPlace(ITutorialFocusScreenView screen, ITutorialFocusTargetView target)
    {
        target.Rebuild();
        var info = target.GetTargetInfo();
        _placedFor = GetPlace(info.Target);
        var seen = GetSeen(info);
        var size = info.SizeType == TutorialFocusViewParamTypeEnum.ByNormalizedScreen ? new(info.CustomSizeByNormalizedWidth * Screen.Width) : seen.Size;
        var middle = info.CoordType == TutorialFocusViewParamTypeEnum.ByNormalizedScreen
            ? Screen.Size / 2 * (Vector2.One + info.CustomFocusNormalizedCoords) : seen.Center;
        if (!target.IsVisible || size == default) return false;
        screen.SetFocusAreaSize(new(middle, 0), size * info.SizeMultiplier * Canvas.UnitsPerPixel);
        return true;
    }

    static Rect GetSeen(FocusTargetViewInfo info) =>
        info.SizeType == TutorialFocusViewParamTypeEnum.WorldObject || info.CoordType == TutorialFocusViewParamTypeEnum.WorldObject
            ? SeenByCamera(info.Target) : (info.Target as RectTransform)?.ScreenRect ?? default;

    /// <summary>The rectangle around all models of a thing, in pixels.</summary>
    static Rect SeenByCamera(Transform thing)
    {
        if (Camera.Active is not { } camera) return default;
        var models = new List<ModelView>();
        thing.SceneObject.GetAllInChildren(models);
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var model in models)
        {
            if (model.WorldBounds is not { } bounds) continue;
            for (int corner = 0; corner < 8; corner++)
            {
                var seen = camera.WorldToScreen(new(
                    (corner & 1) == 0 ? bounds.Min.X : bounds.Max.X, (corner & 2) == 0 ? bounds.Min.Y : bounds.Max.Y,
                    (corner & 4) == 0 ? bounds.Min.Z : bounds.Max.Z));
                (min, max) = (Vector2.Min(min, seen.ToVector2XY()), Vector2.Max(max, seen.ToVector2XY()));
            }
        }
        return min.X > max.X ? default : new(min, max - min);
    }
}
