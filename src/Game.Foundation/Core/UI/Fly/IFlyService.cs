namespace Core.UI.Fly;

/// <summary>Lets icons fly from where a reward appeared to the counter that holds it.</summary>
public interface IFlyService : IAsyncInitializer
{
    void Fly(FlyParams args);

    /// <summary>A later counter of the same type and id takes the place of an earlier one.</summary>
    void Register(IFlyAttractor attractor);

    /// <summary>The counter of that id, else the first active one of the type, else the first.</summary>
    IFlyAttractor? GetRegisteredFlyAttractor(string attractorType, string? attractorId);

    /// <summary>Seconds.</summary>
    float GetDefaultFlyDuration();
}
