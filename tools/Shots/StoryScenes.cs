using Content.Models;
using Content.Models.Rooms;
using Content.Models.Story;
using Content.Story.Tutorials;
using Core.Registry;
using Core.UI.Buttons;
using Engine;
using Features.Cutscenes;
using Features.Dialogs;
using Services.Commands.Server;

namespace Shots;

/// <summary>Cutscenes, dialogs and tutorials.</summary>
static class StoryScenes
{
    /// <summary>Plays a whole one, as for somebody who goes on at once, and leaves the finished page.</summary>
    public static void Cutscene(CutsceneIdEnum id) => GameScene.Run(regs =>
    {
        Ask(regs, GameCommandEnum.ShowCutscene, CommandParamEnum.CutsceneIdString, id.ToString());
        new Sequence().AppendInterval(0.4f).AppendCallback(static () =>
        {
            var player = EngineHost.Current.Scene.Objects.Select(static thing => thing.Get<CutsceneView>()).FirstOrDefault(static found => found != null);
            if (player is { ViewState: CutsceneViewStateEnum.SwitchCompleted } && player.ActiveSlideIndex < player.Slides.Count - 1) player.ChangeIndex(1);
        }).SetLoops(-1);
    });

    /// <param name="id">Who speaks.</param>
    /// <param name="sentence">From 0.</param>
    public static void Dialog(DialogIdEnum id, int sentence) => GameScene.Run(regs =>
    {
        Ask(regs, GameCommandEnum.ShowDialog, CommandParamEnum.DialogIdString, id.ToString());
        for (int i = 0; i < sentence; i++) Tweens.After(1 + 0.1f * i, static () => EngineHost.Current.Scene.Find("next")!.Get<ButtonEx>()!.ExternalClick());
    });

    static void Ask(IRegs regs, GameCommandEnum command, CommandParamEnum parameter, string id) => regs.Resolve<IServerService>()!.TryRequest(
        new DefaultServerCommandRequest(command.ToString(), new(), parameters: new Dictionary<string, object?> { [parameter.ToString()] = id }));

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
