using Client.Startup;
using Content;
using Content.Ui;
using Core.Common;
using Engine;

namespace Game.Tests.Features;

public sealed class ForceUpdateTests : IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _errors = [];

    public ForceUpdateTests()
    {
        GameContent.Register();
        QuietStart.Prepare(_host.Platform.Data);
        EngineConsole.Written += (level, text) =>
        {
            if (level == ConsoleLevel.Error) _errors.Add(text);
        };
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void AVersionTooOldToPlayIsToldSoInFrontOfEverything()
    {
        Start("""{"versionsToUpdate":["1.0","1.0.0"],"updateRule":"ForceUpdate"},{"versionsToUpdate":["1.0.0"],"updateRule":"RecommendUpdate"}""");
        _host.Run(15);
        _host.Tap("update");
        _host.Tap("update");
        Assert.Equal(2, ((RecordedLinks)_host.Platform.Links).Opened.Count);
        Assert.Null(_host.Element("close"));
        Assert.NotNull(_host.Scene.Find("loading_picture"));
        Assert.Empty(_errors);
    }

    [Theory]
    [InlineData("""{"versionsToUpdate":["1.0"],"updateRule":"ForceUpdate"}""", 0)]
    [InlineData("""{"versionsToUpdate":["1.0.0"],"updateRule":"None"}""", 0)]
    [InlineData("""{"versionsToUpdate":["1.0.0"],"updateRule":"RecommendUpdate"},{"versionsToUpdate":["1.0.0"],"updateRule":"ForceUpdate"}""", 0)]
    [InlineData("""{"versionsToUpdate":["1.0.0"],"updateRule":"7"}""", 2)]
    public void EverybodyElsePlays(string rules, int errors)
    {
        Start(rules);
        _host.Run(3);
        _host.Tap("roll_dice");
        Assert.Null(_host.Element("update"));
        Assert.Equal(errors, _errors.Count);
    }

    /// <param name="rules">1.0.0 stands for this version.</param>
    void Start(string rules)
    {
        _host.Platform.Data.WriteConfig("ForceUpdate", $$"""{"updateRules":[{{rules.Replace("1.0.0", ClientConfigUtils.APP_VERSION)}}]}""");
        StartScene.OpenAsync(LoadingPicture.Template).Forget();
    }
}
