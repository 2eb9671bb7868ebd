namespace Services.Commands.Server;

public interface IServerCommandRequestExecutorFactory
{
    IServerCommandRequestExecutor Create(string command);
}
