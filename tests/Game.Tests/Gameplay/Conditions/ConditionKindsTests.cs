using Core.Animations.State;
using Core.Events;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Services.Profile;
using Services.Profile.Inventory;

namespace Game.Tests.Gameplay.Conditions;

public sealed class ConditionKindsTests : IDisposable
{
    readonly EconomyGame _game = new();
    readonly List<string> _heard = [];

    [Theory]
    [InlineData(-1, true, "P C P C P C P C")]
    [InlineData(0, true, "P C")]
    [InlineData(1, true, "P C P C")]
    [InlineData(1, false, "C C")]
    public void TheLimitOfPassEventsEndsAllEvents(int threshold, bool isRaised, string expected)
    {
        var trigger = Make(new EventTriggerConditionConfig("sun", EventTriggerPassedEnum.AlwaysTrue, new(0, isRaised, threshold)));
        for (int i = 0; i < 4; i++) _game.Events.Fire(new CommonGameEvents.GameTriggerEvent("SUN"));
        Assert.Equal(expected, string.Join(' ', _heard));
        Assert.True(trigger.IsPassed);
    }

    [Theory]
    [InlineData(2, 1, 2, "00001001001")]
    [InlineData(2, 2, 1, "00101101101")]
    [InlineData(0, 2, 0, "11111111111")]
    [InlineData(0, 0, 3, "00000000000")]
    public void CountedRequestsAreLetThroughInTheirPattern(int startSkip, int row, int interval, string expected)
    {
        var counter = Make(new RequestsCounterGameConditionConfig("ad", interval, row, startSkip));
        string Pattern() => string.Concat(expected.Select(_ =>
        {
            _game.Events.Fire(new RuleRequestEvent("AD"));
            return counter.IsPassed ? '1' : '0';
        }));
        Assert.Equal(expected, Pattern());
        Assert.Equal(expected.Length, _game.LocalDatabase.GetInt("REQUESTS_COUNT_ad", 0));
        counter.TryReset();
        Assert.Equal(expected, Pattern());
    }

    [Fact]
    public void ACombinationStartsItsPartsAnewWhenItPasses()
    {
        var interval = new IntervalGameConditionConfig(5, 5);
        var both = Make(new CombinedConditionConfig([interval, new ProfileRegistryBoolConditionConfig("isOpen", true)], CombineTypeEnum.AND));
        _game.Host.Run(1);
        Assert.False(both.IsPassed);
        _game.Registry.SetBool("isOpen", true);
        Assert.Equal(["P", "C", "C"], _heard.TakeLast(3));
        Assert.False(both.IsPassed);
        _game.Host.Run(4.9f);
        Assert.False(both.IsPassed);
        _heard.Clear();
        _game.Host.Run(0.2f);
        Assert.Contains("P", _heard);
    }

    [Theory]
    [InlineData(CombineTypeEnum.AND, "", true)]
    [InlineData(CombineTypeEnum.OR, "", false)]
    [InlineData(CombineTypeEnum.AND, "10", false)]
    [InlineData(CombineTypeEnum.OR, "01", true)]
    [InlineData(CombineTypeEnum.NONE, "11", false)]
    public void CombinationsFollowTheirType(CombineTypeEnum type, string parts, bool expected) =>
        Assert.Equal(expected, _game.Conditions.CheckConditionIdPassed(new CombinedConditionConfig(
            [.. parts.Select(part => new EventTriggerConditionConfig(
                "x", part == '1' ? EventTriggerPassedEnum.AlwaysTrue : EventTriggerPassedEnum.AlwaysFalse))], type)));

    [Fact]
    public void PartsThatWakeEachOtherComeToRest()
    {
        _game.LocalDatabase.SetBool("flag", true);
        Make(new CombinedConditionConfig(
            [new LocalDatabaseBoolTrueConditionConfig("flag"), new RequestsCounterGameConditionConfig("ad", 0, 1, 0)], CombineTypeEnum.OR));
        _game.Events.Fire(new RuleRequestEvent("ad"));
        Assert.Contains("P", _heard);
        Assert.Equal(0, _game.LocalDatabase.GetInt("REQUESTS_COUNT_ad", -1));
    }

    [Fact]
    public void AnAnimationPassesUntilItChangesOtherwise()
    {
        var ended = Make(new AnimationChangedConditionConfig("ROOM.*open", AnimationChangeTypeEnum.Ended));
        var opening = _game.Animations.RegisterAnimation(AnimationGroupEnum.Fly, "room_is_open", 1);
        Assert.False(ended.IsPassed);
        opening.Complete();
        Assert.Equal(["P", "C"], _heard);
        _game.Animations.RegisterAnimation(AnimationGroupEnum.Fly, "elsewhere", 1);
        Assert.True(ended.IsPassed);
        _game.Animations.RegisterAnimation(AnimationGroupEnum.Fly, "room_is_open", 1);
        Assert.False(ended.IsPassed);
    }

    [Fact]
    public void ASessionTimeCanEndItself()
    {
        var late = Make(new CurrentSessionTimeConditionConfig(2, 0.5f, isDisposeOnPass: true, CompareTypeEnum.GEQUAL));
        _game.Host.Run(1);
        Assert.False(late.IsPassed);
        _game.Host.Run(5);
        Assert.Single(_heard, "P");
        Assert.True(late.IsPassed);
    }

    [Fact]
    public void ProfileConditionsFollowTheProfile()
    {
        _game.Registry.SetInt("rolls", 7);
        var more = Make(new ProfileRegistryIntDeltaToCurrentReachedConditionConfig("rolls", 4));
        _game.Registry.ChangeInt("rolls", 3);
        Assert.Equal((false, 0.75f, "3 / 4"), (more.IsPassed, more.ProgressNormalized, more.ProgressText));
        _game.Registry.ChangeInt("rolls", 1);
        Assert.Equal(["C", "P", "C"], _heard);
        more.Dispose();
        Assert.DoesNotContain("rolls_conditionStartValue", _game.Registry.Ints.Keys);

        _game.BeginFirstSession();
        var time = new TimeFromFirstSessionConditionConfig(3600, CompareTypeEnum.GEQUAL);
        Assert.False(_game.Conditions.CheckConditionIdPassed(time));
        _game.Host.Clock.Advance(3600);
        Assert.True(_game.Conditions.CheckConditionIdPassed(time));
        Assert.True(_game.Conditions.CheckConditionIdPassed(new SessionNumberConditionConfig(1, CompareTypeEnum.EQUAL)));
        Assert.True(_game.Conditions.CheckConditionIdPassed(new IsWelcomeModeConditionConfig(2, 2)));
        Assert.False(_game.Conditions.CheckConditionIdPassed(new IsWelcomeModeConditionConfig(2, 1)));
    }

    [Fact]
    public void InventoryConditionsFollowTheStock()
    {
        var any = new HasOneOfInventoryItemConditionConfig(["x4", "shield"]);
        Assert.False(_game.Conditions.CheckConditionIdPassed(any));
        var group = Make(new InventoryItemCountReachedConditionConfig(InventoryItemGroupEnum.Status, "x2", 3));
        _game.Inventory.TryChangeItemCount("Cherry1", 9, out _, "test");
        Assert.Empty(_heard);
        _game.Inventory.TryChangeItemCount("shield", 2, out _, "test");
        Assert.Equal(["P", "C"], _heard);
        Assert.True(_game.Conditions.CheckConditionIdPassed(any));
        group.Dispose();
        _game.Inventory.TryChangeItemCount("shield", 2, out _, "test");
        Assert.Equal(2, _heard.Count);
    }

    public void Dispose() => _game.Dispose();

    ConditionRuntime Make(GameConditionConfig config)
    {
        var condition = _game.Conditions.CreateConditionModel(config);
        condition.ConditionPassed += () => _heard.Add("P");
        condition.Checked += () => _heard.Add("C");
        return condition;
    }
}
