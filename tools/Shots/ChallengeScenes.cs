using System.Numerics;
using Client.Gameplay.Ringroll;
using Content.Challenges.Screens;
using Content.Models;
using Content.Models.Board;
using Content.Models.Challenges;
using Core.Registry;
using Core.UI.Tooltips;
using Engine;
using Loaf = Content.Models.Challenges.Tower;

namespace Shots;

/// <summary>The small modes in the middle of the dice board.</summary>
static class ChallengeScenes
{
    const float Ground = Table.CoverHeight + 0.16f;

    public static void Tower()
    {
        BoardScene.Build();
        Bread();
    }

    static void Bread()
    {
        World.Camera(new Vector3(0, 1.7f, 0), 17);
        for (int i = 0; i < 7; i++) World.Show(Slice(2 - i * 0.07f, 2 - i / 2 * 0.1f),
            new(i * 0.03f, Ground + i * Loaf.Height, -i * 0.02f));
        World.Show(Slice(1.55f, 1.7f), new(-1.5f, Ground + 2.8f, 0.1f), isStill: false);
    }

    /// <summary>In the running game, with all controls.</summary>
    public static void TowerScreen() => OnBoard(static () =>
    {
        Bread();
        var screen = new TowerScreen();
        screen.ShowReward("+70<sprite name=gold>");
        screen.ShowMultiplier("x2");
        screen.ShowFloors("7 / 10");
        screen.ShowPrecision("94.25%");
        screen.ShowBest("97.50%");
        screen.ShowCountdown(0.7f);
        return screen.Element;
    }, static regs => regs.Resolve<ITooltipsService>()!.ShowTooltip(
        new TextOnlyTooltipShowParams("+10 (100%)", TooltipTypeEnum.reward, new(Screen.Width * 0.5f, Screen.Height * 0.7f, 0), 2, 0.9f)));

    public static void LuckyBoxScreen() => OnBoard(static () =>
    {
        Eggs(held: 4, open: 2);
        var screen = new LuckyBoxScreen();
        screen.ShowProgress("2/3");
        screen.ShowMultiplier("x2");
        screen.ShowCountdown(0.4f);
        screen.Cells[0].Show("dices", "+10", 0xC4E8FF);
        screen.Cells[0].ShowStars(2);
        screen.Cells[1].Show("cherry1", "+3", 0xFFD3DA);
        screen.Cells[1].ShowStars(3);
        Tweens.After(0.1f, () =>
        {
            for (int i = 0; i < 2; i++) screen.Cells[i].Element.Get<Animator>()!.Play("Done");
        });
        return screen.Element;
    }, static _ => { });

    static void OnBoard(Func<SceneObject> build, Action<IRegs> after) => GameScene.Run(regs =>
    {
        regs.Resolve<IRingrollActivity>()!.ActivityScreenController.SetVisible(new(false));
        Canvas.Make("challenge", 50).Holding(build());
        Tweens.After(0.6f, () => after(regs));
    }, 1.5f);

    /// <summary>One of any size, put together as the game does it.</summary>
    static Shape Slice(float width, float depth)
    {
        const float border = Loaf.Border;
        float x = width - 2 * border, z = depth - 2 * border;
        return Forms.Join(
            Loaf.Centre().Scale(x, 1, z),
            Forms.Many(4, side => Loaf.Side().Scale(side % 2 == 0 ? x : z, 1, 1).At(0, 0,
                -(side % 2 == 0 ? depth : width) / 2 + border / 2).Turn(side * 90)),
            Forms.Join(new[] { (-1, -1, 0), (-1, 1, 90), (1, 1, 180), (1, -1, 270) }.Select(c => Loaf.Corner().Turn(c.Item3)
                .At(c.Item1 * (width - border) / 2, 0, c.Item2 * (depth - border) / 2))));
    }

    public static void LuckyBox()
    {
        BoardScene.Build();
        Eggs(4);
    }

    /// <param name="held">The egg that has been taken.</param>
    /// <param name="open">How many are gone.</param>
    static void Eggs(int held, int open = 0)
    {
        World.Camera(new Vector3(0, 0.6f, 0), 22);
        World.Show(LuckyNest.Nest(), new(0, Ground, 0));
        for (int i = open; i < 9; i++)
            World.Show(LuckyNest.Egg(LuckyNest.Colours[i]), new((i % 3 - 1) * 1.55f, i == held ? 2 : Ground + 0.3f, (i / 3 - 1) * 1.55f), isStill: false);
    }
}
