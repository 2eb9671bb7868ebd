using Content.Models;
using Content.Models.Rooms;
using Content.Ui.Chapters;
using Content.Ui.DailyBonus;
using Core.Registry;
using Core.UI.Buttons;
using Core.UI.Popups;
using Engine;
using Features.GameTasks;
using Features.Offers;
using Features.PiggyBank;
using Features.PlayerLevels;
using Gameplay.Currencies;
using Services.Profile;

namespace Shots;

/// <summary>Windows over the board, filled with examples.</summary>
static class WindowScenes
{
    /// <summary>One is taken, one can be, one is not done yet.</summary>
    public static void Tasks() => Tasks(static day =>
    {
        foreach (var (id, done) in new[] { ("ArriveAtSlotRent", 6), ("ArriveAtSlotGo", 2), ("BuildRoomSteps", 3) })
            day.AllTaskItemModels.First(task => task.Id == id).ChangeProgress(done);
        day.ChangeGroupProgressPoints(4);
        day.SetItemTaken("ArriveAtSlotGo", GameTaskStateEnum.Taken);
    });

    /// <param name="isPrizeTaken">Nothing is left to do today.</param>
    public static void TasksDone(bool isPrizeTaken) => Tasks(day =>
    {
        foreach (var task in day.AllTaskItemModels)
        {
            task.ChangeProgress(task.Config.TargetValue);
            task.SetTaken();
        }
        day.ChangeGroupProgressPoints(100);
        if (isPrizeTaken) day.SetCheckpointState(0, GameTaskCheckpointStateEnum.taken);
    });

    static void Tasks(Action<TasksGroupModel> play) => GameScene.Run(regs =>
    {
        var tasks = regs.Resolve<IGameTasksService>()!;
        var day = tasks.GetGroupModel(GameTaskGroupEnum.Day)!;
        day.Data.Tasks = ((string[])["ArriveAtSlotRent", "ArriveAtSlotGo", "BuildRoomSteps"])
            .ToDictionary(static id => id, static id => new GameTaskItemData { TaskId = id, State = GameTaskStateEnum.InProgress });
        play(day);
        tasks.OpenTasksPopup();
    }, at: 2);

    /// <param name="level">Of the player.</param>
    /// <param name="experience">Towards the next one.</param>
    public static void Levels(int level, int experience) => GameScene.Run(regs =>
    {
        BoardHudScenes.SetLevel(regs, level, experience);
        regs.Resolve<IPopupsService>()!.ShowPopup(new PlayerLevelPopupId(), new PlayerLevelPopupOpenParams());
    }, at: 1);

    /// <summary>The next level is taken three seconds after the start.</summary>
    public static void LevelUp()
    {
        Levels(level: 0, experience: 20);
        Tweens.After(3, static () => EngineHost.Current.Scene.Find("take")!.Get<ButtonEx>()!.ExternalClick());
    }

    public static void DailyBonus()
    {
        (string Icon, string Count, string Day)[] days =
        [
            ("gold", "+100", ""), ("dice", "+30", ""), ("gold", "+10000", ""), ("dice", "+40", Words.Of("DAILYBONUS_DAY_TITLE_TODAY")),
            ("gold", "+25000", Words.Of("DAILYBONUS_DAY_TITLE_TOMORROW")),
            ("dice", "+50", "05.03"), ("gold", "+35000", "06.03"), ("dice", "+100", "08.03"), ("gold", "+100000", "11.03"),
        ];
        SceneObject[] tiles = [];
        PopupLooks.Show(() => new DailyBonusWindow(tiles = [.. days.Select(static _ => DayTile.Make())]), static (made, view) => made.Make(view));
        for (int i = 0; i < tiles.Length; i++)
        {
            var tile = tiles[i].Get<DayTile>()!;
            tile.Icon.Sprite = Sprite(days[i].Icon);
            tile.Count.SetText(days[i].Count);
            tile.Day.SetText(days[i].Day);
            tile.ReadyFrame.SetActive(i <= 3);
            tile.ClaimedMark.SetActive(i < 3);
            tile.Reward.SetActive(i >= 3);
            tile.DayGroup.Alpha = i < 3 ? 0 : 1;
            tile.Button.IsInteractive = i == 3;
        }
    }

    public static void StarterPack() => GameScene.Run(static regs =>
    {
        var offers = regs.Resolve<IOffersService>()!;
        offers.StartNewOffer(nameof(OfferIdEnum.StarterPack));
        offers.RequestOpenOfferPopup(nameof(OfferIdEnum.StarterPack), "shot", new());
    }, at: 2);

    /// <summary>Sells what the window shows after four seconds.</summary>
    public static void Buy(Action window)
    {
        window();
        Tweens.After(4, static () => RoomScene.Press("buy"));
    }

    /// <param name="dice">0 to 480.</param>
    public static void PiggyBank(int dice) => GameScene.Run(regs =>
    {
        FillPig(regs, dice);
        regs.Resolve<IPiggyBankService>()!.ScheduleOpenPiggyBankPopup("shot", new());
    }, at: 2);

    public static void FillPig(IRegs regs, int dice)
    {
        var saved = new PiggyBankProfileComponent();
        saved.SetCollectedValue(GameCurrencyConsts.DICE, dice);
        regs.Resolve<IProfileService>()!.GetProfileComponent<PiggyBankProfileComponent>().Replace(saved);
    }

    public static void Chapter()
    {
        (string Icon, int Count)[] basic = [("gold", 500), ("dice", 10), ("key", 1), ("cherry1", 5), ("gold", 2000), ("dice", 30)];
        (string Icon, int Count)[] premium = [("dice", 30), ("x2", 5), ("gold", 5000), ("shield", 3), ("dice", 80), ("x4", 2)];
        SceneObject[] levels = [];
        var window = PopupLooks.Show(
            () => new ChapterWindow(levels = [.. basic.Select(static _ => ChapterTile.Make())]), static (made, view) => made.Make(view));
        window.Title.SetText(Words.Of("ROOM_NAME_JAPAN"));
        window.Number.SetText("Chapter 1");
        window.Picture.Sprite = PictureOf(RoomDesigns.All[0]);
        window.Progress.Share = 0.46f;
        window.UnlockPrice.SetText("4.99USD");
        for (int i = 0; i < levels.Length; i++)
        {
            var tile = levels[i].Get<ChapterTile>()!;
            tile.Number.SetText($"{i + 1}");
            ((Action)(i < 2 ? tile.ShowCompleted : i == 2 ? tile.ShowCurrent : tile.ShowUnfinished))();
            Fill(tile.Basic, basic[i], false);
            Fill(tile.Premium, premium[i], true);
            ((Action)(i == 0 ? tile.Basic.ShowReceived : i == 1 ? tile.Basic.ShowReady : tile.Basic.ShowNotReady))();
        }

        static void Fill(ChapterPrize prize, (string Icon, int Count) reward, bool isLocked)
        {
            prize.Icon.Sprite = Sprite(reward.Icon);
            prize.Count.SetText(reward.Count < 2 ? "" : $"{reward.Count}");
            prize.Padlock.SetActive(isLocked);
            prize.ShowNotReady();
        }
    }

    /// <summary>A finished room as a little stage.</summary>
    static Sprite PictureOf(RoomDesign design)
    {
        var taken = new SpriteModel(new(design.Name, new(1024)), () => Detail.At(Detail.Near, () => Forms.Join(
            design.Pieces.SelectMany(static piece => piece.Decor.Select(static around => around()).Append(piece.Whole().Turn(piece.Turn).At(piece.Place)))
                .Append(design.Shell())).Turn(31)).ToModel(), 1024);
        EngineHost.Current.Platform.Renderer.TakePictures([taken]);
        return taken.Sprite;
    }

    static Sprite Sprite(string name) => EngineHost.Current.Sprites.Find(name)!;
}
