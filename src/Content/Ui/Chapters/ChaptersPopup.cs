using Features.Chapters;

namespace Content.Ui.Chapters;

static class ChaptersPopup
{
    public static SceneObject Build()
    {
        var tile = SceneObject.Repeatable(Level);
        var window = new ChapterWindow(tile);
        // Only to be cloned.
        tile.SetActive(false);

        var screen = new ChapterScreenView
        {
            LevelTemplate = tile.Get<ChapterLevelView>()!, ChapterPrize = Prize(window), ChapterIndexLayout = "CHAPTER_NUMBER",
        };
        screen.ChapterTitleTextChanged.AddListener(window.Title.SetText);
        screen.ChapterNumberTextChanged.AddListener(window.Number.SetText);
        screen.ChapterTitlePictureChanged.AddListener(picture => window.Picture.Sprite = picture);
        screen.NormalizedProgressChanged.AddListener(share => window.Progress.Share = share);
        screen.ScrollUpdatedExternally.AddListener(share => window.Scroll.Position = new(share, 0));
        window.Scroll.Moved.AddListener(position => screen.OnScrolled(position.X));
        screen.StateChanged.AddListener(state => window.ShowDone(state != "active"));

        var unlock = new ChapterUnlockPremiumButtonView { Button = window.UnlockButton };
        unlock.PriceInfoChanged.AddListener(window.UnlockPrice.SetText);
        unlock.StateChanged.AddListener(state => window.UnlockButton.SetActive(state == "locked"));
        return window
            .Make(new ChaptersPopupView
            {
                ChapterScreenView = screen, UnlockPremiumButtonView = unlock, CloseButtonView = window.CloseButton,
                BackgroundCloseButton = window.BackgroundButton, CompleteButtonView = window.CompleteButton, GetRewardsButtonView = window.TakeAllButton,
            })
            .With(screen, unlock);
    }

    static ChapterPrizeView Prize(ChapterWindow window) => window.PrizeButton.SceneObject.Add(new ChapterPrizeView { Button = window.PrizeButton });

    static SceneObject Level()
    {
        var made = ChapterTile.Make();
        var tile = made.Get<ChapterTile>()!;
        var view = new ChapterLevelView { PrizeViews = [Prize(tile.Basic, LevelPrizeTypeEnum.Basic), Prize(tile.Premium, LevelPrizeTypeEnum.Premium)] };
        view.IndexInfoChanged.AddListener(tile.Number.SetText);
        view.BecameUnfinished.AddListener(tile.ShowUnfinished);
        view.BecameCurrent.AddListener(tile.ShowCurrent);
        view.BecameCompleted.AddListener(tile.ShowCompleted);
        // Only the entry after the last level has no prizes: the way ends before it.
        view.PrizesDisabled.AddListener(() => made.SetActive(false));
        return made.With(view);
    }

    static PrizeView Prize(ChapterPrize prize, LevelPrizeTypeEnum type)
    {
        var view = new PrizeView { PrizeType = type, Button = prize.Button };
        view.IconChanged.AddListener(icon => prize.Icon.Sprite = icon);
        view.CountChanged.AddListener(prize.Count.SetText);
        view.Locked.AddListener(() => prize.Padlock.SetActive(true));
        view.Unlocked.AddListener(() => prize.Padlock.SetActive(false));
        view.ChapterPrizeReceived.AddListener(prize.ShowReceived);
        view.ChapterPrizeReady.AddListener(prize.ShowReady);
        view.ChapterPrizeNotReady.AddListener(prize.ShowNotReady);
        return prize.SceneObject.Add(view);
    }
}
