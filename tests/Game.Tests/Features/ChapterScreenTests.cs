using Content.Ui.Chapters;
using Core.UI.Popups;
using Engine;
using Features.Chapters;

namespace Game.Tests.Features;

public sealed class ChapterScreenTests
{
    /// <summary>Opens a chapter as a game would that has some, takes prizes, unlocks the pass, plays to the end and goes on.</summary>
    [Fact]
    public void TheScreenFollowsItsChapter()
    {
        using var game = new RunningGame();
        var chapter = new ExampleChapter();
        var screen = Open(game, chapter);
        game.Host.Run(3);
        Assert.True(game.Shows("Tea house"));
        Assert.Equal("Chapter 1", game.Text("chapter number"));
        // The end of the way is a tile too, but not to be seen.
        Assert.Equal([1, 2, 3, 4, 5, 6, 7], screen.ChapterLevelViewModels.Select(static level => level.LevelIndex));
        Assert.Equal("500 30 10 5  5000 5 3 2000 80 30 20", string.Join(' ', Prizes(game).Select(static prize => prize.Count.Label!.Text)));
        Assert.Equal((0, 2, 6), Count(game));

        // The screen has scrolled to where the player is.
        Assert.Equal(chapter.ProgressInfo.ProgressNormalized, screen.ScrollValue, 0.01f);
        screen.ScrollValue = 0;
        game.Host.Tap("basic prize");
        Assert.Equal((1, 1, 6), Count(game));
        game.Host.Tap("unlock premium");
        Assert.Equal((1, 3, 0), Count(game));
        Assert.Null(game.Host.Element("unlock premium"));
        game.Host.Tap("take all");
        Assert.Equal((4, 0, 0), Count(game));

        int completed = 0;
        chapter.Completed += () => completed++;
        chapter.GoTo(7);
        game.Host.Run(1);
        game.Host.Tap("complete");
        Assert.Equal((1, null), (completed, game.Host.Element("take all")));

        // The next chapter begins anew; where there is none, the screen closes.
        screen.ShowChapter(new ExampleChapter { ChapterIndex = 2 });
        game.Host.Run(1);
        Assert.Equal(("Chapter 2", 6, 0), (game.Text("chapter number"), Count(game).Locked, Count(game).Taken));
        screen.ShowChapter(new ChapterModelPlaceholder(3));
        game.Host.Run(1);
        Assert.False(game.Shows("Tea house"));
        Assert.Empty(game.Errors);
    }

    /// <summary>As the game would, if it had a chapter.</summary>
    internal static ChapterScreenViewModel Open(RunningGame game, IChapterModel chapter)
    {
        ChapterScreenViewModel? screen = null;
        var popups = game.Get<IPopupsService>();
        popups.RegisterPopupTypes([new ExampleChaptersPopupId()]);
        popups.GetOrPrepare(new ExampleChaptersPopupId(), new(container => screen = ((ChaptersPopupViewModel)container.ViewModel!).Screen, null));
        game.Host.Run(0.5f);
        screen!.ShowChapter(chapter);
        game.Open(new ExampleChaptersPopupId());
        return screen;
    }

    static ChapterPrize[] Prizes(RunningGame game) =>
    [
        .. game.Host.Scene.Objects.Where(static thing => thing is { IsDestroyed: false, ActiveInTree: true })
            .Select(static thing => thing.Get<ChapterPrize>()).OfType<ChapterPrize>(),
    ];

    static (int Taken, int Ready, int Locked) Count(RunningGame game)
    {
        var prizes = Prizes(game);
        return (Marked(static prize => prize.Tick), Marked(static prize => prize.ReadyFrame), Marked(static prize => prize.Padlock));

        int Marked(Func<ChapterPrize, SceneObject> mark) => prizes.Count(prize => mark(prize).ActiveSelf);
    }
}
