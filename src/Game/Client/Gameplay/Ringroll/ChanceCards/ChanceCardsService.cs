using Client.Gameplay.Ringroll.ChanceCards.Popup;
using Client.Gameplay.Ringroll.Speedups;
using Core.Probabilities;
using Core.UI.Fly;
using Core.UI.Popups;
using Core.Utilities;
using Gameplay.Conditions;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.ChanceCards;

public interface IChanceCardsService
{
    ChanceCard GetRandomChanceCard();

    /// <summary>Draws a card, shows it and gives its rewards times the multiplier. The callback runs after the card is closed.</summary>
    void OpenCard(Callback? callback, int multiplier);
}

public sealed class ChanceCardsService(
    IConfigProxy<ChanceCardsConfig> config, IProbabilityService probabilityService, IPopupsService popupsService, IRewardsService rewardsService,
    ISpeedupService speedupService, IGameConditionsService conditionsService, ILogsService logsService)
    : IChanceCardsService, IRewardApplier
{
    const string RequestPoint = nameof(RewardRequestPointEnum.OpenChanceCard);

    /// <summary>Seconds.</summary>
    const float FlyDuration = 1;

    ConditionedConfigModel<ChanceCardsProbabilitiesConfig>? _probabilities;

    ConditionedConfigModel<ChanceCardsProbabilitiesConfig> Probabilities => _probabilities ??=
        conditionsService.GetConditionedConfigModel<ChanceCardsProbabilitiesConfig>(
            () => config.Config.CardsConfigs.ConfigNames, config.EventWrapper, config.Config.CardsConfigs.RollbackConfigName);

    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not CustomActionRewardData { ActionTypeParsed: RewardActionTypeEnum.OpenChanceCard } action) return false;
        OpenCard(action.Callback, action.Count);
        return true;
    }

    public ChanceCard GetRandomChanceCard()
    {
        var cards = config.Config.Cards;
        // A card that gives nothing would stop the roll that draws it.
        var drawable = Array.FindAll(
            Probabilities.GetConfig().Config.Probabilities.GetValues(), card => cards.GetValueOrDefault(card.Value) is { CanBeDrawn: true });
        var type = probabilityService.GetRandomWithProbability(drawable);
        return new(type, cards[type]);
    }

    public void OpenCard(Callback? callback, int multiplier)
    {
        // What the card gives may speed up the next ones, but not itself.
        float skipDelay = config.Config.AutoskipDuration * speedupService.DurationMultiplier;
        var card = GetRandomChanceCard();
        var rewards = Array.ConvertAll(
            probabilityService.GetRandomWithProbability(card.CardConfig.RewardProbabilities.GetValues()), reward => reward.GetMultiplied(multiplier));

        new Chain<OpenCardChainParams>(new OpenChanceCardPopupChainHandler(popupsService, card, skipDelay, logsService))
            .SetNext(rewardsService.GetApplyRewardParallelChainHandler(
                Give(rewards), FlyDuration, RequestPoint, new DefaultFlyOriginProvider(static _ => ScreenUtils.CenterCoords), applyRewards: false))
            .SetNext(new ActionChainHandler(() => callback?.Success(), logsService))
            .Run(new());
    }

    /// <summary>Gives the rewards before the card is shown, so that the player has them even if the game is closed in front of it.</summary>
    RewardEntity[] Give(RewardEntity[] rewards)
    {
        var given = rewards;
        rewardsService.Receive(new(rewards, RequestPoint, new(result => given = result.UnpackedRewards.GetUnpackedRewards())));
        return given;
    }
}

public sealed class ChanceCardsInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(ChanceCardsConsts.DEFAULT_CONFIGS);
        var rewards = regs.Need<IRewardsService>();
        var service = new ChanceCardsService(
            regs.Config<ChanceCardsConfig>(ChanceCardConfigKeyEnum.Economy_ChanceCards),
            regs.Need<IProbabilityService>(), regs.Need<IPopupsService>(), rewards, regs.Need<ISpeedupService>(),
            regs.Need<IGameConditionsService>(), LogsService);
        regs.Bind<IChanceCardsService>(service);
        rewards.RegisterApplier(service);
    }
}
