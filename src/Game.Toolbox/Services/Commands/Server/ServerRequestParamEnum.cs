namespace Services.Commands.Server;

public enum ServerRequestParamEnum
{
    Timeout = 0,
    Multiplier = 1,
}
