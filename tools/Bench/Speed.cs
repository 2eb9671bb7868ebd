using System.Globalization;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Profiles;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room.Profile;
using Client.Gameplay.Tower;
using Core.Patterns.Mediators;
using Core.Registry;
using Engine;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Players;
using Services.Profile;

namespace Bench;

/// <summary>How soon the game is there, and how smoothly it runs: in the window's first size and in the size for which it is drawn.</summary>
static class Speed
{
    static readonly (int Width, int Height)[] Sizes = [(540, 960), (1080, 1920)];

    public static void Measure()
    {
        string folder = Directory.CreateTempSubdirectory("quorin-bench").FullName;
        try
        {
            Start(folder);
            Furnish(folder);
            using (var game = new PlayedGame(folder))
                foreach (var (width, height) in Sizes) Measure(game, width, height);
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    /// <summary>Measures only the start. To compare two builds, run this several times for each, in turn.</summary>
    public static void MeasureStart()
    {
        string folder = Directory.CreateTempSubdirectory("quorin-bench").FullName;
        try { Start(folder); }
        finally { Directory.Delete(folder, recursive: true); }
    }

    static void Start(string folder)
    {
        using var game = new PlayedGame(folder);
        Write($"start: first picture after {game.FirstPicture:0.00} s, board playable after {game.Playable:0.00} s");
    }

    /// <summary>Saves the most there can be to see: a furnished room around a board full of houses, and the merge board's last level.</summary>
    static void Furnish(string folder)
    {
        using var game = new RunningGame(new DiskFolder(folder));
        game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.japan] =
            new(RoomIdEnum.japan, 1) { BuildStep = 13, RoomState = RoomStateEnum.InProgress };
        var registry = game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>();
        registry.SetInt(nameof(RegistryKeyEnum.TowerHeightLevelInt), 3);
        registry.SetBool(nameof(M2RegistryKeyEnum.M2EnabledBool), true);
        // Without this the merge board would keep showing hints, as it does for beginners.
        registry.SetInt(nameof(M2RegistryKeyEnum.M2MergesDoneInt), 100);
        game.Get<IProfileService>().GetProfileComponent<Merge2ProfileComponent>().CurrentLevelIndex = 15;
        var rents = game.Get<IRentService>();
        int number = 0;
        foreach (var group in Enum.GetValues<RentGroupEnum>()) rents.SetAllRentsByGroup(group, ++number % rents.MaxRentLevel + 1);
        game.Host.Engine.Quit();
    }

    static void Measure(PlayedGame game, int width, int height)
    {
        game.Resize(width, height);
        Write($"\n{width} x {height}");
        Measure(game, "board");
        game.Press("go_build");
        game.Until("build");
        Measure(game, "room");
        game.Press("close");
        game.Until("go_merge2");
        game.Press("go_merge2");
        game.Until("go_ringroll");
        Measure(game, "merge board");
        game.Press("go_ringroll");
        game.Until("roll_dice");
        MeasureTower(game);
        Write($"memory: {Environment.WorkingSet >> 20} MB, {GC.GetTotalMemory(forceFullCollection: true) >> 20} MB of them for the game's own objects");
    }

    /// <summary>While the highest slices are dropped.</summary>
    static void MeasureTower(PlayedGame game)
    {
        const int floors = 10;
        GlobalRegs.Regs.Need<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartTower, 1)], "bench"));
        game.Until(MediatorConsts.TowerDoSlice);
        var run = TowerActivity.Instance.GameplayController!;
        while (run.CurrentLevel < floors) Play(0);
        var times = FrameTimes.Of(Play);
        Write($"tower, floors {floors} to {run.CurrentLevel}: {times}{Details(times)}");
        run.Complete();
        game.Until("roll_dice");

        void Play(int frame)
        {
            if (run.State == TowerStateEnum.Playing && MathF.Abs(TowerEye.Offset(game.Scene) ?? 1) < 0.1f) run.Click();
            game.Frame();
        }
    }

    /// <summary>Once while the camera moves, so that all of it is drawn anew, and once while it rests.</summary>
    static void Measure(PlayedGame game, string place)
    {
        game.Run(3);
        var atRest = FrameTimes.Of(_ => game.Frame());
        var moving = FrameTimes.Of(frame =>
        {
            game.NudgeCamera(frame);
            game.Frame();
        });
        var bare = FrameTimes.Of(frame =>
        {
            // After seconds without a frame the game would think that the machine had slept, and draw everything anew.
            if (frame == 0) game.Frame();
            game.DrawTriangles();
        });
        Write($"{place}: {moving} (bare {bare.Median:0.0} ms){Details(moving)}");
        Write($"{place} at rest: {atRest}{Details(atRest)}");
    }

    static FormattableString Details(FrameTimes times) => $", 99 % within {times.Slow:0.0} ms, {times.Bytes:0} bytes allocated a frame";

    static void Write(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));
}
