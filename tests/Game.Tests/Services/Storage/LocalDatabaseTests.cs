using Core.GameTime;
using Core.ServiceFramework;
using Engine;
using Services.JsonSerialization;
using Services.Storage.LocalDatabase;
using Services.Storage.Runtime;

namespace Game.Tests.Services.Storage;

public sealed class LocalDatabaseTests : IDisposable
{
    const string FileName = "playerLocalData.dat";

    readonly MemoryFolder _folder = new();
    readonly TestHost _host = new();
    readonly IEngineLifecycle _lifecycle = new SceneObject("bootstrap").Add<EngineLifecycle>();
    int _updates;

    [Fact]
    public void ValuesComeBackAsTheirOwnersExpect()
    {
        var database = Open();
        Assert.True(database.GetBool("flag", true) && database.HasKey("flag"));
        Assert.Equal((2, 0), (database.ChangeInt("count", 2), _updates));
        Assert.Equal((5, 1), (database.ChangeInt("count", 3), _updates));
        database.SetLong("long", 1L << 40);
        database.SetString("text", "x");
        database.SaveSerialized("list", new[] { 1, 2 });
        Assert.Equal(7, database.GetLong("count", 7));
        database.Save();

        database = Open();
        Assert.Equal((5, 5L, 6), (database.GetInt("count", 0), database.GetLong("count", 0), database.ChangeInt("count", 1)));
        Assert.Equal((1L << 40, 9), (database.GetLong("long", 0), database.GetInt("long", 9)));
        Assert.Equal(("x", "rollback"), (database.GetString("text", ""), database.GetString("count", "rollback")));
        Assert.Equal([1, 2], database.LoadParsed<int[]>("list", []));
        Assert.Equal([3], database.LoadParsed<int[]>("text", [3]));
        Assert.True(database.GetBool("flag", false));
    }

    [Fact]
    public void ChangesThatNobodySavedAreSavedOnPauseAndQuit()
    {
        var database = Open();
        database.SetInt("paused", 1);
        _host.Platform.Window.IsMinimised = true;
        _host.Frames(2);
        Assert.Equal(1, Open().GetInt("paused", 0));

        _lifecycle.AppQuit += () => database.SetInt("quit", 1);
        _host.Engine.Quit();
        Assert.Equal(1, Open().GetInt("quit", 0));
    }

    [Fact]
    public void PreferencesHoldPlainValues()
    {
        var flags = new PreferencesLocalDatabaseService(new JsonParserService(new RecordedLogs()), null, new RecordedLogs());
        Assert.True(flags.IsReady && flags.GetBool("flag", true) && !flags.HasKey("flag"));
        flags.SetBool("flag", false);
        flags.SetLong("long", 1L << 40);
        flags.SaveSerialized("list", new[] { 1, 2 });
        Assert.Equal((false, 1L << 40, 3), (flags.GetBool("flag", true), flags.GetLong("long", 0), flags.ChangeInt("count", 3)));
        Assert.Equal([1, 2], flags.LoadParsed<int[]>("list", []));
    }

    public void Dispose() => _host.Dispose();

    SaveToFileLocalDatabaseService Open()
    {
        var logs = new RecordedLogs();
        var database = new SaveToFileLocalDatabaseService(new JsonParserService(logs), new SimpleFileIOService(_folder, logs),
            new ConstDatabaseKeyProvider(Path.GetFileNameWithoutExtension(FileName)),
            new(nameof(ServiceTypeEnum.LocalDatabase), new ServicesController(), new ServiceDeps([]), _lifecycle), logs);
        database.Updated += () => _updates++;
        return database;
    }
}
