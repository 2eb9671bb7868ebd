using Services.Database.LocalResources;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Actor.Init;

/// <param name="root">The board's root, over which the token moves.</param>
public sealed class RingrollActorInitializer(IRegs regs, IRingrollActivity activity, Transform root, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        if (regs.Need<ILocalResourcesService>().Load<Template>("Ringroll/Actor/ActorContainer") is not { } template)
        {
            LogsService.Error("The token's template is missing.");
            return;
        }
        var container = template.Make();
        container.Transform.SetParent(root);
        var looks = regs.TemplatesPool(LogsService, "actor");
        activity.ActorViewController = new RingrollActorViewController(
            regs.Need<IProfileService>(), looks, regs.Need<IInventoryService>(), container.Get<IActorContainerView>()!);
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
