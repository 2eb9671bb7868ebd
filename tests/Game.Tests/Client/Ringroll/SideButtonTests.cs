using Content.Ui.Kit;
using Core.Logging;
using Core.UI.Screens;
using Services.Database.DbContext;

namespace Game.Tests.Client.Ringroll;

public sealed class SideButtonTests : IDisposable
{
    readonly RunningGame _game = new();
    int _taps;

    /// <summary>The button of the piggy bank is made after the board, that of an offer long before.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFeaturesButtonComesToTheBoardWhicheverIsThereFirst(bool isBoardFirst)
    {
        _game.Host.Engine.Catalogue.AddTemplate("buttons", "Pig_Button", static () => SideButton.Make("pig", "pig"), "pig_buttons");
        _game.Get<IGameUIService>().TryGetContainer(nameof(ContainerIdEnum.RingrollRight), out var column);
        var containers = new GameUIService();
        if (isBoardFirst) containers.RegisterContainer(column!, nameof(ContainerIdEnum.RingrollRight));
        var button = new CTAButton(
            new() { ContainerId = "ringrollright", PrefabName = "Pig_Button", DatabaseLabels = ["pig_buttons"] }, containers,
            _game.Get<IDatabaseService>(), _game.Get<ILogsService>(), shown => shown.Get<SideButton>()!.Button.Clicked += () => _taps++);
        if (!isBoardFirst) containers.RegisterContainer(column!, nameof(ContainerIdEnum.RingrollRight));
        _game.Host.Run(2);
        _game.Host.Tap("pig");
        Assert.Equal(1, _taps);

        button.Dispose();
        _game.Host.Frame();
        Assert.Null(_game.Host.Element("pig"));
        Assert.Empty(_game.Errors);
    }

    public void Dispose() => _game.Dispose();
}
