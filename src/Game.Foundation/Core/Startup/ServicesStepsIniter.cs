namespace Core.Startup;

public sealed class ServicesStepsIniter(List<IInitHandler> handlersChain, ILogsService logsService) : StepsIniter(handlersChain, logsService);
