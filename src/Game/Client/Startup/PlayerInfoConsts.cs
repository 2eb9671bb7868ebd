using Gameplay.PlayerInfo;
using Services.Configuration;

namespace Gameplay.Conditions.Segments;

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
