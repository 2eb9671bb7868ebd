using Core.Clipboards;

namespace Client.Common.Clipboards;

public sealed class EngineClipboardService(ILogsService logsService) : EngineClipboard(logsService), IClipboardService;
