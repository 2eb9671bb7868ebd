namespace Core.Logging;

public static class LogUtils
{
    public static string GetMessageIsNull(string targetName) => targetName + " is null";
}
