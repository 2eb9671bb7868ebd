namespace Features.GameTasks;

public interface IGameTasksService : IService;
