namespace Client.Common.Clipboards;

public interface IClipboardService
{
    void Copy(string text);
}
