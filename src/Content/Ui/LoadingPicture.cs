using System.Numerics;
using Content.Ui.Kit;
using Content.Wording;
using Core.Events;
using Core.Startup;
using Core.UI.Screens;
using Core.Utilities;

namespace Content.Ui;

/// <summary>What the player sees until the game is there: its name, the little king on tumbling dice, and how far it has come.</summary>
public static class LoadingPicture
{
    const int SortingOrder = 1000;

    /// <summary>Its parts.</summary>
    internal const string Name = "name", Hero = "hero", Progress = "progress";

    public static Template Template { get; } = new("loading_picture", Build);

    static SceneObject Build()
    {
        var king = Pictures.Of("actor_gold").At(14, 352, 380, 380);
        var hero = SceneObject.Ui(Hero).Holding(Pictures.Of("dices").Filling(), king).At(0, -140, 520, 520);
        var bar = Bar.Make(Progress, 560, 50, Palette.Gold).Put(0.5f, 0, 0, 300);
        var sky = new Panel
        {
            Style = new() { Radius = 0, Top = Color.Of(0x7F8DE8), Bottom = Color.Of(0xFFC2B4) }, IsPointerTarget = true, GoesBeyondScreen = true,
        };
        var title = new Label { Text = "Quorin", Size = 276, Style = new(0.06f, Color.Of(Palette.Play.Edge), 0.05f) };
        var group = new CanvasGroup();
        SubscriptionToken end = default;
        end = EventBus.Instance.Subscribe<PreloaderGameEvents.PreloaderHideEvent>(_ =>
        {
            // The event comes again with each comic, but only the first one matters.
            EventBus.Instance.Unsubscribe(end);
            Open(group);
        });
        // If the start has failed, there is no game behind it.
        EventBus.Instance.Subscribe<StartupFailedEvent>(_ => EventBus.Instance.Unsubscribe(end));
        return Canvas.Make("loading_picture", SortingOrder).With(group, new Animator().State(Tumble(hero, king), isDefault: true)).Holding(
            SceneObject.Ui("sky").With(sky).Filling(),
            Cloud(0.14f, 0.86f, 300), Cloud(0.9f, 0.74f, 380), Cloud(0.06f, 0.34f, 340), Cloud(0.82f, 0.2f, 300),
            // Seen in wide windows.
            Cloud(-0.36f, 0.62f, 400), Cloud(-0.26f, 0.12f, 300), Cloud(1.42f, 0.88f, 320), Cloud(1.32f, 0.42f, 420),
            SceneObject.Ui(Name).With(title).At(0, 640, 930, 310), hero, bar.With(new LoadingProgress { Bar = bar.Get<Bar>()! }), Failure("START_FAILED"));
    }

    /// <summary>The game goes on at once, while the loading picture fades out over it.</summary>
    static void Open(CanvasGroup picture)
    {
        var whole = picture.SceneObject;
        // The screen that holds it ends now.
        whole.Transform.SetParent(null);
        picture.BlocksPointer = false;
        picture.FadeTo(0, 0.4f).SetEase(Ease.InOutQuad).OnComplete(whole.Destroy);
        Canvas.Make("failures", SortingOrder).Holding(Failure("GAME_FAILED"));
        SpritePhotography.Begin();
    }

    /// <summary>The dice jump, turn in the air, and squash where they land. The king is thrown up by them, and lands a little later.</summary>
    static AnimationClip Tumble(SceneObject hero, SceneObject king)
    {
        var place = hero.Transform;
        Vector2 rest = hero.RectTransform!.AnchoredPosition, seat = king.RectTransform!.AnchoredPosition, thrown = seat + new Vector2(0, 46);
        return new AnimationClip("Tumble", 1.1f).Looping()
            .Slide(hero.RectTransform, rest, rest + new Vector2(0, 56), Ease.OutQuad, 0.12f, 0.42f)
            .Slide(hero.RectTransform, rest + new Vector2(0, 56), rest, Ease.InQuad, 0.42f, 0.72f)
            .Slide(king.RectTransform, seat, thrown, Ease.OutQuad, 0.36f, 0.6f).Slide(king.RectTransform, thrown, seat, Ease.InQuad, 0.6f, 0.82f)
            .Turn(place, Vector3.Zero, new(0, 0, -12), Ease.InOutSine, 0.12f, 0.42f).Turn(place, new(0, 0, -12), Vector3.Zero, Ease.InOutSine, 0.42f, 0.72f)
            .Value(squash => place.LocalScale = new(1 + squash, 1 - squash, 1), 0, 0.1f, Ease.OutQuad, end: 0.08f)
            .Value(squash => place.LocalScale = new(1 + squash, 1 - squash, 1), 0.1f, -0.05f, Ease.OutQuad, 0.08f, 0.2f)
            .Value(squash => place.LocalScale = new(1 + squash, 1 - squash, 1), -0.05f, 0, Ease.InQuad, 0.2f, 0.7f)
            .Value(squash => place.LocalScale = new(1 + squash, 1 - squash, 1), 0.12f, 0, Ease.OutBack, 0.72f);
    }

    /// <summary>A shade lighter than the sky behind it.</summary>
    static SceneObject Cloud(float x, float y, float width)
    {
        var color = Color.Of(Palette.Mix(Palette.Mix(0xFFC2B4, 0x7F8DE8, y), Palette.White, 0.3f));
        var style = new PlateStyle { Radius = 100, Top = color, Bottom = color };
        return SceneObject.Ui("cloud").At(x, y, 0, 0, width, width * 0.3f).With(new Panel { Style = style, GoesBeyondScreen = true })
            .Holding(SceneObject.Ui("puff").With(new Panel { Style = style, GoesBeyondScreen = true })
                .At(-width * 0.06f, width * 0.14f, width * 0.46f, width * 0.4f));
    }

    /// <summary>Covers the rest when the game can't start or go on.</summary>
    static SceneObject Failure(string textKey)
    {
        var message = Texts.Ink(48);
        // The code may name a file, and a long path must break to stay whole.
        message.Wraps = message.IsPlain = true;
        var shade = new Panel { Style = Plates.Wash(0x3A1836, 0x3A1836, 0.6f, 0.6f), IsPointerTarget = true, GoesBeyondScreen = true };
        var note = SceneObject.Ui("failure").With(shade).Filling().Holding(SceneObject.Ui("note").With(new Panel { Style = Plates.Paper })
            .Holding(SceneObject.Ui("message").With(message).Filling(50, 50, 50, 50)).At(0, 60, 800, 420));
        note.SetActive(false);
        var view = new StartupFailureView();
        view.StartupFailed.AddListener(step =>
        {
            message.Text = $"{TextTables.Find(textKey)}\n{TextTables.Find("FAILURE_CODE").FormatSafely(step)}";
            note.SetActive(true);
        });
        return SceneObject.Ui("failures").With(view).Filling().Holding(note);
    }
}
