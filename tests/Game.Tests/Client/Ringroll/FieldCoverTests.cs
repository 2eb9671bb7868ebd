using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.Ringroll.FieldCover;
using Engine;
using Gameplay.Currencies;

namespace Game.Tests.Client.Ringroll;

public sealed class FieldCoverTests : IDisposable
{
    readonly RunningGame _game = new(FolderWithLimit(3));
    readonly List<int> _clicks = [];

    public FieldCoverTests()
    {
        _game.Host.Run(2);
        Cover.CoverClicked += click => _clicks.Add(click.ClicksCount);
    }

    IFieldCoverController Cover => GameplayActivity.Instance.FieldCoverControllerInst!;

    int Riches => _game.Balance(GameCurrencyConsts.GOLD) + _game.Balance(GameCurrencyConsts.DICE);

    void Tap(float x, float z) => _game.Host.TapWorld(new(x, -0.29f, z));

    [Fact]
    public void TilesHideTheMiddleOfTheBoardAndPayForTaps()
    {
        var tiles = new List<RingrollCellCoverView>();
        GameplayActivity.Instance.SceneObject.GetAllInChildren(tiles);
        Assert.Equal(49, tiles.Count);
        Assert.All(tiles, tile => Assert.True(tile.ViewContainer.Position.Length() < 6));
        Assert.Equal(49, tiles.Select(tile => Vector3.Round(tile.Transform.Position * 10)).Distinct().Count());

        int before = Riches;
        Tap(0, 0);
        // The farthest corner, where the ray meets the tiles' own height.
        _game.Host.TapWorld(new(-3.599f, -0.39f, 3.599f));
        Assert.Equal((2, before + 2), (_clicks.Count, Riches));
        // What stands on a slot in front of the tiles belongs to the slot.
        _game.Host.TapWorld(new(1.6f, 0.3f, -4.1f));
        _game.Host.Run(0.3f);
        Assert.True(_game.Shows("Full batteries"));
        Tap(5, 0);
        Cover.SetInteractive(false);
        Tap(0, 0);
        Cover.SetInteractive(true);
        Cover.SetVisible(false, isInstant: true);
        Assert.All(tiles, tile => Assert.True(tile.ViewContainer.Position.Length() > 900));
        Tap(0, 0);
        Assert.Equal(2, _clicks.Count);
        Cover.SetVisible(true, isInstant: true);
        Assert.All(tiles, tile => Assert.True(tile.ViewContainer.Position.Length() < 6));
        Tap(1, 1);
        Assert.Equal([1, 2, 3], _clicks);

        Assert.False(_game.Shows("Nothing more here"));
        Tap(1, 1);
        _game.Host.Run(0.3f);
        Assert.True(_game.Shows("Nothing more here"));
        Assert.Equal((3, before + 3), (_clicks.Count, Riches));
        Assert.Empty(_game.Errors);
    }

    static MemoryFolder FolderWithLimit(int taps)
    {
        var folder = new MemoryFolder();
        folder.WriteConfig("FieldCoverClickConfig", $"{{\"maxClicksPerSession\":{taps}}}");
        return folder;
    }

    public void Dispose() => _game.Dispose();
}
