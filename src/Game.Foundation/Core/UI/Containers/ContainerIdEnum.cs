namespace Core.UI.Containers;

public enum ContainerIdEnum
{
    /// <summary>At the right of the dice board.</summary>
    RingrollRight = 0,
}
