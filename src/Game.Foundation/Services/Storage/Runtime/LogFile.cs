using System.Text;

namespace Services.Storage.Runtime;

/// <summary>A file on this machine with the latest lines of all runs.</summary>
public sealed class LogFile(IFileIOService files, string name, int keptLines)
{
    Queue<string> Lines => field ??= Read();

    public void Add(string line)
    {
        while (Lines.Count >= keptLines) Lines.Dequeue();
        Lines.Enqueue(line);
        string[] lines = [.. Lines];
        files.SaveExtraSoon(name, () => Encoding.UTF8.GetBytes(string.Join('\n', lines)));
    }

    /// <summary>If the old lines can't be read, the log starts anew: they are not worth an error.</summary>
    Queue<string> Read()
    {
        try { return files.TryLoad(name, out byte[]? bytes) ? new(Encoding.UTF8.GetString(bytes).Split('\n')) : new(); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return new(); }
    }
}
