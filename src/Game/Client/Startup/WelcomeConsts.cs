using Client.Gameplay.RoomBuild.Conditions;
using Gameplay.Conditions.Kinds;
using Services.Profile;

namespace Gameplay.Conditions.Segments;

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

    /// <summary>On the very border a player is both, so that no rule of either kind starts late.</summary>
    public static CombinedConditionConfig NOT_WELCOME_CONDITION => new(
        [
            new ProfileRegistryBoolConditionConfig(nameof(RegistryKeyEnum.IsWelcomeModeEnd), true, new(order: 1)),
            new TimeFromFirstSessionConditionConfig(WelcomeSeconds, CompareTypeEnum.GEQUAL),
            new SessionNumberConditionConfig(WelcomeSessions, CompareTypeEnum.GEQUAL),
            new RoomIndexConditionConfig(WelcomeRoomIndex, CompareTypeEnum.GEQUAL),
        ],
        CombineTypeEnum.OR);
}
