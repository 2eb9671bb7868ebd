using Infrastructure.EngineBAAS;
using Services.Analytics;

namespace Services.Authentication;

/// <summary>Does nothing when a sign-in service is bound already.</summary>
public sealed class AuthInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    AuthService? _authService;

    protected override void DoInstallStep0()
    {
        if (regs.IsBound<IAuthService>()) return;
        var backend = regs.Need<ICloudBackend>();
        var provider = backend.GamesService is { } gamesService ? new GPGSAuthIdentityProvider(gamesService, LogsService) : null;
        // Without platform accounts there is nothing to wait for.
        var authParams = provider is null ? new AuthParams([0, 8], 1) : new AuthParams([3, 5, 8], 3);
        var proxy = new DefaultAuthProxy(LogsService, new EngineCloudAuthenticator(backend.SignIn, LogsService), provider);
        if (provider is null && backend.State == CloudInitStateEnum.Initialized)
        {
            // A backend on this machine answers at once, so services that are built after this one already find the remote values.
            proxy.TryPreInit();
            proxy.AnonymousAuthAsync().Forget();
        }
        _authService = new(authParams, proxy, regs.Need<IEventBus>(), serviceInitParams, LogsService);
        regs.Bind<IAuthService>(_authService);
    }

    protected override void DoInstallStep1()
    {
        if (_authService is not null && regs.Resolve<IAnalyticsService>() is { } analytics)
            _ = new AuthSuccessAnalyticsPoint(analytics, regs.Need<IEventBus>());
    }
}
