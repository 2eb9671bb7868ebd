using Content.Ui.Kit;
using Core.Registry;
using Core.UI.Fly;
using Core.UI.Tooltips;
using Engine;

namespace Shots;

/// <summary>What the game tells the player in passing.</summary>
static class FeedbackScenes
{
    const float JustBefore = 1.8f;

    public static void Tooltips() => GameScene.Run(static regs =>
    {
        var tooltips = regs.Resolve<ITooltipsService>()!;
        float width = Screen.Width, height = Screen.Height;
        Note("No free cells", 0.5f, 0.75f, 2);
        Note("Bring the keys home\nto open the next room", 0.5f, 0.62f, 2);
        // At the edge it moves aside.
        Note("Shop", 1, 0.5f, 3);
        tooltips.ShowTooltip(new TextOnlyTooltipShowParams("+120<sprite name=gold>", TooltipTypeEnum.reward, new(width * 0.3f, height * 0.4f, 0), 2.5f, 2));
        tooltips.ShowTooltip(new AnimationOnlyTooltipShowParams(TooltipTypeEnum.charger, new(width * 0.7f, height * 0.35f, 0), 3, 2));
        tooltips.ShowTooltip(new SpriteOnlyTooltipShowParams("shield_animation", TooltipTypeEnum.sprite, new(width * 0.5f, height * 0.2f, 0), 3, 2));

        void Note(string text, float x, float y, float size) =>
            tooltips.ShowTooltip(new TextOnlyTooltipShowParams(text, TooltipTypeEnum.label, new(width * x, height * y, 0), size, 2));
    }, JustBefore);

    public static void Flying() => GameScene.Run(static regs =>
    {
        Canvas.Make("counters").Holding(
            Counters.Balance("gold", FlyAttractorTypeEnum.gold, 290).Put(0, 1, 200, -92), Counters.Balance("dice", FlyAttractorTypeEnum.dice, 240).Put(1, 1, -200, -92));
        Fly(regs, "gold", 1500, 0.5f);
        Fly(regs, "dice", 7, 0.4f);
    }, JustBefore);

    static void Fly(IRegs regs, string currency, int amount, float height) => regs.Resolve<IFlyService>()!.Fly(new(
        currency, "balance_" + currency, currency, null, currency, amount, null, new(Screen.Width * 0.5f, Screen.Height * height, 0), Duration: 1.2f));
}
