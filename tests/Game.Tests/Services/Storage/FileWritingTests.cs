using Core.Logging;
using Engine;
using Services.Storage.Runtime;

namespace Game.Tests.Services.Storage;

public sealed class FileWritingTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly FullDisk _disk = new();
    readonly SimpleFileIOService _files;

    public FileWritingTests() => _files = new(_disk, _logs);

    [Fact]
    public void AFullDiskIsTriedLessAndLessOftenAndGetsTheNewestText()
    {
        _disk.IsFull = true;
        byte content = 0;
        for (int frame = 0; frame < 60 * 60; frame++)
        {
            byte newest = ++content;
            _files.SaveSoon("save", () => [newest]);
            _host.Frame();
        }
        Assert.InRange(_disk.Tries, 5, 8);
        Assert.Equal(_disk.Tries, _logs.At(LogslevelEnum.Exception).Count());

        Assert.False(_files.Flush());
        _disk.IsFull = false;
        Assert.True(_files.Flush());
        Assert.Equal([content], _disk.Read("save")!);
        _files.SaveSoon("save", () => [1]);
        Assert.Equal([1], _disk.Read("save")!);
    }

    [Fact]
    public void WhatWaitsNeverOverwritesWhatCameLater()
    {
        _disk.IsFull = true;
        _files.SaveSoon("save", () => [1]);
        _files.SaveSoon("deleted", () => [1]);
        Assert.Throws<IOException>(() => _files.Save("save", [2]));
        _disk.IsFull = false;
        _files.Save("save", [3]);
        _files.Delete("deleted");
        Assert.True(_files.Flush());
        Assert.True(_files.TryLoad("save", out byte[]? saved) && saved is [3]);
        Assert.False(_files.TryLoad("deleted", out _));
    }

    [Fact]
    public void OnARealDiskAWorkerWritesInOrder()
    {
        string path = Directory.CreateTempSubdirectory("quorin").FullName;
        var files = new SimpleFileIOService(new DiskFolder(path), _logs);
        for (int i = 0; i < 200; i++)
        {
            byte content = (byte)i;
            files.SaveSoon($"save{i % 3}", () => [content]);
        }
        Assert.True(files.TryLoad("save1", out byte[]? saved) && saved is [199]);
        Directory.Delete(path, recursive: true);
    }

    [Theory]
    [InlineData("save.dat", true)]
    [InlineData("notes.txt", false)]
    public void OfFilesThatThePlayerMayNotReadASaveIsKeptAndATextSetAside(string name, bool isNeeded)
    {
        _disk.Write(name, [1]);
        _disk.ReadError = new UnauthorizedAccessException();
        var wait = _files.WaitUntilReadableAsync();
        _host.Until(() => wait.IsCompleted, "the game still waits", atMost: 60);
        Assert.Equal(isNeeded, wait.IsFaulted);
        _disk.ReadError = null;
        Assert.Equal(isNeeded ? [1] : null, _disk.Read(name));
    }

    public void Dispose() => _host.Dispose();
}
