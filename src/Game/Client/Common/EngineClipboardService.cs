using Core.Clipboards;

namespace Client.Common.Clipboards;

public interface IClipboardService : Core.Clipboards.IClipboard;

public sealed class EngineClipboardService(ILogsService logsService) : EngineClipboard(logsService), IClipboardService;
