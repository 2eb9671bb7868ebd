using Core.GameTime;
using Core.Registry;
using Core.ServiceFramework;
using Game.Tests.Core.Cameras;
using Game.Tests.Gameplay;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies;
using Services.PushNotifications;

namespace Game.Tests.Services.PushNotifications;

public sealed class PushNotificationsServiceTests : IDisposable
{
    readonly EconomyGame _game = new();
    readonly RecordedSystem _system = new();

    [Theory]
    [InlineData("19:10:00", 240, "1 09:10:00")]
    [InlineData("04:30:00", 240, "0 09:30:00")]
    [InlineData("16:59:30", 240, "0 20:59:30")]
    [InlineData("20:00:00", 60, "1 09:00:00")]
    [InlineData("23:47:00", 1440, "2 09:47:00")]
    public void NobodyIsWokenAtNight(string now, int minutes, string expected)
    {
        _game.Host.Clock.UtcNow = _game.Host.Clock.UtcNow.Date + TimeSpan.Parse(now);
        var today = _game.Host.Clock.UtcNow.Date;
        var service = Start();
        service.Schedule(new(7, "", "", minutes, RemoveIfAlreadyExists: true));
        _game.Host.Run(4);
        var delivery = _system.Pending[7];
        Assert.Equal(expected, $"{(delivery.Date - today).Days} {delivery:HH:mm:ss}");
    }

    [Fact]
    public void WhatThisRunHasPlannedTakesThePlaceOfEarlierPlans()
    {
        _system.Pending[7] = _system.Pending[8] = default;
        _game.Give(GameCurrencyConsts.DICE, 50);
        var service = Start(new BalanceValueReachedConditionConfig(GameCurrencyConsts.DICE, 30, CompareTypeEnum.LEQUAL));
        for (int i = 0; i < 3; i++) service.Schedule(new(7, "", "", 60, RemoveIfAlreadyExists: true));
        service.Schedule(new(9, "", "", 60, RemoveIfAlreadyExists: true));
        service.CancelPendingNotification(9);
        _game.Host.Run(20);
        Assert.Equal((false, ServiceStateEnum.NONE), (service.IsProcessing, service.ServiceState));

        _game.Currencies.ChangeBalance(new(GameCurrencyConsts.DICE, 0, BalanceChangeTypeEnum.SetZero, "test"));
        _game.Host.Run(1);
        Assert.True(service.IsProcessing);
        _game.Host.Run(3);
        Assert.Equal((false, true), (service.IsProcessing, service.IsReady));
        Assert.Equal([7], _system.Pending.Keys);
        Assert.NotEqual(default, _system.Pending[7]);
    }

    [Fact]
    public void ARefusalIsTheLastWordUntilThePlayerAsksForIt()
    {
        _system.Answer = PushPermissionStatusEnum.Denied;
        _system.Pending[7] = default;
        var service = Start();
        _game.Host.Run(4);
        Assert.Equal((false, ServiceStateEnum.LIMITED, 1), (service.IsNotificationEnabledByUser, service.ServiceState, _system.Questions));
        Assert.Empty(_system.Pending);

        // The player has a moment to allow it in the system's settings.
        service.SetNotificationEnabled(true, ServiceInitSourceEnum.ManuallyByUser);
        _game.Host.Run(4);
        Assert.True(service.IsProcessing);
        _system.Answer = PushPermissionStatusEnum.Granted;
        _game.Host.Run(3);
        Assert.Equal((true, true, 3), (service.IsNotificationEnabledByUser, service.IsReady, _system.Questions));
    }

    [Fact]
    public void AnAnswerThatComesAfterThePlayersNoChangesNothing()
    {
        _system.AnswerDelay = 2;
        var service = Start();
        _game.Host.Run(3);
        service.SetNotificationEnabled(false, ServiceInitSourceEnum.ManuallyByUser);
        _game.Host.Run(3);
        Assert.Equal((false, false, false), (service.IsNotificationEnabledByUser, service.IsProcessing, service.IsReady));
    }

    [Fact]
    public void WhoeverSaysNoBeforeTheQuestionIsNotAsked()
    {
        _game.Give(GameCurrencyConsts.DICE, 50);
        var service = Start(new BalanceValueReachedConditionConfig(GameCurrencyConsts.DICE, 30, CompareTypeEnum.LEQUAL));
        service.SetNotificationEnabled(false, ServiceInitSourceEnum.ManuallyByUser);
        _game.Currencies.ChangeBalance(new(GameCurrencyConsts.DICE, 0, BalanceChangeTypeEnum.SetZero, "test"));
        _game.Host.Run(4);
        Assert.Equal((false, 0), (service.IsNotificationEnabledByUser, _system.Questions));
    }

    [Fact]
    public void ASystemThatBringsNothingIsEnoughToPlan()
    {
        var service = Start(system: new PlaceholderPushNotificationsApi());
        service.Schedule(new((int)PushNotificationIdEnum.PERIODIC_4H, "", "", 240, RemoveIfAlreadyExists: true));
        service.Schedule(new(14001, "", "", 30, RemoveIfAlreadyExists: true));
        _game.Host.Run(4);
        Assert.Equal((true, null), (service.IsReady, service.LastTappedNotification?.Id));
        Assert.Equal(["PERIODIC_4H, Mins:240", "14001, Mins:30"], service.AllPlannedNotifications.Values.Select(static planned => $"{planned}"));
    }

    PushNotificationsService Start(GameConditionConfig? condition = null, IPushNotificationsApi? system = null)
    {
        var service = new PushNotificationsService(
            _game.Regs.Need<IEngineLifecycle>(), new DeviceDateTime(), _game.LocalDatabase,
            new Fixed<PushNotificationsCommonConfig>(new() { DayHourStart = 9, DayHourEnd = 20, InitDelayMs = 2000, InitCondition = condition }),
            _game.Conditions, () => system ?? _system,
            new(nameof(ServiceTypeEnum.PushNotificationsCore), _game.Regs.Need<IServicesController>(), new ServiceDeps([]),
                _game.Regs.Need<IEngineLifecycle>()),
            _game.Logs);
        _game.Host.Frame();
        return service;
    }

    public void Dispose() => _game.Dispose();

    sealed class RecordedSystem : IPushNotificationsApi
    {
        public Dictionary<int, DateTime> Pending { get; } = [];
        public PushPermissionStatusEnum Answer { get; set; } = PushPermissionStatusEnum.Granted;
        public float AnswerDelay { get; set; }
        public int Questions { get; private set; }

        public bool Initialized { get; private set; }
        public IReadOnlyList<PendingPushNotification> PendingNotifications =>
            [.. Pending.Select(static pending => new PendingPushNotification(new() { Id = pending.Key }, pending.Value))];

        public event Action<PendingPushNotification>? LocalNotificationExpired { add { } remove { } }
        public event Action<PendingPushNotification>? LocalNotificationDelivered { add { } remove { } }

        public void PreInitialize() => Initialized = true;

        public async Task<PushPermissionStatusEnum> RequestNotificationPermissionAsync()
        {
            Questions++;
            await Engine.MainLoop.Seconds(AnswerDelay);
            return Answer;
        }

        public void CancelNotification(int notificationId) => Pending.Remove(notificationId);
        public void CancelAllNotifications() => Pending.Clear();
        public PushNotificationData CreateNotification() => new();
        public PushNotificationData? GetLastTappedNotification() => null;

        public PendingPushNotification ScheduleNotification(PushNotificationData notification, DateTime deliveryTime)
        {
            Pending.Add(notification.Id!.Value, deliveryTime);
            return new(notification, deliveryTime);
        }
    }
}
