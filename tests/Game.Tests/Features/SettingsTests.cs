using Content;
using Core.Audio;
using Core.Common;
using Core.UI.Buttons;
using Engine;
using Features.Settings;
using Game.Tests.Services.Profile;
using Game.Tests.Services.Storage;
using Gameplay.Currencies;
using Services.UserInfo;

namespace Game.Tests.Features;

public class SettingsTests
{
    const string Fails = "Your progress can't be saved", Works = "Your progress is saved again";

    [Fact]
    public void MusicAndSoundSwitchAtOnceAndAreRemembered()
    {
        var folder = new MemoryFolder();
        using (var game = new RunningGame(folder))
        {
            Open(game);
            game.Host.Tap("music");
            Assert.Equal((false, true), (game.Get<IAudioService>().IsMusicOn, game.Get<IAudioService>().IsSoundOn));
            game.Host.Tap("close");
            game.Host.Run(1);
            Assert.Null(game.Host.Element("settings"));
            game.Host.Engine.Quit();
        }
        using var next = new RunningGame(folder);
        Open(next);
        Assert.Equal((false, true), (next.Host.Element("music")!.Get<ToggleEx>()!.IsOn, next.Host.Element("sound")!.Get<ToggleEx>()!.IsOn));
        Assert.False(next.Get<IAudioService>().IsMusicOn);
    }

    [Fact]
    public void TheInstallationIsNamedAndItsTextCopiedOnceForEachOpening()
    {
        using var game = new RunningGame();
        Open(game);
        string device = game.Get<IUserInfoService>().DeviceUid;
        Assert.Equal((device, $"Version {ClientConfigUtils.APP_VERSION}: 1", "Guest player"), (game.Text("device"), game.Text("version"), game.Text("player")));

        game.Host.Tap("copy_id");
        Assert.Contains($"DeviceUid: {device}", game.Host.Platform.Clipboard.Text);
        game.Host.Platform.Clipboard.Text = "";
        game.Host.Tap("copy_id");
        Assert.Empty(game.Host.Platform.Clipboard.Text);
        Assert.True(game.Shows("Copied"));
        game.Host.Tap("close");
        game.Host.Run(1);
        game.Host.Tap("open_settings");
        for (int frame = 0; frame < 60; frame++, game.Host.Frame()) Assert.False(game.Shows("Copied"));
        game.Host.Tap("copy_id");
        Assert.NotEmpty(game.Host.Platform.Clipboard.Text);
    }

    [Fact]
    public void SavingWritesTheProfileAndOnlyARealPageOpensTheBrowser()
    {
        var folder = new MemoryFolder();
        folder.WriteConfig("AppLinksConfig", """{"termsOfUseUrlThis":"https://example.com/terms"}""");
        using var game = new RunningGame(folder);
        Open(game);
        folder.Delete("local_profile_QV.dat");
        game.Host.Tap("save");
        game.Host.Tap("terms");
        game.Host.Tap("privacy");
        game.Host.Until(() => folder.Read("local_profile_QV.dat") is not null, "the profile is not saved");
        Assert.Equal(["https://example.com/terms"], ((RecordedLinks)game.Host.Platform.Links).Opened);
        Assert.True(game.Shows("Delete the folder"));
        // What this machine can't do is not offered.
        Assert.Null(game.Host.Element("vibrations"));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void SavedIsOnlySaidOfWhatLiesOnTheDisk()
    {
        var disk = new FullDisk();
        using var game = new RunningGame(disk);
        Open(game);
        disk.IsFull = true;
        for (int i = 0; i < 2; i++)
        {
            game.Host.Tap("save");
            game.Host.Run(1);
            Assert.Equal((false, true), (game.Shows("Saved"), IsTold(game, Fails)));
            game.Host.Tap("notification");
            game.Host.Run(1);
        }
        Assert.False(GameStart.End());

        disk.IsFull = false;
        game.Host.Tap("save");
        game.Host.Run(1);
        Assert.Equal((true, true), (game.Shows("Saved"), IsTold(game, Works)));
        Assert.True(GameStart.End());
    }

    [Theory]
    [InlineData("analytics.log")]
    [InlineData("cloud_save.json")]
    public void AFileThatProgressDoesNotNeedKeepsNobodyFromSaving(string refused)
    {
        var disk = new FullDisk { Refused = refused };
        using var game = new RunningGame(disk);
        game.Host.Run(3);
        byte[] before = disk.Read(SavedGame.FileName)!;
        Earn(game);
        Assert.NotEqual(before, disk.Read(SavedGame.FileName)!);
        Open(game);
        game.Host.Tap("save");
        game.Host.Run(1);
        Assert.Equal((true, false), (game.Shows("Saved"), IsTold(game, Fails)));
        Assert.True(GameStart.End());
    }

    [Fact]
    public void AFileThatIsHeldForAMomentIsNotWorthAWord()
    {
        var disk = new FullDisk();
        using var game = new RunningGame(disk);
        game.Host.Run(3);
        disk.IsFull = true;
        Earn(game);
        disk.IsFull = false;
        for (int i = 0; i < 5; i++)
        {
            Assert.False(IsTold(game, Fails) || IsTold(game, Works));
            Earn(game);
        }
        disk.IsFull = true;
        for (int i = 0; i < 5; i++) Earn(game);
        Assert.True(IsTold(game, Fails));
    }

    static void Earn(RunningGame game)
    {
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.GOLD, 1, BalanceChangeTypeEnum.Deposit, "test"));
        game.Host.Run(0.5f);
    }

    static bool IsTold(RunningGame game, string sentence) =>
        game.Shows(sentence) && Screen.SafeArea.Contains(game.Host.Element("notification")!.RectTransform!.ScreenRect.Center);

    static void Open(RunningGame game) => game.Open(new SettingsPopupId(), new SettingsPopupOpenParams());
}
