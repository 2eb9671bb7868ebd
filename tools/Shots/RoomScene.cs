using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room.Profile;
using Content.RoomBuild;
using Core.Registry;
using Core.UI.Buttons;
using Engine;
using Gameplay.Currencies;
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
        Tweens.After(0.1f, () => GlobalRegs.Regs.Resolve<IProfileService>()!.GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.japan] =
            new(RoomIdEnum.japan, 1) { BuildStep = step, RoomState = state });
        Tweens.After(1, () => Press("go_build"));
    }

    /// <summary>Leaves the finished room after three seconds.</summary>
    public static void GoOn()
    {
        Build(15, RoomStateEnum.Done);
        Tweens.After(3, () => Press("next room"));
    }

    /// <summary>A finished room with the present that hides there now and then.</summary>
    /// <param name="isThere">It can be found; else it is still awaited.</param>
    public static void Prize(bool isThere)
    {
        Build(15, RoomStateEnum.Done);
        Tweens.After(1.8f, () =>
        {
            var place = Named("prize").First(thing => thing.RectTransform != null);
            place.SetActive(true);
            var panel = place.GetInChildren<HiddenPrizePanel>()!;
            (panel.Waiting.Alpha, panel.Ready.Alpha) = isThere ? (0, 1) : (1, 0);
            panel.TimeLeft.Share = 0.7f;
            panel.Time.SetText("00:42:10");
            if (!isThere) return;
            var present = new Template("HiddenPrizeView", HiddenPrize.Make).Make();
            present.Transform.Position = Named("prize_0").First().Transform.Position;
        });
    }

    /// <summary>From the run-down room to the finished one: a step is bought every four seconds, and the room completed at the end.</summary>
    public static void BuyAll()
    {
        Build(1);
        Tweens.After(0.2f, () =>
        {
            var currencies = GlobalRegs.Regs.Resolve<IGameCurrencyService>()!;
            foreach (string currency in (string[])[GameCurrencyConsts.GOLD, GameCurrencyConsts.KEY])
                currencies.ChangeBalance(new(currency, 5000, BalanceChangeTypeEnum.Deposit, "shot"));
        });
        for (int step = 2; step <= 15; step++) Tweens.After(4 * (step - 1), () => Press("build"));
        Tweens.After(60, () => Press("complete"));
    }

    static IEnumerable<SceneObject> Named(string name) => EngineHost.Current.Scene.Objects.Where(thing => thing.Name == name);

    static void Press(string name) =>
        EngineHost.Current.Scene.Objects.Where(thing => thing.Name == name)
            .Select(thing => thing.Get<ButtonEx>()).First(button => button != null)!.ExternalClick();
}
