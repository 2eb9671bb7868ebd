namespace Client.Common.Clipboards;

public interface IClipboardService : Core.Clipboards.IClipboard;
