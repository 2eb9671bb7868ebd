namespace Client.Common.Scenarios.Cutscenes;

public interface ICutsceneService : IService;
