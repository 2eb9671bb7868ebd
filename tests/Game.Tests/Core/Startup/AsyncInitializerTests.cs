using Core.Startup;
using Game.Tests.Services;

namespace Game.Tests.Core.Startup;

public sealed class AsyncInitializerTests
{
    readonly List<string> _log = [];

    [Theory]
    [InlineData(false, "low, first, second, success")]
    [InlineData(true, "low, first, second, retry, low, first, second, retry, low, first, second")]
    public void AllPartsRunInOrderAndAFailureIsTriedAgain(bool isBroken, string expected)
    {
        new Initializer([new Part(5, "first", _log), new Part(-1, "low", _log, isBroken), new Part(5, "second", _log)], _log).AsyncInit();
        Assert.Equal(expected, string.Join(", ", _log));
    }

    sealed class Part(int priority, string name, List<string> log, bool isBroken = false) : IInitializableTaskProvider
    {
        public int Priority => priority;

        public Task GetInitializationTask()
        {
            log.Add(name);
            return isBroken ? Task.FromException(new InvalidOperationException()) : Task.CompletedTask;
        }
    }

    sealed class Initializer(Part[] parts, List<string> log) : AsyncInitializerWithLimitedTries(3, parts, new RecordedLogs())
    {
        protected override void OnInitSuccess() => log.Add("success");

        protected override void Retry()
        {
            log.Add("retry");
            AsyncInit();
        }
    }
}
