using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Profile;
using Engine;
using Services.Profile;

namespace Game.Tests.Client.Ringroll;

/// <summary>What happens on slots in the running game.</summary>
public sealed class SlotsOnBoardTests : IDisposable
{
    readonly MemoryFolder _folder = new();
    RunningGame _game;

    public SlotsOnBoardTests()
    {
        _game = new(_folder);
        _game.Host.Run(2);
    }

    RingrollProfileComponent Profile => _game.Get<IProfileService>().GetProfileComponent<RingrollProfileComponent>();

    /// <summary>Slots on which an item is to be seen.</summary>
    int[] Shown => [.. RingrollActivity.Instance.AllSlotsWithInslot
        .Where(slot => slot.SlotContainerViewModel.InnerItemContainer!.Container is { SceneObject.ActiveInTree: true, Children.Count: > 0 })
        .Select(slot => slot.SlotIndex)];

    [Theory]
    [InlineData(0.1f), InlineData(1.5f), InlineData(6)]
    public void A_charger_pays_once_whenever_the_game_ends(float endsAfter)
    {
        var charger = _game.Get<ChargerService>();
        for (int i = 0; i < 3; i++) charger.AddSlotIndex(8, 1);
        charger.CheckChargerCompleted();
        charger.CheckChargerCompleted();
        _game.Host.Run(endsAfter);
        if (endsAfter > 5) Assert.Equal(Profile.InnerItems.Keys.Order(), Shown);
        Assert.Empty(_game.Errors);

        _game.Host.Engine.Quit();
        _game.Dispose();
        _game = new(_folder);
        _game.Host.Run(2);
        Assert.Empty(Profile.Charges);
        Assert.Equal([4, 0], [Profile.InnerItems.Values.Count(item => item.ContentIdParsed == InSlotItemTypeEnum.Cherry1), _game.Get<ChargerService>().CurrentChargesCount]);
        Assert.Equal(Profile.InnerItems.Keys.Order(), Shown);
    }

    public void Dispose() => _game.Dispose();
}
