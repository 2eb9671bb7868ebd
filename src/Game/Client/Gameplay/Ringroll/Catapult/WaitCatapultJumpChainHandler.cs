namespace Client.Gameplay.Ringroll.Catapult;

/// <summary>Waits until the token's time in the air is over, or somebody calls it back.</summary>
public sealed class WaitCatapultJumpChainHandler(
    float duration, IFrameTickEvents frames, ICatapultService catapultService, EventWrapper skipEvent, ILogsService logsService)
    : ChainHandler(logsService)
{
    readonly float _totalTime = duration;
    float _left = duration;
    ChainParams? _args;

    protected override void LocalChainStepRun(ChainParams args)
    {
        _args = args;
        frames.FrameTick += OnFrame;
        skipEvent.Raised += OnSkip;
    }

    protected override void OnDispose()
    {
        frames.FrameTick -= OnFrame;
        skipEvent.Raised -= OnSkip;
    }

    void OnFrame(float delta)
    {
        _left -= delta;
        catapultService.SetTimeElapsed(_left, _totalTime);
        if (_left <= 0) TryRunNext(_args!);
    }

    void OnSkip() => TryRunNext(_args!);
}
