using System.Reflection;
using Client.Gameplay.LuckyBox;
using Client.Gameplay.ScrewSort;
using Client.Gameplay.Tower;
using Core.ServiceFramework;
using Engine;
using Features.GameTasks;
using Features.Offers;
using Features.PiggyBank;
using Gameplay.Currencies;
using Services.Configuration;
using Services.JsonSerialization;

namespace Game.Tests.Services.Configuration;

/// <summary>Every configuration of the game can be replaced from outside.</summary>
public sealed class EveryConfigurationTests
{
    /// <summary>Each default is written to a file, and the next run reads the files.</summary>
    [Fact]
    public void TheGameRunsOnFilesInPlaceOfItsDefaults()
    {
        var data = new MemoryFolder();
        Dictionary<string, string> files = [];
        using (var game = new RunningGame())
            foreach (var (key, value) in Defaults(game)) files[key] = game.Get<IJsonParserService>().Serialize(value);
        // A new player's purse is read before any service is ready.
        files["Economy_ProfileDefault"] = files["Economy_ProfileDefault"].Replace("\"value\":200", "\"value\":777");
        foreach (var (key, text) in files) data.WriteConfig(key, text);

        using (var game = new RunningGame(data))
        {
            Assert.Empty(game.Errors);
            Assert.Equal(777, game.Balance(GameCurrencyConsts.GOLD));
            var json = game.Get<IJsonParserService>();
            foreach (var (key, value) in Defaults(game)) Assert.Equal((key, files[key]), (key, json.Serialize(Read(game, key, value.GetType()))));
        }
    }

    [Fact]
    public void AMisspeltFileAndAPriceWithoutACurrencyAreNamedAndTheDefaultsHold()
    {
        var data = new MemoryFolder();
        data.WriteConfig("Economy_RoomPrizes", """{"prices":{}}""");
        data.WriteConfig("TowerGameplay", """{"moveSpeed":5}""");
        data.WriteConfig("Economy_M2FieldLevels_99", """{"cells":[]}""");
        data.WriteConfig("Economy_RoomPrices", """{"prices":{"product_blocks_room":{"prices":{"2":[{"currency":"key","val":5}]}}}}""");
        List<string> warnings = [];
        using var game = new RunningGame(data, isQuiet: false, onWarning: warnings.Add);
        Assert.Contains("\"Economy_RoomPrizes\"", Assert.Single(warnings, static warning => warning.Contains("No feature reads")));
        Assert.Contains("The value of Economy_RoomPrices names no currency for the price of product_blocks_room at level 2: it is left out.",
            Assert.Single(game.Errors));
        game.Get<IGameCurrencyService>().TryGetPrice(new GenericRequestDescription("product_blocks_room", 2, "test"), out var price);
        Assert.Equal("1 (key)", price?.ToString());
    }

    [Fact]
    public void OneBadEntryCostsItselfAndNotItsFeature()
    {
        var data = new MemoryFolder();
        string tasks;
        int tasksCount;
        using (var game = new RunningGame())
        {
            tasks = game.Get<IJsonParserService>().Serialize(Read(game, "GameTasksConfig", typeof(GameTasksConfig)));
            tasksCount = game.Get<IGameTasksService>().GetGroupModel(GameTaskGroupEnum.Day)!.AllTaskItemModels.Count;
        }
        data.WriteConfig("GameTasksConfig", tasks.Replace("\"taskConfigs\":{", "\"taskConfigs\":{\"Nothing\":null,"));
        data.WriteConfig("GameTasksAvailabilityConfig", """{"condition":{"conditionType":"SessionNumber","sessionIndex":1,"compareType":"EQUAL"}}""");
        data.WriteConfig("OffersCommonConfig", """{"offers":["Ghost",null,"StarterPack"],"tickIntervalSec":1}""");
        data.WriteConfig("Economy_PiggyBankCTAButton", """{"info":null}""");
        foreach (string products in (ReadOnlySpan<string>)["offeriapproducts_starterpack", "Economy_PiggyBankProductConfig"])
            data.WriteConfig(products, """{"configs":[null]}""");
        using (var game = new RunningGame(data))
        {
            game.Host.Run(3);
            IService[] features = [game.Get<IGameTasksService>(), game.Get<IOffersService>(), game.Get<IPiggyBankService>()];
            Assert.All(features, static feature => Assert.True(feature.IsReady));
            Assert.Equal(tasksCount, game.Get<IGameTasksService>().GetGroupModel(GameTaskGroupEnum.Day)!.AllTaskItemModels.Count);
            Assert.Equal(4, game.Errors.Count(static error => error.Contains("left out")));
            game.Host.Tap("OpenGameTasks");
            game.Host.Run(1);
            Assert.True(game.Shows("Today's jobs"));
        }
        data.WriteConfig("GameTasksConfig", """{"availableGroupTypes":["Day"],"taskGroups":{"Day":null}}""");
        using (var game = new RunningGame(data))
        {
            game.Host.Run(3);
            Assert.True(game.Get<IGameTasksService>().IsReady);
        }
    }

    [Theory]
    [InlineData("Economy_ParametricPrices", """{"parametricPrices":{"house":{"parametricFormulaType":3}}}""")]
    [InlineData("ShopProducts", """[{"id":"pack","limit":{"limitType":5}}]""")]
    public void AFileThatNobodyCanUseIsNamedAndLeftOut(string key, string text)
    {
        var data = new MemoryFolder();
        data.WriteConfig(key, text);
        using var game = new RunningGame(data);
        Assert.Contains($"The value of {key} has ", Assert.Single(game.Errors));
        game.Host.Run(1);
        game.Host.Tap("roll_dice");
        game.Host.Run(0.3f);
        Assert.Equal(49, game.Balance(GameCurrencyConsts.DICE));
    }

    static IEnumerable<(string Key, object Value)> Defaults(RunningGame game)
    {
        // The challenges bring theirs when they are first played.
        IReadOnlyDictionary<string, object?>[] challenges = [TowerConsts.DEFAULT_CONFIGS, LuckyBoxConsts.DEFAULT_CONFIGS, ScrewSortConsts.DEFAULT_CONFIGS];
        foreach (var table in challenges)
            game.Get<IProjectConfigService>().RegisterDefaultValues(table);
        var field = typeof(ProjectConfigService).GetField("_defaults", BindingFlags.Instance | BindingFlags.NonPublic)!;
        foreach (var (key, value) in (Dictionary<string, object?>)field.GetValue(game.Get<IProjectConfigService>())!)
            if (value is not null) yield return (key, value);
    }

    static object Read(RunningGame game, string key, Type type)
    {
        object?[] args = [key, null, null];
        typeof(IProjectConfigService).GetMethod(nameof(IProjectConfigService.TryGet))!.MakeGenericMethod(type).Invoke(game.Get<IProjectConfigService>(), args);
        return args[1]!;
    }
}
