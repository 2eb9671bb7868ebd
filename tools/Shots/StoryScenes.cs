using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Client.Gameplay.RoomBuild.Room.Profile;
using Content.Models;
using Content.Models.Rooms;
using Content.Models.Story;
using Core.Registry;
using Engine;
using Features.Cutscenes;
using Features.Dialogs;
using Features.Tutorials;
using Gameplay.Rewards.Kinds;
using Services.Commands.Server;
using Services.Profile;
using Services.Profile.Inventory;

namespace Shots;

/// <summary>Cutscenes, dialogs and tutorials.</summary>
static class StoryScenes
{
    /// <summary>Plays a whole cutscene, turning each page as soon as it is complete, and stays on the last one.</summary>
    public static void Cutscene(CutsceneIdEnum id) => GameScene.Run(regs =>
    {
        Ask(regs, GameCommandEnum.ShowCutscene, CommandParamEnum.CutsceneIdString, id.ToString());
        new Sequence().AppendInterval(0.4f).AppendCallback(static () =>
        {
            var player = EngineHost.Current.Scene.Objects.Select(static thing => thing.Get<CutsceneView>()).FirstOrDefault(static found => found is not null);
            if (player is { ViewState: CutsceneViewStateEnum.SwitchCompleted } && player.ActiveSlideIndex < player.Slides.Count - 1) player.ChangeIndex(1);
        }).SetLoops(-1);
    });

    /// <param name="sentence">The one to be seen, counted from 0.</param>
    public static void Dialog(DialogIdEnum id, int sentence) => GameScene.Run(regs =>
    {
        Ask(regs, GameCommandEnum.ShowDialog, CommandParamEnum.DialogIdString, id.ToString());
        for (int i = 0; i < sentence; i++) Tweens.After(1 + 0.1f * i, static () => GameScene.Press("next"));
    });

    public static void DialogInShop()
    {
        MergeScene.Game();
        Tweens.After(2.2f, static () => Ask(
            GlobalRegs.Regs, GameCommandEnum.ShowDialog, CommandParamEnum.DialogIdString, nameof(DialogIdEnum.Dialog_Intro_Merge2_Enter)));
    }

    static void Ask(IRegs regs, GameCommandEnum command, CommandParamEnum parameter, string id) => regs.Need<IServerService>().TryRequest(
        new DefaultServerCommandRequest(command.ToString(), new(), parameters: new Dictionary<string, object?> { [parameter.ToString()] = id }));

    /// <summary>Explains something where the player meets it.</summary>
    public static void Tutorial(TutorialIdEnum id)
    {
        string name = id.ToString();
        bool isRoomDone = id >= TutorialIdEnum.Tutorial_Focus_Room_FindPrizeButton;
        if (name.Contains("Room")) RoomScene.Build(isRoomDone ? 15 : 2, isRoomDone ? RoomStateEnum.Done : RoomStateEnum.InProgress);
        else if (name.Contains("_Merge2")) MergeScene.Game();
        else if (name.Contains("LuckyBox")) ChallengeScenes.Start(RewardActionTypeEnum.StartLuckyBox);
        else if (name.Contains("Tower")) ChallengeScenes.Start(RewardActionTypeEnum.StartTower);
        else GameScene.Start();
        Tweens.After(0.2f, () =>
        {
            var regs = GlobalRegs.Regs;
            regs.Need<IInventoryService>().TryChangeItemCount(nameof(InventoryItemTypeEnum.x2), 2, out _, "shot");
            if (id is TutorialIdEnum.Tutorial_Focus_Ringroll_ButtonRollMultiplier or TutorialIdEnum.Tutorial_Focus_Ringroll_ButtonGoToMerge2)
                regs.Need<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.indian] = new(RoomIdEnum.indian, 2);
        });
        Tweens.After(3, () =>
        {
            var board = M2Activity.Instance;
            if (board.IsActive)
            {
                var open = board.FieldController!.CellsModels.Cast<M2CellModel>().First(static cell => cell.IsUnblocked);
                open.ContentId = M2ContentEnum.Cherry2;
                if (id == TutorialIdEnum.Tutorial_Focus_Merge2_NextLevel)
                    foreach (var cell in board.FieldController.CellsModels) cell.BlockGroup = (int)M2BlockGroupEnum.Unblocked;
                board.Selector!.Select(open, default);
            }
            if (id == TutorialIdEnum.Tutorial_Focus_Room_HiddenPrizeView) GlobalRegs.Regs.Need<IHiddenPrizeService>().TryToSearchReward();
        });
        Tweens.After(3.2f, () => GlobalRegs.Regs.Need<ITutorialService>().ShowTutorial(
            new(id, name.Contains("_Info_") ? TutorialTypeEnum.InfoPopup : TutorialTypeEnum.OverlayFocus)));
    }

    /// <summary>All rooms as toys.</summary>
    public static void Rooms() =>
        SpriteSheet.OfModels(RoomDesigns.All.Select(design => (design.Name, (Func<Shape>)(() => RoomStage.Make(design)))), Detail.World);
}
