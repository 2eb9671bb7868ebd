using Client.Gameplay.Ringroll.PlayerMode;
using Core.Common;
using Core.Logging;
using Core.Registry;
using Engine;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Services.Profile;

namespace Game.Tests.Gameplay.Conditions;

public sealed class ConditionConfigurationTests : IDisposable
{
    readonly EconomyGame _game = new();

    [Fact]
    public void AConditionIsReadWithAllItsPartsAndLives()
    {
        Assert.True(_game.Json.TryDeserialize<GameConditionConfig>("""
            {"conditionType":"combined","combineType":"AND","conditions":[
                {"conditionType":"SESSIONNUMBER","sessionIndex":1,"compareType":32,"baseArgs":{"order":3}},
                {"conditionType":"Combined","combineType":"OR","conditions":[{"conditionType":"ProfileRegistryBoolValue","key":"isOpen","targetValue":true}]}],
             "comment":"unknown members are passed over"}
            """, out var config));
        Assert.Equal("[ConditionType: SESSIONNUMBER, Order: 3, IsRiseReadyEventOnPass: True, RiseReadyOnPassThreshold: -1]",
            ((CombinedConditionConfig)config).Conditions[0].ToString());
        Assert.Equal(0, BaseConditionParams.Default.Order);

        Assert.False(_game.Conditions.CheckConditionIdPassed(config));
        _game.Registry.SetBool("isOpen", true);
        Assert.True(_game.Conditions.CheckConditionIdPassed(config));
        Assert.Empty(_game.Logs.At(LogslevelEnum.Error));

        Assert.True(_game.Json.TryDeserialize<GameConditionConfig>(_game.Json.Serialize(config), out var copy));
        Assert.True(_game.Conditions.CheckConditionIdPassed(copy));
    }

    [Theory]
    [InlineData("""{"conditionType":"TotalGameTime"}""", "'TotalGameTime' not recognized")]
    [InlineData("""{"combineType":"AND"}""", "'MISSING' not recognized")]
    [InlineData("""{"conditionType":"Combined","conditions":[{"conditionType":""}]}""", "'' not recognized")]
    public void AnUnknownKindIsRefusedWithOneLine(string json, string expected)
    {
        Assert.False(_game.Json.TryDeserialize<GameConditionConfig>(json, out _));
        Assert.Contains(expected, Assert.Single(_game.Logs.At(LogslevelEnum.Exception)));
    }

    [Theory]
    [InlineData("""{"conditionType":"AnimationChanged","animationIdRegex":"(","changeType":"Ended"}""")]
    [InlineData("""{"conditionType":"AnimationChanged","animationIdRegex":".*","changeType":"ended"}""")]
    [InlineData("""{"conditionType":"Combined","combineType":"and"}""")]
    [InlineData("""{"conditionType":"EventTrigger","eventTriggerId":"any","passState":7}""")]
    public void WhatCannotBeUnderstoodInsideARecordCostsOneLineAndNeverPasses(string json)
    {
        Assert.True(_game.Json.TryDeserialize<GameConditionConfig>(json, out var config));
        using var condition = _game.Conditions.CreateConditionModel(config);
        _game.Animations.RegisterAnimation(default, "any", 1).Complete();
        Assert.False(condition.IsPassed);
        Assert.Single(_game.Logs.At(LogslevelEnum.Error));
    }

    [Fact]
    public void WithoutAConfigurationTheGateIsOpen()
    {
        Assert.True(_game.Conditions.CreateConditionByConfigName("nowhere").IsPassed);
        Assert.Contains("Condition config is null. Condition type: ", _game.Logs.At(LogslevelEnum.Warning));
    }

    [Fact]
    public void TheHeaviestPassingAlternativeIsChosenAndStaysUntilAnotherPasses()
    {
        ConditionedValue<string>[] alternatives =
        [
            new("a", 1, Flag("a")), new("b", 2, Flag("b")), new("also b", 2, Flag("b")), new("c", 3, Flag("c")),
        ];
        var updated = new EventWrapper();
        int changes = 0;
        var model = _game.Conditions.GetConditionedValueModel(() => alternatives, updated, "rollback");
        model.ValueChanged += () => changes++;
        Assert.Equal("rollback", model.CurrentValue);

        foreach (string flag in (string[])["b", "a", "c"]) _game.Registry.SetBool(flag, true);
        Assert.Equal(("c", 2), (model.CurrentValue, changes));
        foreach (string flag in (string[])["a", "b", "c"]) _game.Registry.SetBool(flag, false);
        Assert.Equal("c", model.CurrentValue);

        alternatives = [new("new", 1)];
        updated.Raise();
        Assert.Equal(("new", 3), (model.CurrentValue, changes));
        alternatives = [];
        updated.Raise();
        Assert.Equal("rollback", model.CurrentValue);
    }

    [Fact]
    public void AConditionedConfigurationIsTheOneUnderTheChosenKey()
    {
        (_game.Configuration.Values["plain"], _game.Configuration.Values["rich"]) = ("bread", "cake");
        var model = _game.Conditions.GetConditionedConfigModel<string>(() => [new("rich", 1, Flag("isRich"))], new(), "plain");
        Assert.Equal("bread", model.GetConfig().Config);
        _game.Registry.SetBool("isRich", true);
        Assert.Equal("cake", model.GetConfig().Config);
        Assert.Same(model.GetConfig(), model.GetConfig());
    }

    [Theory]
    [InlineData(false, "no yes yes no")]
    [InlineData(true, "no yes")]
    public void ATemplateFollowsItsConditionAsLongAsItLives(bool unsubscribesOnPass, string expected)
    {
        _game.Configuration.Values["isOpen"] = Flag("isOpen");
        GlobalRegs.Regs.Bind(_game.Conditions);
        var heard = new List<string>();
        var sign = new ConditionComponent { ConditionConfigId = "isOpen", UnsubscribeOnPass = unsubscribesOnPass };
        sign.Passed.AddListener(() => heard.Add("yes"));
        sign.NotPassed.AddListener(() => heard.Add("no"));
        var door = new SceneObject("door").With(sign);
        _game.Host.Frame();
        foreach (bool isOpen in (bool[])[true, true, false]) _game.Registry.SetBool("isOpen", isOpen);
        door.Destroy();
        _game.Host.Frame();
        _game.Registry.SetBool("isOpen", true);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void ANewPlayerIsWelcomeUntilTheWelcomeEnds()
    {
        var config = (ConditionedValuesConfig<string>)PlayerInfoConsts.DEFAULT_CONFIGS["PlayerStatusConds"]!;
        var status = _game.Conditions.GetConditionedValueModel(() => config.ConfigValues, new(), config.RollbackValue);
        Assert.Equal(nameof(PlayerStatusEnum.Welcome), status.CurrentValue);
        _game.BeginFirstSession();
        _game.Host.Clock.Advance(48 * 60 * 60 + 1);
        Assert.Equal(nameof(PlayerStatusEnum.Default), status.CurrentValue);
    }

    public void Dispose() => _game.Dispose();

    static ProfileRegistryBoolConditionConfig Flag(string key) => new(key, true);
}
