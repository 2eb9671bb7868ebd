using Core.Common;
using Core.Logging;
using Engine;

namespace Game.Tests.Core.Logging;

public sealed class LoggingTests : IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _lines = [];
    readonly ILogsService _logs = new LogsService(new ClientLogger("GAME", LogslevelEnum.All));

    public LoggingTests() => EngineConsole.Written += (level, text) => _lines.Add($"{level} {text}");

    [Theory]
    [InlineData(LogslevelEnum.None, "")]
    [InlineData(LogslevelEnum.Exception, "X")]
    [InlineData(LogslevelEnum.Error, "EX")]
    [InlineData(LogslevelEnum.Warning, "WEX")]
    [InlineData(LogslevelEnum.Info, "IWEX")]
    [InlineData(LogslevelEnum.Verbose, "VIWEX")]
    [InlineData(LogslevelEnum.All, "VIWEX")]
    public void ALoggerLetsPassWhatWeighsEnough(LogslevelEnum level, string expected)
    {
        _logs.LogLevel = level;
        string built = "";
        string Built(string letter) => built += letter;
        _logs.Verbose($"{Built("V")}");
        _logs.Info($"{Built("I")}");
        _logs.Warning($"{Built("W")}");
        _logs.Error($"{Built("E")}");
        _logs.Exception($"{Built("X")}", null);
        Assert.Equal(expected, built);
        Assert.Equal(expected.Length * 2, _lines.Count);
    }

    [Fact]
    public void AMessageThatDoesNotPassTakesNoMemory()
    {
        _logs.LogLevel = LogslevelEnum.Error;
        Log(1);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 1000; i++) Log(i);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void Log(int number)
        {
            _logs.Verbose($"[{nameof(number)} = {number}] {_lines.Count:D3}");
            _logs.Info("plain");
        }
    }

    [Fact]
    public void ALineNamesItsPlaceAndAPlainOneFollows()
    {
        _host.Run(0.5f);
        _logs.Warning($"{1.5f} {{0}}");
        Assert.Collection(_lines,
            line => Assert.Matches(@"^Warning \[GAME\] \[0\.5\d*\] W \[\[LoggingTests\.ALineNamesItsPlaceAndAPlainOneFollows\(\d+\)\] 1\.5 \{0\}\]$", line),
            line => Assert.Matches(@"^Info \[GAME\]  \[0\.5\d*\] V \[1\.5 \{0\}\]$", line));
    }

    [Fact]
    public void EveryErrorWithinAnErrorGetsALineAndNoneIsEndless()
    {
        _logs.Exception("broken", new AggregateException(new Exception("a", new Exception("b")), new Exception(new string('c', 20000))));
        var errors = _lines.Where(line => line.StartsWith("Error")).ToArray();
        Assert.Equal(4, errors.Length);
        Assert.EndsWith("StackTrace: null : b", errors[2]);
        Assert.Equal(12000, errors[3].Length - "Error ".Length);
    }

    [Fact]
    public void TheConfigurationIsFollowedUntilALevelIsForced()
    {
        var config = new LogsConfig(LogslevelEnum.Info, "{0}\nforged");
        var updated = new EventWrapper();
        _logs.Logger = new ClientLogger(() => config, updated);
        _logs.Info("one");
        Assert.StartsWith("Info [{0} forged] ", _lines[0]);

        config = new(LogslevelEnum.Error, "NEW");
        updated.Raise();
        _logs.Info("two");
        _logs.Error("three");
        Assert.StartsWith("Error [NEW] ", _lines[2]);

        _logs.LogLevel = LogslevelEnum.None;
        _logs.Error("four");
        Assert.Equal(4, _lines.Count);
    }

    public void Dispose() => _host.Dispose();
}
