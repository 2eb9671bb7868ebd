namespace Client.Common.Clipboards;

public sealed class EngineClipboardService(ILogsService logsService) : IClipboardService
{
    public void Copy(string text)
    {
        logsService.Verbose($"[text = {text}]");
        EngineHost.Current.Platform.Clipboard.Text = text;
    }
}
