namespace Infrastructure.EngineBAAS;

/// <summary>READY once the cloud backend may be used.</summary>
public interface IEngineCoreService : IService;
