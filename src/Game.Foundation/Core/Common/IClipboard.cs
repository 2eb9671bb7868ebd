namespace Core.Clipboards;

public interface IClipboard
{
    void Copy(string text);
}

public class EngineClipboard(ILogsService logsService) : IClipboard
{
    public void Copy(string text)
    {
        logsService.Verbose($"[text = {text}]");
        EngineHost.Current.Platform.Clipboard.Text = text;
    }
}
