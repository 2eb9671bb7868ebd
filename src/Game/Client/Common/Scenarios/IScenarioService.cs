namespace Client.Common.Scenarios;

public interface IScenarioService : IService;
