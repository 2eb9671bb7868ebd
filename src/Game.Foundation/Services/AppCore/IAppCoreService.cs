namespace Services.AppCore;

/// <summary>Keeps the engine's frame rate as configured.</summary>
public interface IAppCoreService : IService;
