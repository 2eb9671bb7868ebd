using Core.Logging;
using Core.UI.Localization;
using Engine;
using Game.Tests.Services;
using Services.Database.LocalResources;

namespace Game.Tests.Core.UI;

public sealed class LocalizationTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("GREETING", null, true, "Hello {0}", 0)]
    [InlineData("greeting", null, true, "Hello {0}", 0)]
    [InlineData("greeting", null, false, "greeting", 1)]
    [InlineData("MISSING", null, true, "MISSING", 1)]
    [InlineData("MISSING", "", true, "", 0)]
    [InlineData("", "x", true, "x", 0)]
    [InlineData(null, null, true, null, 0)]
    public void AMissingTextShowsItsFallbackOrItsKeyAndIsLoggedOnce(string? key, string? fallback, bool ignoreCase, string? expected, int warnings)
    {
        Resources.Register("Localization/test/greetings",
            static () => new LocalizationTable("test", new Dictionary<string, string> { ["GREETING"] = "Hello {0}" }));
        var texts = new TableLocalizationHandler(new EngineLocalResourcesService(), _logs, "test");
        for (int i = 0; i < 2; i++) Assert.Equal(expected, texts.GetLocalization(key, fallback, ignoreCase));
        Assert.Equal(warnings, _logs.At(LogslevelEnum.Warning).Count());
        Assert.Equal("Hello you", texts.GetLocalizationFormatted("GREETING", "you"));
    }
}
