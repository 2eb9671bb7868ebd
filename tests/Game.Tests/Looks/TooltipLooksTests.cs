using System.Numerics;
using Core.UI.Tooltips;
using Engine;

namespace Game.Tests.Looks;

public sealed class TooltipLooksTests : IDisposable
{
    readonly RunningGame _game = new();

    [Fact]
    public void ATooltipIsSeenWhereItIsAskedForAlsoWhenItIsUsedAgain()
    {
        for (int i = 0; i < 3; i++)
        {
            var place = new Vector2(Screen.Width * (0.3f + 0.2f * i), Screen.Height * 0.6f);
            _game.Get<ITooltipsService>().ShowTooltip(new TextOnlyTooltipShowParams("+30", TooltipTypeEnum.label, new(place, 0), 2, 0.8f));
            _game.Host.Frames(20);
            Assert.Equal(0, Vector2.Distance(place, _game.Host.Element("plate")!.RectTransform!.ScreenRect.Center), 1f);
            _game.Host.Run(1);
        }
    }

    public void Dispose() => _game.Dispose();
}
