using Core.Logging;
using Engine;
using Services.Database.DbContext;
using Services.Database.DbContext.ContentCatalogWrapper;
using Services.SpritesProvision;

namespace Game.Tests.Services.Database;

public sealed class ContentDatabaseTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly IDatabaseService _database;

    public ContentDatabaseTests() => _database = new ContentCatalogDatabase(_logs, new ResourceEqualityComparer());

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("room_item blue", MergeMode.Intersection, "chair")]
    [InlineData("room_item blue", MergeMode.Union, "chair lamp door")]
    [InlineData("room_item blue", MergeMode.None, "chair lamp")]
    [InlineData("room_item  blue", MergeMode.Intersection, "chair")]
    [InlineData("room_item red", MergeMode.Intersection, "")]
    public async Task LabelsAreJoined(string labels, MergeMode mode, string expected)
    {
        Add("items/chair", new object(), "room_item", "blue");
        Add("items/lamp", new object(), "room_item");
        Add("items/door", new object(), "blue");
        var found = await _database.LoadResourceLocationsTask(labels.Split(' '), mode);
        Assert.Equal(expected, string.Join(' ', found.Select(location => location.GetAssetName())));
    }

    [Fact]
    public async Task AssetsAreFoundByNameAndExactClass()
    {
        var clip = new Exception("clip");
        Add("sounds/Click", clip, "audio");
        Add("sounds/special", new ArgumentException("special"), "audio");
        Add("nofolder", new Exception("never"), "audio");
        Assert.Same(clip, (await _database.LoadAssetAsync<Exception>("audio", "CLICK")).Result);
        Assert.False((await _database.LoadAssetAsync<Exception>("audio", "nofolder")).IsValid);
        var all = await _database.LoadAssetsMultilabelTask<Exception>(["audio"], MergeMode.Intersection);
        Assert.Equal(["clip", "never"], all.Select(handle => handle.Result.Message));
        await Assert.ThrowsAsync<ArgumentException>(() => _database.LoadAssetsMultilabelTask([], MergeMode.Union));
    }

    [Fact]
    public async Task SpritesAskedForTooEarlyComeLater()
    {
        var coin = new Sprite("coin", default);
        Add("sprites/all", new GameSpritesDatabase([new("Coin", coin), new("COIN", new("other", default))]), "common");
        var provider = new LocalDatabaseSpriteAssetsProvider(new("common"), _database, _logs);
        List<Sprite?> got = [];
        provider.TryGetSprite("coin", _ => throw new InvalidOperationException("The view is gone."));
        provider.TryGetSprite("coin", got.Add);
        Assert.Empty(got);
        await provider.InitAsync();
        provider.TryGetSprite("unknown", got.Add);
        provider.TryGetSprite("", got.Add);
        Assert.Equal([coin, null], got);
        Assert.Single(_logs.At(LogslevelEnum.Exception));
    }

    void Add<T>(string key, T asset, params string[] labels) where T : class =>
        _host.Engine.Catalogue.Add(new(key, labels, asset.GetType(), () => asset));
}
