using System.Diagnostics;
using Content.Models;
using Content.Models.Rooms;
using Content.Models.Story;
using Content.Story;
using Content.Story.Dialogs;
using Content.Story.Tutorials;
using Core.UI.Motion;
using Engine;

namespace Shots;

/// <summary>Cutscenes, dialogs and tutorials.</summary>
static class StoryScenes
{
    /// <summary>Plays a whole one, as for somebody who goes on at once.</summary>
    public static void Cutscene(Func<SceneObject> build) => GameScene.Run(_ =>
    {
        var popup = new CutscenePopup();
        Canvas.Make("cutscene", 50).Holding(popup.Element);
        var watch = Stopwatch.StartNew();
        build().Destroy();
        long first = watch.ElapsedMilliseconds;
        var story = build();
        Console.WriteLine($"The cutscene was made in {first} ms, and in {watch.ElapsedMilliseconds - first} ms once its pictures were taken");
        popup.Content.Holding(story);
        var slides = new List<StorySlide>();
        story.GetAllInChildren(slides, includeInactive: true);
        float start = 0.5f;
        foreach (var slide in slides)
        {
            Tweens.After(start, () => Play(slide, popup));
            start += slide.Length + 0.8f;
        }
        Console.WriteLine($"It lasts {start} s");
    });

    static void Play(StorySlide slide, CutscenePopup popup)
    {
        slide.SceneObject.SetActive(true);
        popup.Next.SetActive(false);
        var all = new Sequence(slide);
        foreach (var step in slide.Steps)
            all.Insert(step.At, TweenLibClientUtils.GetRoomItemAnimationTween(step.Type, step.Target, step.Length, step.Amplitude, step.Ease)!);
        Tweens.Value(1, 0, slide.Length, popup.ShowProgress, slide).SetEase(Ease.Linear).OnComplete(() => popup.Next.SetActive(true));
    }

    /// <summary>Somebody speaks in the first room.</summary>
    public static void Dialog(string speaker, string textKey, bool isRight, string mood = "default")
    {
        RoomScene.Build(6);
        Tweens.After(2.2f, () =>
        {
            foreach (var canvas in EngineHost.Current.Scene.Objects.Where(static thing => thing.Name == "ui_root_canvas").ToArray()) canvas.SetActive(false);
            var dialog = new DialogPopup();
            var figure = DialogFigure.Make("dialog_actor_" + speaker);
            dialog.FigureParent.Holding(figure);
            if (isRight) dialog.FigureContainer.Transform.SiblingIndex = 1;
            Canvas.Make("dialog", 50).Holding(dialog.Element);
            dialog.ShowName(Words.Of("DIALOG_TITLE_" + speaker.ToUpperInvariant()));
            dialog.ShowWords(Words.Of(textKey));
            dialog.Element.Get<Animator>()!.Play("Appear");
            figure.Get<Animator>()!.Play(mood);
        });
    }

    /// <summary>Points at a part of the board's screen, as the game measures it.</summary>
    public static void Focus(string target, string textKey) => GameScene.Run(_ =>
    {
        var focus = new TutorialFocus();
        Canvas.Make("tutorial", 50).Holding(focus.Element);
        focus.ShowWords(Words.Of(textKey));
        var place = EngineHost.Current.Scene.Find(target)!.RectTransform!;
        var area = focus.Area.RectTransform!;
        float side = MathF.Max(place.Size.X, place.Size.Y);
        area.Position = place.Position;
        area.SetSize(new(side, side));
        focus.Shade.ForceRefresh();
        var bubble = focus.Bubble.RectTransform!;
        bool isAbove = place.Position.Y >= Screen.Height / 2f;
        bubble.Pivot = new(0.5f, isAbove ? 1 : 0);
        bubble.LocalPosition = new(bubble.LocalPosition.X, area.LocalPosition.Y + (isAbove ? -0.5f : 0.5f) * side, 0);
        focus.Group.FadeTo(1, 0.3f).From(0);
    }, 1.6f);

    /// <summary>The window that explains a game.</summary>
    public static void Lesson(Func<SceneObject> build) => GameScene.Run(
        _ => PopupLooks.Show(static () => new TutorialWindow(), static (made, view) => made.Make(view)).Content.Holding(build()));

    /// <summary>All rooms as toys.</summary>
    public static void Rooms() =>
        SpriteSheet.OfModels(RoomDesigns.All.Select(design => (design.Name, (Func<Shape>)(() => RoomStage.Make(design)))), Detail.World);
}
