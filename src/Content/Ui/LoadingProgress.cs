using Content.Ui.Kit;
using Core.Registry;
using Core.ServiceFramework;

namespace Content.Ui;

/// <summary>Fills the bar with the share of the services that are ready.</summary>
sealed class LoadingProgress : Component
{
    public required Bar Bar { get; init; }

    protected override void OnUpdate(float delta)
    {
        float share = GlobalRegs.Regs.Resolve<IServicesController>()?.ReadyShare ?? 0;
        // Evenly, however unevenly the work goes on.
        if (Bar.Share < share) Bar.Share = MathF.Min(share, Bar.Share + 2.5f * delta);
    }
}
