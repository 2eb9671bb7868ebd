using Client.Gameplay.LuckyBox;
using Client.Gameplay.Merge2;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.FieldCover;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.ScrewSort;
using Client.Gameplay.Tower;

namespace Client.Gameplay;

/// <summary>The hub of the running game. Everything it hands out is null before its first initialisation.</summary>
public interface IGameplayActivity : IActivity
{
    /// <summary>The modes can be played.</summary>
    bool IsInited { get; }

    IRingrollActivity? RingrollActivityInst { get; }
    IFieldCoverController? FieldCoverControllerInst { get; }
    IM2Activity? Merge2ScopeInst { get; }
    ITowerActivity? TowerActivityInst { get; }
    ILuckyBoxActivity? LuckyBoxActivityInst { get; }
    IRoomBuildActivity? RoomBuildActivity { get; }
    IScrewSortActivity? ScrewSortActivityInst { get; }
    GameplayStateMachine? GameplayStateMachine { get; }

    void SetGameplayInteractive(bool isInteractive);

    /// <summary>Shows the screen of the active mode, or hides them all.</summary>
    void SetUIVisible(bool isVisible);
}
