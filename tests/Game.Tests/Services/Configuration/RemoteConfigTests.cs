using Core.Logging;
using Core.ServiceFramework;
using Engine;
using Infrastructure.EngineBAAS;
using Services.Authentication;
using Services.Configuration;
using Services.Configuration.Remote;
using Services.JsonSerialization;
using Services.UserInfo;

namespace Game.Tests.Services.Configuration;

/// <summary>The remote configuration, served by the folder of files that stands in for it.</summary>
public sealed class RemoteConfigTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly JsonParserService _json;
    readonly EngineRemoteConfigHandler _handler;
    readonly RemoteConfigClientService _client;
    readonly Player _player = new();

    public RemoteConfigTests()
    {
        _json = new(_logs);
        var fetcher = new EngineBAASRemoteConfigFetcher(
            new LocalRemoteConfig(_host.Platform.Data.Folder("remoteconfig"), _json, _logs), _player, new EnvironmentIdProvider(), _logs);
        _handler = new(new("abtests", "config_by_device", "devices", "arootconfig{0}", "config_version"), fetcher, _player, _logs, _json, new("1.0.2"));
        _client = new(_handler, null, _logs);
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("*", true)]
    [InlineData(" [1.0.1, 1.0.2] ", true)]
    [InlineData("[1.0.1,*]", true)]
    [InlineData("[1.0]", false)]
    [InlineData(">=1.0", true)]
    [InlineData("<=1.0", false)]
    [InlineData("<1.0.10", true)]
    [InlineData(">1.0.2", false)]
    [InlineData("=1.0.2", null)]
    [InlineData("[1.0.1,]", null)]
    [InlineData("<1", null)]
    public void ConditionsChooseVersions(string condition, bool? expected)
    {
        var parser = new VersionConfigParser("1.0.2");
        if (expected is { } match) Assert.Equal(match, parser.IsVersionMatch(condition));
        else Assert.ThrowsAny<Exception>(() => parser.IsVersionMatch(condition));
    }

    [Fact]
    public async Task AllFilesOfTheFolderCount()
    {
        await _client.InitAsync();
        Assert.Empty(_handler.ConfigData.AllConfigs());
        Write("ShopConfig", """{"a":1}""");
        Write("Broken", "{");
        await _client.InitAsync();
        Assert.Equal([new("ShopConfig", """{"a":1}""")], _handler.ConfigData.AllConfigs());
        Assert.Contains(_logs.At(LogslevelEnum.Error), line => line.StartsWith("Broken.json"));
    }

    [Fact]
    public async Task ADeviceOfItsOwnAndActiveTestsReplaceValues()
    {
        Write("devices", $$"""{"{{_player.DeviceUid}}":"tablet"}""");
        Write("config_by_device", """{"tablet":"b"}""");
        Write("arootconfig_b",
            """{"keysByVersion":{"[1.0.1]":{"keys":["Old"]},">1.0":{"keys":["Shop_bonus_b","Level_b_3",null,"NotThere"]},"*":{"keys":["Old"]}}}""");
        Write("abtests", """{"activeTests":["t1","t2"]}""");
        Write("arootconfig_t1", """{"keysByVersion":{"*":{"keys":["Shop_bonus_t1","Level_t1_3"]}}}""");
        Write("arootconfig_t2", """{"keysByVersion":{"*":{"keys":["Shop_bonus_t2"]}}}""");
        foreach (string key in (string[])["Old", "Shop_bonus_b", "Level_b_3", "Shop_bonus_t1", "Level_t1_3", "Shop_bonus_t2"]) Write(key, $"\"{key}\"");
        await _client.InitAsync();
        Assert.Equal("Shop_bonus=Shop_bonus_t2 Level_3=Level_t1_3",
            string.Join(' ', _handler.ConfigData.AllConfigs().Select(entry => $"{entry.Key}={entry.Value.Trim('"')}")));
        Assert.Equal("t1  |  t2  |  ", _client.ActiveABTestsInfo);
    }

    [Theory]
    [InlineData("arootconfig", "{}", "Failed to fetch root config")]
    [InlineData("arootconfig", """{"keysByVersion":{"newer":null}}""", "Invalid version condition format.")]
    [InlineData("abtests", """{"activeTests":["missing"]}""", "Failed to fetch root config")]
    [InlineData("anything", null, "Auth service is not authorized")]
    public async Task WhatCannotBeFollowedFailsTheStart(string file, string? text, string reason)
    {
        _player.IsAuthorized = text is not null;
        Write(file, text ?? "1");
        await _client.InitAsync();
        Assert.Contains(reason, _logs.At(LogslevelEnum.Exception));
    }

    [Fact]
    public async Task ValuesReachTheReadersAndABrokenOneLeavesTheDefault()
    {
        var store = new ProjectConfigService(_client, _logs, _json, new() { ["Good"] = new Sizes { Small = 1 }, ["Bad"] = new Sizes { Small = 2 } }, null);
        store.RegisterDefaultValues(new Dictionary<string, object?> { ["Good"] = new Sizes { Small = 3 }, ["Late"] = 7 });
        store.Updated += () => throw new InvalidOperationException("Some other reader is broken.");
        var good = new KeyedConfigProxy<Sizes>("Good", store);
        var bad = new KeyedConfigProxy<Sizes>("Bad", store);
        var missing = new KeyedConfigProxy<Sizes>("Missing", store);
        int updates = 0;
        good.Updated += () => updates++;
        bad.Updated += () => updates += 100;
        Assert.Equal((1, 2, null), (good.Config.Small, bad.Config.Small, missing.Config));

        Write("Good", """{"small":10}""");
        Write("Bad", """["no sizes"]""");
        Write("Missing", """{"small":20}""");
        Write("Text", "\"no number\"");
        await _client.InitAsync();
        await store.InitAsync();
        Assert.Equal((10, 2, 20), (good.Config.Small, bad.Config.Small, missing.Config.Small));
        Assert.InRange(updates, 1, 99);
        Assert.Single(_logs.At(LogslevelEnum.Error));

        Assert.True(store.TryGet("Late", out int late));
        Assert.False(store.TryGet("Text", out int text, 5));
        Assert.False(store.TryGet("Nowhere", out int nowhere, 5));
        Assert.Equal((7, 0, 5), (late, text, nowhere));
    }

    [Fact]
    public void AnIndexWithoutAConfigurationGetsTheFallback()
    {
        var store = new ProjectConfigService(null, _logs, _json, new() { ["Level_3"] = "three", ["Level_15"] = "fifteen" }, null);
        var levels = new IndexedConfigProvider<int, string>(store, "Level_{0}", 15);
        Assert.True(levels.TryGetConfig(3, out string? own, out bool isFallback));
        Assert.Equal(("three", false), (own, isFallback));
        Assert.True(levels.TryGetConfig(40, out string? other, out isFallback));
        Assert.Equal(("fifteen", true), (other, isFallback));
        Assert.False(new IndexedConfigProvider<int, string>(store, "Level_{0}", 99).TryGetConfig(40, out _, out _));
    }

    void Write(string key, string text) => _host.Platform.Data.WriteConfig(key, text);

    sealed class Sizes
    {
        public int Small { get; init; }
    }

    sealed class Player() : Service(null, null), IAuthService, IUserInfoService
    {
        public bool IsAuthorized { get; set; } = true;
        public AuthModeEnum AuthMode => AuthModeEnum.EngineAnonymous;
        public string PlayerIdentityName => "";
        public string PlayerId => "player";
        public string AccessToken => "";
        public string DeviceUid => "device";
        public event Action? Changed { add { } remove { } }
        protected override Task InitAsyncInternal() => Task.CompletedTask;
    }
}
