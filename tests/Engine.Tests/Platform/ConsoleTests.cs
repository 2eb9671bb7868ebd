namespace Engine.Tests;

public class ConsoleTests
{
    [Fact]
    public void ALineThatCanNotBeWrittenEndsNothing()
    {
        using var host = new TestHost();
        var (heard, console) = (new List<string>(), Console.Error);
        EngineConsole.Written += (_, text) => heard.Add(text);
        Console.SetError(new FullDisk());
        try { EngineConsole.Error("No space is left"); }
        finally { Console.SetError(console); }
        Assert.Equal(["No space is left"], heard);
    }

    sealed class FullDisk : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException();
    }
}
