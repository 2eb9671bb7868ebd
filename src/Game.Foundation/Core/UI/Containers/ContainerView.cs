namespace Core.UI.Containers;

public sealed class ContainerView : SceneBehaviourEx, IContainerView
{
    public required ContainerIdEnum Id { get; init; }
    public required Transform ContentRoot { get; init; }

    // Whoever reads a rectangle gets it arranged.
    public void RebuildLayout() => _ = (ContentRoot as RectTransform)?.ScreenRect;

    protected override void OnCreated() => GlobalRegs.Regs.Resolve<IGameUIService>()!.RegisterContainer(this, Id.ToString());
}
