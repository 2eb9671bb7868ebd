using System.Numerics;
using Core.UI;

namespace Features.Tutorials;

/// <summary>Something that a tutorial can point at.</summary>
public interface ITutorialFocusTargetView
{
    bool IsVisible { get; }
    TutorialFocusTargetTypeEnum FocusTargetId { get; }

    /// <summary>The tutorial asks the player to tap it, instead of only explaining it.</summary>
    bool IsToBeTapped { get; }

    /// <summary>The tutorial has to wait, because something else matters more to the player now.</summary>
    bool IsOutOfTurn { get; }

    /// <summary>A circle is left free instead of a rectangle.</summary>
    bool IsRound { get; }

    FocusTargetViewInfo GetTargetInfo();

    /// <summary>Brings its layout up to date.</summary>
    void Rebuild();

    /// <summary>Does what a tap on it does.</summary>
    void DoOnClicked();
}

/// <summary>Put it on what a tutorial explains. If there are several with the same id, the tutorial takes the one that was shown last.</summary>
public sealed class TutorialFocusTargetView : SceneBehaviourEx, ITutorialFocusTargetView
{
    ITutorialService? _tutorials;

    public required TutorialFocusTargetTypeEnum FocusTargetId { get; init; }
    public bool IsToBeTapped { get; init; } = true;
    public bool IsRound { get; init; }

    public Func<bool>? WaitsWhile { get; init; }
    public TutorialFocusViewParamTypeEnum CoordType { get; init; }
    public TutorialFocusViewParamTypeEnum SizeType { get; init; }

    /// <summary>Its own element unless the template names another one.</summary>
    public Transform? Target { get; init; }

    public float SizeMultiplier { get; init; } = 1;
    public float CustomSizeByNormalizedWidth { get; init; }
    public Vector2 CustomFocusNormalizedCoords { get; init; }

    /// <summary>The template connects this to what a tap on the target does.</summary>
    public EngineEvent Clicked { get; } = new();

    /// <summary>Output for the template: a tutorial is about to point at it.</summary>
    public EngineEvent BeforeMeasured { get; } = new();

    public bool IsVisible => !IsDestroyed && SceneObject.ActiveInTree;
    public bool IsOutOfTurn => WaitsWhile?.Invoke() == true;

    public FocusTargetViewInfo GetTargetInfo() =>
        new(Target ?? Transform, CoordType, SizeType, SizeMultiplier, CustomSizeByNormalizedWidth, CustomFocusNormalizedCoords);

    public void Rebuild()
    {
        BeforeMeasured.Invoke();
        (Target ?? Transform).SceneObject.Get<LayoutGroup>()?.Invalidate();
    }

    public void DoOnClicked() => Clicked.Invoke();

    protected override void OnEnabled()
    {
        _tutorials ??= GlobalRegs.Regs.Resolve<ITutorialService>();
        _tutorials?.RegisterFocusTarget(this);
    }

    protected override void OnDestroyed() => _tutorials?.UnregisterFocusTarget(this);
}

/// <summary>The numbers are those of the tutorials that point at them.</summary>
public enum TutorialFocusTargetTypeEnum
{
    Tutorial_Focus_Ringroll_ButtonRollDice = 2102,
    Tutorial_Focus_Ringroll_ButtonGoToBuild = 2104,
    Tutorial_Focus_Ringroll_ButtonOpenTasks = 2105,
    Tutorial_Focus_Ringroll_ButtonRollMultiplier = 2112,
    Tutorial_Focus_Ringroll_ButtonGoToMerge2 = 2106,
    Tutorial_Focus_Room_FirstBlockEncouter = 2004,
    Tutorial_Focus_Room_ButtonBuild = 2000,
    Tutorial_Focus_Room_KeysBalance = 2002,
    Tutorial_Focus_Room_FindPrize = 2007,
    Tutorial_Focus_Room_NextRoom = 2008,
    Tutorial_Focus_Merge2_Mission = 2208,
    Tutorial_Focus_Merge2_LevelProgress = 2212,
    Tutorial_Focus_Merge2_NextLevel = 2210,
    Tutorial_Focus_Merge2_ContentInfo = 2214,
    Tutorial_Focus_Merge2_ContentRemove = 2216,
    Tutorial_Focus_Merge2_ContentSell = 2218,
    Tutorial_Focus_Ringroll_StatusPanel = 2108,
    Tutorial_Focus_Ringroll_PlayerLevel = 2110,
    Tutorial_Focus_LuckyBox_Pick = 3100,
    Tutorial_Focus_Room_HiddenPrizeView = 2009,
}

/// <summary>How a target's place and size are found.</summary>
public enum TutorialFocusViewParamTypeEnum
{
    /// <summary>As it lies on its canvas.</summary>
    UIRect = 0,

    /// <summary>In shares of the screen.</summary>
    ByNormalizedScreen = 1,

    /// <summary>As the camera sees its models.</summary>
    WorldObject = 2,
}

/// <param name="CustomSizeByNormalizedWidth">A share of the screen's width.</param>
/// <param name="CustomFocusNormalizedCoords">From the middle of the screen, -1 to 1.</param>
public sealed record FocusTargetViewInfo(
    Transform Target, TutorialFocusViewParamTypeEnum CoordType, TutorialFocusViewParamTypeEnum SizeType, float SizeMultiplier,
    float CustomSizeByNormalizedWidth, Vector2 CustomFocusNormalizedCoords);
