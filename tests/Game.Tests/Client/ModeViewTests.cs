using System.Numerics;
using Client.Gameplay;
using Core.Utilities;
using Engine;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using static Game.Tests.Client.Merge2.OnMergeBoard;

namespace Game.Tests.Client;

public sealed class ModeViewTests
{
    [Theory]
    [InlineData(GameplayStateEnum.Merge2), InlineData(GameplayStateEnum.RoomBuild), InlineData(GameplayStateEnum.Tower), InlineData(GameplayStateEnum.LuckyBox)]
    public void EveryModeIsSeenFromItsOwnPlaceWhereverTheOneBeforeWasDraggedTo(GameplayStateEnum mode)
    {
        Assert.All(Visit(isDragged: true).Zip(Visit(isDragged: false)), static pixels => Assert.InRange(Vector2.Distance(pixels.First, pixels.Second), 0, 1));

        // The middle of the world and something beside it, there and back on the board.
        Vector2[] Visit(bool isDragged)
        {
            using var game = new RunningGame();
            game.Host.Run(2);
            return [.. See(() => Enter(game, mode)), .. See(() => Leave(game, mode))];

            Vector2[] See(Action go)
            {
                if (isDragged) Drag(game.Host);
                go();
                game.Host.Run(2);
                return [Pixel(Vector3.Zero), Pixel(new(3, 0, 0))];
            }
        }
    }

    /// <summary>A press on "Build" costs gold, and the button disappears where "Roll" comes up.</summary>
    [Fact]
    public void APressOnWhatIsGoingBuysNothing()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        game.Host.Tap("go_build");
        game.Host.Run(2);
        int gold = game.Balance("gold");
        var build = game.Host.Element("build")!.RectTransform!.ScreenRect.Center;
        game.Host.Tap("close");
        game.Host.TapAt(build);
        game.Host.Run(3);
        Assert.Equal(gold, game.Balance("gold"));
    }

    /// <summary>Until a still model is joined with the rest it is drawn like a moving one: the table's round shadow would darken its tiles.</summary>
    [Fact]
    public void WhatStandsStillThrowsNoRoundShadow()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        Assert.All(game.Host.Engine.World.Models.Where(static view => view.IsStill), static view => Assert.Equal(0, view.ShadowRadius));
    }

    /// <summary>Drags far and lets go in motion, so that the world still glides when the next mode begins.</summary>
    static void Drag(TestHost host)
    {
        host.Platform.Devices.Next.Wheel = 3;
        host.Press(Screen.Size / 2);
        for (int i = 1; i <= 20; i++) host.MovePointer(Screen.Size / 2 + new Vector2(8, -8) * i);
        host.Release();
    }

    static Vector2 Pixel(Vector3 point) => Camera.Active!.WorldToScreen(point).ToVector2XY();

    static void Enter(RunningGame game, GameplayStateEnum mode)
    {
        if (mode is GameplayStateEnum.Merge2) Switch(game, GameplayStateCommandEnum.SwitchToMerge2);
        else if (mode is GameplayStateEnum.RoomBuild) Switch(game, GameplayStateCommandEnum.SwitchToBuild);
        else
        {
            var start = mode is GameplayStateEnum.Tower ? RewardActionTypeEnum.StartTower : RewardActionTypeEnum.StartLuckyBox;
            game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(start, 1)], "slot"));
        }
    }

    static void Leave(RunningGame game, GameplayStateEnum mode)
    {
        var hub = GameplayActivity.Instance;
        Assert.Equal(mode, hub.GameplayStateMachine!.CurrentState);
        if (mode is GameplayStateEnum.Tower) hub.TowerActivityInst!.RequestExit();
        else if (mode is GameplayStateEnum.LuckyBox) hub.LuckyBoxActivityInst!.RequestExit();
        else Switch(game, GameplayStateCommandEnum.SwitchToRingroll);
    }
}
