namespace Core.UI.Popups.Autoskip;

public interface IAutoskipFactory
{
    /// <summary>A new one for each use.</summary>
    AutoskipModel Create();
}

public sealed class AutoskipFactory(IGameTimeService timeService) : IAutoskipFactory
{
    public AutoskipModel Create() => new(timeService);
}
