using System.Numerics;
using Core.RandomValues;
using Core.Utilities;
using Services.Configuration;
using Services.Database.PooledTemplates;

namespace Core.UI.Tooltips;

/// <summary>Shows short-lived labels over the game.</summary>
public interface ITooltipsService
{
    void ShowTooltip(TooltipShowParams args);
}

public sealed class TooltipsService(
    IConfigProxy<TooltipsConfig> config, ITemplatesPool templatesPool, IRandomService randomService, ILogsService logsService,
    string canvasTemplateName = "TooltipsCanvas", string tooltipTemplateLayout = "tooltip_{0}") : ITooltipsService, IAsyncInitializer
{
    readonly Dictionary<string, List<TooltipRegistration>> _activeTooltips = [];
    Task<ITooltipsContainer?>? _container;

    /// <summary>Loads the canvas, once. Tooltips that are asked for earlier wait for it.</summary>
    public Task InitAsync() => _container ??= LoadContainerAsync();

    public void ShowTooltip(TooltipShowParams args)
    {
        if (args.HideOtherSameType) HideAll(args.TooltipTypeString);
        ShowAsync(args).Forget();
    }

    async Task ShowAsync(TooltipShowParams args)
    {
        if (await (_container ??= LoadContainerAsync()) is not { } container) return;
        string name = tooltipTemplateLayout.FormatWith(args.TooltipTypeString);
        var instance = await templatesPool.GetInstanceAsync(name);
        if (instance?.Get<ITooltipView>() is not { } view)
        {
            logsService.Error($"There is no tooltip template {name}.");
            templatesPool.ReturnInstanceToPool(instance);
            return;
        }

        var place = GetOffset(args) + args.Coords * Canvas.UnitsPerPixel;
        view.SetParent(container.Container);
        // One that was used before would come up behind those that are still shown.
        instance.Transform.SetAsLastSibling();
        instance.Transform.LocalScale = Vector3.One;
        var registration = new TooltipRegistration(args.TooltipTypeString, view);
        ActiveOf(args.TooltipTypeString).Add(registration);
        view.Show(args, args.Size * config.Config.SizeMultiplier, place.ToVector2XY(), new(_ => Hide(registration)));
    }

    /// <summary>Moves it towards the middle of the screen, further the more tooltips are already shown, and a little in a random direction.</summary>
    Vector3 GetOffset(TooltipShowParams args)
    {
        if (!args.UseOffsetByActiveTooltipsCount) return Vector3.Zero;
        int count = 0;
        foreach (var tooltips in _activeTooltips.Values) count += tooltips.Count;
        var toCenter = ScreenUtils.CenterCoords - args.Coords;
        toCenter = toCenter.Length() > 0.00001f ? Vector3.Normalize(toCenter) : Vector3.Zero;
        var anywhere = randomService.GetRandomFloat2InCircleNormalized().ToVector3XYN();
        var settings = config.Config;
        return toCenter * (ScreenUtils.ScreenDiagonal * count * settings.OffsetMultiplier)
            + anywhere * (settings.RandomOffsetMultiplier * ScreenUtils.ScreenWidth);
    }

    public bool IsAnyShown(string tooltipType) => ActiveOf(tooltipType).Count > 0;

    void Hide(TooltipRegistration registration)
    {
        registration.MarkDisabled();
        var tooltips = ActiveOf(registration.TooltipTypeString);
        for (int i = tooltips.Count - 1; i >= 0; i--)
        {
            if (tooltips[i].IsActive) continue;
            templatesPool.ReturnInstanceToPool(tooltips[i].TooltipView.ThisSceneObject);
            tooltips.RemoveAt(i);
        }
    }

    public void HideAll(string tooltipType)
    {
        var tooltips = ActiveOf(tooltipType);
        for (int i = tooltips.Count - 1; i >= 0; i--)
        {
            tooltips[i].MarkDisabled();
            templatesPool.ReturnInstanceToPool(tooltips[i].TooltipView.ThisSceneObject);
        }
        tooltips.Clear();
    }

    List<TooltipRegistration> ActiveOf(string tooltipType)
    {
        if (!_activeTooltips.TryGetValue(tooltipType, out var tooltips)) _activeTooltips[tooltipType] = tooltips = [];
        return tooltips;
    }

    async Task<ITooltipsContainer?> LoadContainerAsync()
    {
        var canvas = await templatesPool.GetInstanceAsync(canvasTemplateName);
        if (canvas?.Get<ITooltipsContainer>() is { } container) return container;
        logsService.Error("[canvasObject is null]");
        return null;
    }
}

/// <summary>A tooltip that is shown.</summary>
public sealed class TooltipRegistration(string tooltipTypeString, ITooltipView tooltipView)
{
    public string TooltipTypeString { get; } = tooltipTypeString;
    public ITooltipView TooltipView { get; } = tooltipView;
    public bool IsActive { get; private set; } = true;

    public void MarkDisabled() => IsActive = false;
}

/// <summary>The canvas that all tooltips lie on.</summary>
public interface ITooltipsContainer
{
    Transform Container { get; }
}

public sealed class TooltipsContainer : SceneBehaviourEx, ITooltipsContainer
{
    public required Transform Container { get; init; }
}
