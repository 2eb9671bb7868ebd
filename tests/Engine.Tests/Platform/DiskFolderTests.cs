namespace Engine.Tests;

public sealed class DiskFolderTests : IDisposable
{
    readonly DiskFolder _folder = new(Directory.CreateTempSubdirectory("quorin").FullName);

    [Fact]
    public void WritesAreWholeKeepTheCopyBeforeAndStayInTheFolder()
    {
        Assert.Null(_folder.Read("save.dat"));
        _folder.Write("save.dat", [1]);
        _folder.Write("save.dat", [2, 2]);
        Assert.Equal([2, 2], _folder.Read("save.dat")!);

        // The game was killed in the middle of a write: the unfinished file is ignored.
        File.WriteAllBytes(Path.Combine(_folder.Path, "save.dat.new"), [9]);
        _folder.Write("save.dat", [3]);
        Assert.Equal([3], _folder.Read("save.dat")!);

        _folder.SetAside("save.dat");
        Assert.Equal([2, 2], _folder.Read("save.dat")!);
        _folder.SetAside("save.dat");
        Assert.Null(_folder.Read("save.dat"));
        Assert.Equal(["save.dat.damaged1", "save.dat.damaged2"], _folder.List("*.damaged*"));
        Assert.Throws<ArgumentException>(() => _folder.Write("../save.dat", [1]));

        Directory.Delete(_folder.Path, recursive: true);
        _folder.Write("save.dat", [4]);
        Assert.Equal([4], _folder.Read("save.dat")!);
    }

    [Fact]
    public void ASecondCopyOfTheGameDoesNotGetTheFolder()
    {
        using (DiskFolder.TryHold(_folder.Path)) Assert.Null(DiskFolder.TryHold(_folder.Path));
        using var next = DiskFolder.TryHold(_folder.Path);
        Assert.NotNull(next);
    }

    [Fact]
    public void AFolderThatCanNotBeHeldIsNotTakenForASecondCopyOfTheGame()
    {
        if (OperatingSystem.IsWindows()) return; // Not everybody may make links there.
        string hold = Path.Combine(_folder.Path, "lock");
        File.CreateSymbolicLink(hold, hold);
        Assert.ThrowsAny<IOException>(() => DiskFolder.TryHold(_folder.Path));
    }

    [Fact]
    public void WhereNoFolderCanBeMadeThereIsNothingToReadAndOnlyWritingFails()
    {
        _folder.Write("file", [1]);
        var nowhere = _folder.Folder("file").Folder("inside");
        Assert.Equal((null, 0), (nowhere.Read("save.dat"), nowhere.List("*").Count));
        Assert.ThrowsAny<IOException>(() => nowhere.Write("save.dat", [1]));
    }

    public void Dispose() => Directory.Delete(_folder.Path, recursive: true);
}
