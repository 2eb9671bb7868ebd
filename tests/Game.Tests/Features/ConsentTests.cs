using System.Net;
using Content.Ui;
using Content.Ui.Popups;
using Engine;
using Features.Consent;
using Features.Cutscenes;
using Game.Tests.Services;
using Services.Commands.Server;

namespace Game.Tests.Features;

public class ConsentTests
{
    const string LocalValues = "playerLocalData_QV.dat", Events = "analytics.log";

    /// <summary>A "no" that the server sends in an unknown character set.</summary>
    const string Unreadable = """{"is_request_in_eea_or_unknown":false}""";

    readonly MemoryFolder _folder = new();

    [Fact]
    public void TheFirstStartAsksAndNothingIsToldOrPlayedBeforeTheAnswer()
    {
        using (var game = NewPlayer())
        {
            game.Get<IServerService>().TryRequest(new DefaultServerCommandRequest(nameof(GameCommandEnum.ShowCutscene), new(), parameters:
                new Dictionary<string, object?> { [nameof(CommandParamEnum.CutsceneIdString)] = nameof(CutsceneIdEnum.CutsceneIntro) }));
            game.Host.Run(15);
            Assert.Null(Cutscene(game));
            Assert.Null(_folder.Read(Events));

            foreach (var (button, words) in (ReadOnlySpan<(string, string)>)[("terms", "without a guarantee"), ("privacy", "a random number")])
            {
                game.Host.Tap(button);
                game.Host.Run(1);
                Assert.True(game.Shows(words), button);
                game.Host.Tap("ok");
                game.Host.Run(1);
            }
            game.Host.Tap("continue");
            game.Host.Run(1);
            Assert.Null(game.Host.Element("consent"));
            Assert.NotNull(Cutscene(game));
            Assert.Empty(game.Errors);
            game.Host.Engine.Quit();
        }
        Assert.NotNull(_folder.Read(Events));
        using var next = new RunningGame(_folder, isQuiet: false);
        next.Host.Run(1);
        Assert.Null(next.Host.Element("consent"));
    }

    /// <summary>At the start a frame may last as long as the window takes to open.</summary>
    [Fact]
    public void APressOnWhatTheFirstFrameHasShownCounts()
    {
        using var game = new RunningGame();
        game.Host.Run(1);
        var bar = LoadingPicture.Template.Make().Find("progress")!;
        ConsentWindow.Build().Get<IGDPRWindowView>()!.ShowConsentDialog(static () => { }, static () => { });
        game.Host.Frames(1);
        var seen = game.Host.Element("continue")!.RectTransform!.ScreenRect.Center;
        game.Host.Run(1);
        Assert.False(bar.ActiveInTree);
        game.Host.TapAt(seen);
        Assert.Null(game.Host.Element("consent"));
        Assert.True(bar.ActiveInTree);
    }

    [Theory]
    [InlineData("""{"a":1,"Is_Request_In_EEA_or_unknown":  false}""", false)]
    [InlineData("""{"is_request_in_eea_or_unknown":False}""", true)]
    [InlineData("""{"is_request_in_eea_or_unknown":""", true)]
    [InlineData("{}", true)]
    [InlineData(Unreadable, true)]
    [InlineData(null, true)]
    public async Task OnlyAClearNoSparesThePlayerTheQuestion(string? answer, bool isAsked)
    {
        using var page = new Page(answer);
        Assert.Equal(isAsked, await new RegionCheck("example.com", new RecordedLogs(), page).MayBeInsideAsync());
        Assert.Equal("https://example.com/getconfig/pubvendors", page.Asked);
    }

    RunningGame NewPlayer()
    {
        QuietStart.Prepare(_folder);
        _folder.Delete(LocalValues);
        return new(_folder, isQuiet: false);
    }

    static CutsceneView? Cutscene(RunningGame game) =>
        game.Host.Scene.Objects.Select(static thing => thing.Get<CutsceneView>()).FirstOrDefault(static view => view is not null);

    sealed class Page(string? answer) : HttpMessageHandler
    {
        public string? Asked { get; private set; }

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            Asked = request.RequestUri?.AbsoluteUri;
            var status = answer is null ? HttpStatusCode.NotFound : HttpStatusCode.OK;
            var content = new StringContent(answer ?? "");
            if (answer == Unreadable) content.Headers.ContentType!.CharSet = "unknown";
            return Task.FromResult(new HttpResponseMessage(status) { Content = content });
        }
    }
}
