namespace Core.UI.Animations;

public sealed class AnimationServiceInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IAnimationService>(new AnimationService());
}
