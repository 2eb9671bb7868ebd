using Core.Registry;
using Engine;
using Game.Tests.Services.Storage;
using Services.Profile;
using Services.Storage.Runtime;

namespace Game.Tests.Services.Profile;

public class ProfileSavingTests
{
    readonly MemoryFolder _folder = new();
    readonly FakeCloud _cloud = new();

    [Fact]
    public void ProgressOutlivesTheRunAndTheDefaultStaysNew()
    {
        var configuration = new FakeConfiguration();
        using (var first = new SavedGame(_folder, _cloud, configuration))
        {
            first.Inventory.TryChangeItemCount("x2", 4, out _, "test");
            first.Save(SaveProfileLocationEnum.DiceRoll);
            first.Host.Frames(1);
        }
        using (var second = new SavedGame(_folder, _cloud, configuration))
        {
            Assert.Equal(5, second.Inventory.GetCount("x2"));
            Assert.Equal(2, second.Sessions);
        }
        using var other = new SavedGame(new MemoryFolder(), new(), configuration);
        Assert.Equal((1, 1), ((int)other.Inventory.GetCount("x2"), other.Sessions));
    }

    [Fact]
    public void RequestsOfOneFrameBecomeOneSaveAndTheLastOneWins()
    {
        using var game = new SavedGame(_folder, _cloud);
        long revision = game.Registry.Revision;
        game.Save(SaveProfileLocationEnum.ForceSave);
        game.Save(SaveProfileLocationEnum.DiceRoll);
        Assert.False(_folder.Exists(SavedGame.FileName));
        game.Host.Frames(2);
        Assert.Equal(revision + 2, game.Registry.Revision);
        Assert.Equal(0, _cloud.Saves);
        Assert.Contains($"\"rev\":{revision + 2}", SavedGame.Decrypt(_folder.Read(SavedGame.FileName)));

        game.Save(SaveProfileLocationEnum.ForceSave);
        game.Host.Frames(1);
        Assert.Equal(1, _cloud.Saves);
        Assert.Equal(["Common", "Inventory", "Registry"], _cloud.Entries.Keys.Order());
    }

    /// <summary>However late the disk takes it: what was paid and what it was paid for are in one save.</summary>
    [Fact]
    public void ASaveShowsTheMomentInWhichItWasAskedFor()
    {
        var disk = new FullDisk();
        using var game = new SavedGame(disk);
        disk.IsFull = true;
        game.Registry.SetInt("step", 1);
        game.Save(SaveProfileLocationEnum.ForceSave);
        game.Host.Frames(1);
        game.Registry.SetInt("step", 2);
        disk.IsFull = false;
        game.Regs.Need<IFileIOService>().Flush();
        Assert.Contains("\"step\":1", SavedGame.Decrypt(disk.Read(SavedGame.FileName)));
    }

    [Fact]
    public void PauseAndQuitSaveAtOnceAndWhatOthersChangeWhileEndingToo()
    {
        using var game = new SavedGame(_folder, _cloud);
        game.Registry.SetInt("paused", 1);
        game.Host.Platform.Window.IsMinimised = true;
        game.Host.Frames(1);
        Assert.Contains("\"paused\":1", SavedGame.Decrypt(_folder.Read(SavedGame.FileName)));

        game.Host.Scene.Objects[0].Get<global::Core.GameTime.EngineLifecycle>()!.AppQuit += () =>
        {
            game.Registry.SetInt("late", 1);
            game.Save(SaveProfileLocationEnum.SoftCurChanged);
        };
        game.Registry.SetInt("quit", 1);
        game.Host.Engine.Quit();
        Assert.Contains("\"paused\":1,\"quit\":1,\"late\":1", SavedGame.Decrypt(_folder.Read(SavedGame.FileName)));
        Assert.Equal(0, _cloud.Saves);
    }

    [Fact]
    public void TheAutosaveComesAfterAQuietMinute()
    {
        using var game = new SavedGame(_folder, _cloud);
        game.Host.Run(40);
        game.Events.Fire(new ProfileGameEvents.SaveProfileEvent(SaveProfileLocationEnum.Offers));
        game.Host.Run(59);
        Assert.Equal(0, _cloud.Saves);
        game.Host.Run(2);
        Assert.Equal(1, _cloud.Saves);
    }

    [Fact]
    public void NothingGoesToTheCloudBeforeItsCopyIsMerged()
    {
        _cloud.Entries["Inventory"] = """{"type":"Inventory","rev":900,"items":{"x2":{"id":"x2","count":50}}}""";
        _cloud.IsConnected = false;
        using (var offline = new SavedGame(_folder, _cloud))
        {
            _cloud.IsConnected = true;
            offline.Save(SaveProfileLocationEnum.ForceSave);
            offline.Host.Run(70);
            Assert.Equal(0, _cloud.Saves);
        }
        using var online = new SavedGame(_folder, _cloud);
        Assert.Equal(50, online.Inventory.GetCount("x2"));
        online.Save(SaveProfileLocationEnum.ForceSave);
        online.Host.Frames(1);
        Assert.Contains("\"count\":50", _cloud.Entries["Inventory"]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASpentItemStaysSpentWhenTheCloudHasAnOlderCopy(bool isReadEarly)
    {
        using (var game = new SavedGame(_folder, _cloud))
        {
            game.Inventory.TryChangeItemCount("x2", 4, out _, "test");
            game.Save(SaveProfileLocationEnum.ForceSave);
            game.Host.Frames(1);
            game.Inventory.TryChangeItemCount("x2", -3, out _, "test");
            game.Save(SaveProfileLocationEnum.DiceRoll);
            game.Host.Frames(1);
        }
        for (int start = 0; start < 3; start++)
        {
            using var next = new SavedGame(_folder, _cloud, isReadEarly: isReadEarly);
            Assert.Equal(2, next.Inventory.GetCount("x2"));
            next.Save(SaveProfileLocationEnum.DiceRoll);
            next.Host.Frames(1);
        }
    }

    [Fact]
    public void WhatAnEarlierVersionHasSavedToTheCloudIsKnownAsTheOwnCopy()
    {
        _cloud.Entries["Registry"] = """{"type":"Registry","rev":5,"ints":{"left":5}}""";
        _folder.Write(SavedGame.FileName, SavedGame.Encrypt(
            """{"components":{"Registry":{"type":"Registry","rev":9,"ints":{"left":2}}}}"""));
        _folder.Write("device.dat", """{"values":{"CLOUD_LAST_SAVED":"W8BHc9mLBnyLkx3Rn36HYJjb7Zuji8RctYejyDtsmns="}}"""u8.ToArray());
        using var game = new SavedGame(_folder, _cloud);
        Assert.Equal(2, game.Registry.GetInt("left", 0));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void CopiesAreJoinedOnlyWhenAnotherDeviceHasBeenInTheCloud(bool isReadEarly)
    {
        using (var game = new SavedGame(_folder, _cloud))
        {
            game.Registry.SetInt("left", 5);
            game.Save(SaveProfileLocationEnum.ForceSave);
            game.Host.Frames(1);
            game.Registry.SetInt("left", 2);
            game.Save(SaveProfileLocationEnum.DiceRoll);
            game.Host.Frames(1);
        }
        using (var next = new SavedGame(_folder, _cloud, isReadEarly: isReadEarly)) Assert.Equal(2, next.Registry.GetInt("left", 0));

        using (var other = new SavedGame(new MemoryFolder(), _cloud))
        {
            other.Registry.SetInt("left", 4);
            other.Save(SaveProfileLocationEnum.ForceSave);
            other.Host.Frames(1);
        }
        using var last = new SavedGame(_folder, _cloud, isReadEarly: isReadEarly);
        Assert.Equal(4, last.Registry.GetInt("left", 0));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ANewDeviceTakesThePlayersCloudCopyAndLeavesWhatItCannotRead(bool isReadEarly)
    {
        _cloud.Entries["Inventory"] = """{"type":"Inventory","rev":9,"items":{"x2":{"id":"x2","count":7}}}""";
        _cloud.Entries["Registry"] = """{"type":"Registry","rev":9,"v":7,"ints":{""";
        using var game = new SavedGame(_folder, _cloud, isReadEarly: isReadEarly);
        Assert.Equal(7, game.Inventory.GetCount("x2"));
        game.Save(SaveProfileLocationEnum.ForceSave);
        game.Host.Frames(1);
        Assert.Equal("""{"type":"Registry","rev":9,"v":7,"ints":{""", _cloud.Entries["Registry"]);
    }

    [Fact]
    public void ABrokenCloudDelaysTheStartOnlyForAWhile()
    {
        _cloud.IsBroken = true;
        using var game = new SavedGame(_folder, _cloud);
        Assert.Equal((3, 1), (_cloud.Lists, game.Sessions));
        _cloud.IsBroken = false;
        game.Save(SaveProfileLocationEnum.ForceSave);
        game.Host.Frames(1);
        Assert.Equal(0, _cloud.Saves);
    }

    [Fact]
    public void OneCloudSaveIsOnItsWayAndTheNewestFollows()
    {
        using var game = new SavedGame(_folder, _cloud);
        _cloud.SaveHeldUp = new();
        for (int i = 1; i <= 3; i++)
        {
            game.Registry.SetInt("step", i);
            game.Save(SaveProfileLocationEnum.ForceSave);
            game.Host.Frames(1);
        }
        Assert.Equal(1, _cloud.Saves);
        var held = _cloud.SaveHeldUp;
        _cloud.SaveHeldUp = null;
        held.SetResult();
        game.Host.Frames(1);
        Assert.Equal(2, _cloud.Saves);
        Assert.Contains("\"step\":3", _cloud.Entries["Registry"]);
    }

    [Fact]
    public void TheConfigurationSaysWhereToSave()
    {
        var config = (ProfileConfig)ProfileConsts.DEFAULT_CONFIGS["ProfileConfig"]!;
        Assert.True(config.IsLocationToSaveLocal("forcesave") && config.IsLocationToSaveRemote("ForceSave"));
        Assert.False(config.IsLocationToSaveRemote("forcesave") || config.IsLocationToTryReconnect("ForceSave") || config.IsLocationToSaveLocal("Other"));
    }
}
