using Client.Gameplay.Ringroll.Challenges;
using Core.Patterns.StateMachines;

namespace Client.Gameplay.States;

/// <summary>Tells a challenge by how much its rewards are multiplied, and returns to the board when it asks for that.</summary>
public abstract class ChallengeGameplayState : ModeGameplayState
{
    readonly ChallengeRewardMultiplier _multiplier = new();
    readonly IChallengeActivity _activity;

    protected ChallengeGameplayState(IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IChallengeActivity activity)
        : base(commandSwitcher, activity)
    {
        _activity = activity;
        activity.RewardMultiplier = _multiplier;
        activity.ExitCalled += () => CommandSwitcher.TryDoCommand(GameplayStateCommandEnum.SwitchToRingroll, null);
    }

    protected override Task OnEnterStateAsync(StateChangeArgs? args)
    {
        _multiplier.SetBaseMultiplier(args is ChallengeStateArgs challenge ? challenge.Multiplier : 1);
        return base.OnEnterStateAsync(args);
    }

    protected override Task OnExitStateAsync(StateChangeArgs? args, Action onExitComplete)
    {
        _activity.SettleVisit();
        return base.OnExitStateAsync(args, onExitComplete);
    }
}
