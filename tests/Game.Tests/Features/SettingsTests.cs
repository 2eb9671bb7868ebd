using Content;
using Core.Audio;
using Core.UI.Buttons;
using Engine;
using Features.Settings;
using Game.Tests.Services.Storage;
using Services.UserInfo;

namespace Game.Tests.Features;

public class SettingsTests
{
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
        Assert.Equal((device, "Version 1.0.0: 1", "Guest player"), (game.Text("device"), game.Text("version"), game.Text("player")));

        game.Host.Tap("copy_id");
        Assert.Contains($"DeviceUid: {device}", game.Host.Platform.Clipboard.Text);
        game.Host.Platform.Clipboard.Text = "";
        game.Host.Tap("copy_id");
        Assert.Empty(game.Host.Platform.Clipboard.Text);
        game.Host.Tap("close");
        Open(game);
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
        game.Host.Until(() => folder.Read("local_profile_QV.dat") != null, "the profile is not saved");
        Assert.Equal(["https://example.com/terms"], ((RecordedLinks)game.Host.Platform.Links).Opened);
        Assert.True(game.Shows("Delete the folder"));
        // What this machine can't do is not offered.
        Assert.Null(game.Host.Element("vibrations"));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void SavedIsOnlySaidOfWhatLiesOnTheDisk()
    {
        const string fails = "Your progress can't be saved", works = "Your progress is saved again";
        var disk = new FullDisk();
        using var game = new RunningGame(disk);
        Open(game);
        disk.IsFull = true;
        for (int i = 0; i < 2; i++)
        {
            game.Host.Tap("save");
            game.Host.Run(1);
            Assert.Equal((false, true), (game.Shows("Saved"), IsTold(fails)));
            game.Host.Tap("notification");
            game.Host.Run(1);
        }
        Assert.False(GameStart.End());

        disk.IsFull = false;
        game.Host.Tap("save");
        game.Host.Run(1);
        Assert.Equal((true, true), (game.Shows("Saved"), IsTold(works)));
        Assert.True(GameStart.End());

        bool IsTold(string sentence) => game.Shows(sentence)
            && Screen.SafeArea.Contains(game.Host.Element("notification")!.RectTransform!.ScreenRect.Center);
    }

    static void Open(RunningGame game) => game.Open(new SettingsPopupId(), new SettingsPopupOpenParams());
}
