using Client.Gameplay.Ringroll.Configuration;
using Core.Probabilities;
using Services.Configuration;
using Services.JsonSerialization;

namespace Client.Gameplay.Ringroll.Challenges;

public interface IChallengeService : IService
{
    /// <summary>Draws anew with every call.</summary>
    ChallengeTypeEnum GetChallengeType(int globalProgressLevel);
}

public sealed class ChallengeService(
    IProbabilityService probabilities, IConfigProxy<ChallengeConfig> config, ServiceInitParams initParams, ILogsService logsService)
    : Service(initParams, logsService), IChallengeService
{
    public ChallengeTypeEnum GetChallengeType(int globalProgressLevel)
    {
        var levels = config.Config.Probs ?? [];
        int configIndex = Math.Clamp(globalProgressLevel, 0, Math.Max(0, levels.Length - 1));
        var kinds = levels.Length > 0 ? levels[configIndex].GetValues() : [];
        // A slot can start only these two, so a roll must not lead to another one.
        var playable = Array.FindAll(kinds, kind => kind.Value is ChallengeTypeEnum.Tower or ChallengeTypeEnum.LuckyBox);
        var type = playable.Any(kind => kind.Weight > 0) ? probabilities.GetRandomWithProbability(playable) : ChallengeTypeEnum.Tower;
        LogsService.Verbose($"[ChallengeService] GetChallengeType: {type} configIndex: {configIndex}");
        return type;
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}

[JsonByName]
public enum ChallengeTypeEnum
{
    Tower = 40,
    ScrewSort = 50,
    LuckyBox = 60,
}

public sealed record ChallengeConfig
{
    /// <summary>By progress level, from 0; the last one serves every higher level.</summary>
    public AllProbabilities<ChallengeTypeEnum>[] Probs { get; init; } = [];
}

public sealed class ChallengeServiceIniter(IRegs regs, ServiceInitParams initParams, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IChallengeService>(new ChallengeService(
        regs.Need<IProbabilityService>(),
        regs.Config<ChallengeConfig>(RingrollProjectConfigKeyEnum.ChallengeConfig),
        initParams, LogsService));
}
