using Core.Events;
using Core.Registry;
using Core.UI.Popups;
using Core.UI.Tooltips;
using Engine;

namespace Game.Tests.Core.UI;

public sealed class TooltipsTests : IDisposable
{
    readonly UiGame _game = new(static catalogue =>
    {
        catalogue.AddTemplate("tooltips", "TooltipsCanvas", static () =>
        {
            var canvas = Canvas.Make("tooltips");
            return canvas.With(new TooltipsContainer { Container = canvas.Transform });
        }, "tooltips");
        catalogue.AddTemplate("tooltips", "tooltip_label", static () =>
        {
            var (label, view) = (new Label(), new TextOnlyTooltipView());
            view.TextUpdated.AddListener(text => label.Text = text);
            var tooltip = SceneObject.Ui("label").With(label, view);
            view.SizeChanged.AddListener(size => tooltip.Transform.LocalScale = size);
            tooltip.RectTransform!.Place(0, 0, 0, 0, 100, 40);
            return tooltip;
        }, "tooltips");
    });

    public void Dispose() => _game.Dispose();

    [Fact]
    public void ATooltipStandsAtItsPixelForItsTime()
    {
        var asked = new TextOnlyTooltipShowParams("No free cells", TooltipTypeEnum.label, new(100, 200, 0), 2, 1);
        for (int i = 0; i < 2; i++)
        {
            Show(asked);
            _game.Host.Frames(2);
            var tooltip = Shown().Single();
            Assert.Equal("No free cells", tooltip.Get<Label>()!.Text);
            Assert.Equal(1.6f, tooltip.Transform.LocalScale.X);
            Assert.Equal(new(100, 200, 0), tooltip.Transform.Position);
            _game.Host.Run(1);
            Assert.Empty(Shown());
        }
    }

    [Fact]
    public void ANewTooltipReplacesOthersOrMovesAside()
    {
        // Chance alone moves the next one up to 11 pixels, about as far as a single tooltip does.
        for (int i = 0; i < 3; i++) Show(new TextOnlyTooltipShowParams("one", TooltipTypeEnum.label, default, 1, 1));
        Show(new TextOnlyTooltipShowParams("two", TooltipTypeEnum.label, default, 1, 1, useOffsetByActiveTooltipsCount: true));
        _game.Host.Frames(2);
        Assert.Equal(4, Shown().Count);
        Assert.True(Shown()[3].Transform.Position.Length() > 11);

        Show(new TextOnlyTooltipShowParams("three", TooltipTypeEnum.label, default, 1, 1, hideOtherSameType: true));
        _game.Host.Frames(2);
        Assert.Equal("three", Shown().Single().Get<Label>()!.Text);
        _game.Host.Run(2);
        Assert.Empty(Shown());
    }

    [Fact]
    public void AnExplanationGoesWhenAPopupOpens()
    {
        Show(new TextOnlyTooltipShowParams("Collect the rent", TooltipTypeEnum.label, default, 1, 5));
        _game.Host.Frames(2);
        _game.Regs.Need<IEventBus>().Fire(new PopupGameEvents.PopupOpenedEvent("shop"));
        _game.Host.Frames(2);
        Assert.Empty(Shown());
    }

    void Show(TooltipShowParams args) => _game.Regs.Need<ITooltipsService>().ShowTooltip(args);

    List<SceneObject> Shown() => [.. _game.Host.Scene.Objects.Where(static thing => thing is { Name: "tooltip_label", ActiveInTree: true })];
}
