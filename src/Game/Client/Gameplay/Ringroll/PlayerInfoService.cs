using Client.Gameplay.RoomBuild.Conditions;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Services.Configuration;
using Services.Profile;
using Services.Store;

namespace Client.Gameplay.Ringroll.PlayerMode;

public sealed class PlayerInfoService(
    IConfigProxy<ConditionedValuesConfig<string>> config, IGameConditionsService conditionsService, ServiceInitParams initParams, ILogsService logsService)
    : Service(initParams, logsService), IPlayerInfoService
{
    ConditionedValueModel<string>? _status;

    public event Action? PlayerStatusChanged;

    public string PlayerStatus => _status?.CurrentValue ?? nameof(PlayerStatusEnum.Uninited);
    public string GetReport() => $"PlayerStatus: {PlayerStatus}";

    protected override Task InitAsyncInternal()
    {
        if (_status is null)
        {
            _status = conditionsService.GetConditionedValueModel(() => config.Config.ConfigValues, config.EventWrapper, config.Config.RollbackValue);
            _status.ValueChanged += TellChange;
        }
        TellChange();
        Ready();
        return Task.CompletedTask;
    }

    void TellChange()
    {
        LogsService.Verbose($"PlayerStatusChanged {PlayerStatus}");
        PlayerStatusChanged?.Invoke();
    }
}

public static class PlayerInfoConsts
{
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS { get; } = new Dictionary<string, object?>
    {
        [nameof(ProjectConfigKeyEnum.PlayerStatusConds)] = new ConditionedValuesConfig<string>(nameof(PlayerStatusEnum.Default),
        [
            new(nameof(PlayerStatusEnum.Default), Weight: 1),
            new(nameof(PlayerStatusEnum.Welcome), Weight: 2, WelcomeConsts.WELCOME_CONDITION),
            new(nameof(PlayerStatusEnum.Payer), Weight: 3, PayingPlayersConsts.PAYING_PLAYER_CONDITION),
        ]),
    };
}

/// <summary>Who counts as a new player.</summary>
public static class WelcomeConsts
{
    const int WelcomeSeconds = 48 * 60 * 60;
    const int WelcomeSessions = 5;
    const int WelcomeRoomIndex = 2;

    public static CombinedConditionConfig WELCOME_CONDITION => new(
        [
            new ProfileRegistryBoolConditionConfig(nameof(RegistryKeyEnum.IsWelcomeModeEnd), false),
            new TimeFromFirstSessionConditionConfig(WelcomeSeconds, CompareTypeEnum.LEQUAL),
            new SessionNumberConditionConfig(WelcomeSessions, CompareTypeEnum.LEQUAL),
            new RoomIndexConditionConfig(WelcomeRoomIndex, CompareTypeEnum.LEQUAL),
        ],
        CombineTypeEnum.AND);

    /// <summary>Exactly at a limit both this and <see cref="WELCOME_CONDITION"/> hold, so that the rules of neither start late.</summary>
    public static CombinedConditionConfig NOT_WELCOME_CONDITION => new(
        [
            new ProfileRegistryBoolConditionConfig(nameof(RegistryKeyEnum.IsWelcomeModeEnd), true, new(order: 1)),
            new TimeFromFirstSessionConditionConfig(WelcomeSeconds, CompareTypeEnum.GEQUAL),
            new SessionNumberConditionConfig(WelcomeSessions, CompareTypeEnum.GEQUAL),
            new RoomIndexConditionConfig(WelcomeRoomIndex, CompareTypeEnum.GEQUAL),
        ],
        CombineTypeEnum.OR);
}

public sealed class PlayerInfoServiceIniter(IRegs regs, ServiceInitParams initParams, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(PlayerInfoConsts.DEFAULT_CONFIGS);
        regs.Bind<IPlayerInfoService>(new PlayerInfoService(
            regs.Config<ConditionedValuesConfig<string>>(ProjectConfigKeyEnum.PlayerStatusConds),
            regs.Need<IGameConditionsService>(), initParams, LogsService));
    }
}
