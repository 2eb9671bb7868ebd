using Core.Probabilities;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Challenges;

public sealed class ChallengeService(
    IProbabilityService probabilities, IConfigProxy<ChallengeConfig> config, ServiceInitParams initParams, ILogsService logsService)
    : Service(initParams, logsService), IChallengeService
{
    readonly ILogsService _logsService = logsService;

    public ChallengeTypeEnum GetChallengeType(int globalProgressLevel)
    {
        var kinds = config.Config.Probs is { Length: > 0 } levels ? levels[Math.Clamp(globalProgressLevel, 0, levels.Length - 1)].GetValues() : [];
        // Nobody could play the others: a roll that ended there would never end.
        var playable = Array.FindAll(kinds, kind => kind.Value is ChallengeTypeEnum.Tower or ChallengeTypeEnum.LuckyBox);
        var type = playable.Any(kind => kind.Weight > 0) ? probabilities.GetRandomWithProbability(playable) : ChallengeTypeEnum.Tower;
        _logsService.Verbose($"The challenge of level {globalProgressLevel} is {type}.");
        return type;
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
