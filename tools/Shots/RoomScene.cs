using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Client.Gameplay.RoomBuild.Room.Profile;
using Content.Models.Rooms;
using Core.Registry;
using Engine;
using Gameplay.Currencies;
using Services.DateTimes;
using Services.Profile;

namespace Shots;

/// <summary>Room building in the running game.</summary>
static class RoomScene
{
    /// <param name="step">How far the room is: at 1 nothing is built.</param>
    public static void Build(int step, RoomStateEnum state = RoomStateEnum.InProgress)
    {
        GameScene.Start();
        // The services are there then, the room is not shown yet.
        Tweens.After(0.1f, () => GlobalRegs.Regs.Need<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.japan] =
            new(RoomIdEnum.japan, 1) { BuildStep = step, RoomState = state });
        Tweens.After(1, () => GameScene.Press("go_build"));
    }

    /// <summary>A finished room, in room building or around the dice board.</summary>
    /// <param name="number">Counted from 0, in the order in which they are played.</param>
    public static void Finished(int number, bool isBoard)
    {
        GameScene.Start();
        FinishAll(number);
        if (!isBoard) Tweens.After(1, () => GameScene.Press("go_build"));
    }

    /// <summary>To be called when the game starts: the services are there a moment later, and look then for the room to show.</summary>
    /// <param name="current">The room that the player is in, counted from 0.</param>
    public static void FinishAll(int current = 0) => Tweens.After(0.04f, () =>
    {
        var rooms = GlobalRegs.Regs.Need<IRoomService>();
        var saved = GlobalRegs.Regs.Need<IProfileService>().GetProfileComponent<RoomProfileComponent>();
        foreach (var (i, design) in RoomDesigns.All.Index())
        {
            var id = Enum.Parse<RoomIdEnum>(design.Name);
            saved.Rooms[id] = new(id, i + 1) { BuildStep = rooms.GetRoomConfig(id)!.MaxBuildStep, RoomState = RoomStateEnum.Done };
            if (i == current) saved.CurrentRoomId = id;
        }
    });

    /// <summary>The next step can't be paid.</summary>
    public static void WithoutGold()
    {
        Build(8);
        Tweens.After(0.2f,
            () => GlobalRegs.Regs.Need<IGameCurrencyService>().ResetValue(new(GameCurrencyConsts.GOLD, 0, BalanceChangeTypeEnum.SetZero, "shot")));
    }

    /// <summary>The finished room's moment, after four seconds.</summary>
    public static void Collect()
    {
        Build(15, RoomStateEnum.GetRewards);
        Tweens.After(4, () => GameScene.Press("complete"));
    }

    /// <summary>Leaves the finished room after three seconds.</summary>
    public static void GoOn()
    {
        Build(15, RoomStateEnum.Done);
        Tweens.After(3, () => GameScene.Press("next room"));
    }

    /// <summary>A finished room before a present hides there again.</summary>
    public static void AwaitPrize()
    {
        Build(15, RoomStateEnum.Done);
        Tweens.After(0.2f, () =>
        {
            var profile = GlobalRegs.Regs.Need<IProfileService>();
            profile.GetProfileComponent<RegistryProfileComponent>().ChangeInt(nameof(RegistryKeyEnum.HiddenPrizeCollected), 1);
            profile.GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.japan].LastRechargeTimestamp =
                (int)GlobalRegs.Regs.Need<IDateTimeService>().NowTimestamp - 1070;
        });
    }

    /// <summary>It is searched for after four seconds, and opened after six.</summary>
    public static void FindPrize()
    {
        Build(15, RoomStateEnum.Done);
        Tweens.After(4, () => GameScene.Press("find_prize"));
        Tweens.After(6, () => EngineHost.Current.Scene.Objects.Select(thing => thing.Get<HiddenPrize3DView>()).First(view => view is not null)!.Click());
    }

    /// <summary>From the run-down room to the finished one: a step is bought every four seconds, and the room completed at the end.</summary>
    public static void BuyAll()
    {
        Build(1);
        Tweens.After(0.2f, () =>
        {
            var currencies = GlobalRegs.Regs.Need<IGameCurrencyService>();
            foreach (string currency in (string[])[GameCurrencyConsts.GOLD, GameCurrencyConsts.KEY])
                currencies.ChangeBalance(new(currency, 5000, BalanceChangeTypeEnum.Deposit, "shot"));
        });
        for (int step = 2; step <= 15; step++) Tweens.After(4 * (step - 1), () => GameScene.Press("build"));
        Tweens.After(60, () => GameScene.Press("complete"));
    }
}
