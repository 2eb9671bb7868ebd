using Content.Models;
using Content.Models.Rooms;
using Core.Registry;
using Core.UI.Popups;
using Core.Utilities;
using Engine;
using Features.Chapters;
using Features.DailyBonus;
using Features.GameTasks;
using Features.Offers;
using Features.PiggyBank;
using Features.PlayerLevels;
using Features.Settings;
using Gameplay.Currencies;
using Players;
using Services.DateTimes;
using Services.Profile;

namespace Shots;

/// <summary>Windows over the board, filled with examples.</summary>
static class WindowScenes
{
    public static void SettingsAfterUse()
    {
        GameScene.Popup(new SettingsPopupId(), new SettingsPopupOpenParams());
        Tweens.After(1.6f, static () =>
        {
            GameScene.Press("save");
            GameScene.Press("copy_id");
        });
    }

    /// <summary>One reward has been taken, one can be taken, and one task isn't done yet.</summary>
    public static void Tasks() => Tasks(static day =>
    {
        foreach (var (id, done) in new[] { ("ArriveAtSlotRent", 6), ("ArriveAtSlotGo", 2), ("ReachTowerLevel1", 1) })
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
        var tasks = regs.Need<IGameTasksService>();
        var day = tasks.GetGroupModel(GameTaskGroupEnum.Day)!;
        day.Data.Tasks = ((string[])["ArriveAtSlotRent", "ArriveAtSlotGo", "ReachTowerLevel1"])
            .ToDictionary(static id => id, static id => new GameTaskItemData { TaskId = id, State = GameTaskStateEnum.InProgress });
        play(day);
        tasks.OpenTasksPopup();
    }, at: 2);

    /// <param name="level">Of the player.</param>
    /// <param name="experience">Towards the next one.</param>
    public static void Levels(int level, int experience) => GameScene.Run(regs =>
    {
        BoardHudScenes.SetLevel(regs, level, experience);
        regs.Need<IPopupsService>().ShowPopup(new PlayerLevelPopupId(), new PlayerLevelPopupOpenParams());
    }, at: 1);

    /// <summary>The next level is taken three seconds after the start.</summary>
    public static void LevelUp()
    {
        Levels(level: 0, experience: 20);
        Tweens.After(3, static () => GameScene.Press("take"));
    }

    /// <summary>As it opens by itself, on a later day than the first.</summary>
    /// <param name="day">Of the calendar.</param>
    /// <param name="lastClaimed">The day of the calendar that was claimed last.</param>
    public static void DailyBonus(int day, int lastClaimed)
    {
        EngineHost.Current.Platform.Data.WriteConfig("DailyBonus", """{"returnDays":[1,2,3,4,5,6,7,9,12]}""");
        GameScene.Run(regs => GoTo(regs, day, lastClaimed), at: 1);
    }

    static void GoTo(IRegs regs, int day, int lastClaimed)
    {
        var registry = regs.Need<IProfileService>().GetProfileComponent<RegistryProfileComponent>();
        int today = (int)regs.Need<IDateTimeService>().NowDayStartTimestamp;
        registry.SetInt(DailyBonusConsts.DAILY_BONUS_ORIGIN_TS_KEY, today - day * TimeUtils.SECONDS_IN_DAY);
        registry.SetInt(DailyBonusConsts.DAILY_BONUS_LAST_COLLECTED_DAY, lastClaimed);
        // It waits for the first roll.
        registry.SetInt(nameof(RegistryKeyEnum.RRRollsDoneInt), 1);
        regs.Need<IDailyBonusService>().CheckDailyBonus();
    }

    public static void StarterPack() => GameScene.Run(static regs =>
    {
        var offers = regs.Need<IOffersService>();
        offers.StartNewOffer(nameof(OfferIdEnum.StarterPack));
        offers.RequestOpenOfferPopup(nameof(OfferIdEnum.StarterPack), "shot", new());
    }, at: 2);

    /// <summary>After four seconds, buys what the window sells.</summary>
    public static void Buy(Action window)
    {
        window();
        Tweens.After(4, static () => GameScene.Press("buy"));
    }

    /// <param name="dice">0 to 480.</param>
    public static void PiggyBank(int dice) => GameScene.Run(regs =>
    {
        FillPig(regs, dice);
        regs.Need<IPiggyBankService>().ScheduleOpenPiggyBankPopup("shot", new());
    }, at: 2);

    public static void FillPig(IRegs regs, int dice)
    {
        var saved = new PiggyBankProfileComponent();
        saved.SetCollectedValue(GameCurrencyConsts.DICE, dice);
        regs.Need<IProfileService>().GetProfileComponent<PiggyBankProfileComponent>().Replace(saved);
    }

    /// <summary>Nothing in the game opens it yet.</summary>
    public static void Chapter() => GameScene.Run(static regs =>
    {
        var popups = regs.Need<IPopupsService>();
        popups.RegisterPopupTypes([new ExampleChaptersPopupId()]);
        popups.GetOrPrepare(new ExampleChaptersPopupId(), new(static popup =>
        {
            var chapter = new ExampleChapter { Picture = PictureOf(RoomDesigns.All[0]) };
            ((ChaptersPopupViewModel)popup.ViewModel!).Screen.ShowChapter(chapter);
            chapter.TryReceiveChapterLevelRewards(1, LevelPrizeTypeEnum.Basic);
            popup.ViewModel.Show(new());
        }));
    }, at: 1);

    /// <summary>A finished room as a little stage.</summary>
    static Sprite PictureOf(RoomDesign design)
    {
        var taken = new SpriteModel(new(design.Name, new(1024)), () => Detail.At(Detail.Near, () => Forms.Join(
            design.Pieces.SelectMany(static piece => piece.Decor.Select(static around => around()).Append(piece.Whole().Turn(piece.Turn).At(piece.Place)))
                .Append(design.Shell())).Turn(31)).ToModel(), 1024);
        EngineHost.Current.Platform.Renderer.TakePictures([taken]);
        return taken.Sprite;
    }
}
