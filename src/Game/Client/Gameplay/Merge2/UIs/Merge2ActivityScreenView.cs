using System.Numerics;
using Client.Gameplay.Merge2.Drops;
using Client.Gameplay.Merge2.Orders;
using Core.Audio;
using Core.Patterns.Mediators;
using Core.UI;
using Core.UI.Screens;
using Core.UI.Visibility;
using Services.Attention;

namespace Client.Gameplay.Merge2.UIs;

public interface IMerge2ActivityScreenView : IActivityScreenView
{
    TextMediatorComponent LevelIndexView { get; }
    TextMediatorComponent LevelProgressTextView { get; }
    VisibleBaseMediatorComponent LevelProgressVisibleComponent { get; }
    ButtonMediatorComponent NextLevelButtonView { get; }
    ButtonMediatorComponent RemoveContentButtonView { get; }
    ButtonMediatorComponent SellContentButtonView { get; }
    ButtonMediatorComponent OpenContentInfoButtonView { get; }
    IAttentionMarkView ContentInfoAttentionMarkView { get; }
    ButtonMediatorComponent CloseContentInfoButtonView { get; }
    CloseButtonMediatorComponent ExitButtonView { get; }
    ButtonMediatorComponent HelpButtonView { get; }
    Merge2ContentInfoPanelView ContentInfoPanelView { get; }
    OrdersPanelView OrdersPanelView { get; }
    DropsPanelView DropsPanelView { get; }
    Merge2MissionPanelView MissionPanelView { get; }
    VisibleBaseMediatorComponent OperationsPanelView { get; }
    VisibleBaseMediatorComponent NavbarPanelView { get; }

    /// <summary>The part of the screen that shows the field.</summary>
    RectTransform GameplayAreaView { get; }

    // Outputs for the template.
    EngineEventFloat LevelProgressChanged { get; }

    /// <summary>Null when the selected cell holds none, or no cell is selected.</summary>
    EngineEvent<SelectedItemInfo?> SelectedItemChanged { get; }

    /// <summary>The sprite id of an item that the player drags over the UI, or null when there is none any more.</summary>
    EngineEvent<string?> CarriedItemChanged { get; }

    EngineEvent<ItemFlight> ItemLeft { get; }

    /// <summary>Whether no more customers come in this level.</summary>
    EngineEvent<bool> EverybodyServed { get; }
}

/// <summary>An item leaves the field for a part of the screen.</summary>
/// <param name="SpriteId">Its picture.</param>
/// <param name="From">In pixels, like the answers of <paramref name="To"/>.</param>
/// <param name="To">Asked in every frame: its place may still be moving.</param>
public sealed record ItemFlight(string SpriteId, Vector3 From, Func<Vector3> To)
{
    /// <summary>Seconds.</summary>
    public const float Length = 0.4f;
}

/// <summary>What the screen tells of the selected item.</summary>
/// <param name="SpriteId">Its picture.</param>
/// <param name="Name">In the player's language.</param>
/// <param name="Level">Its place in its chain.</param>
public sealed record SelectedItemInfo(string SpriteId, string Name, string Level);

public sealed class Merge2ActivityScreenView : ActivityScreenView, IMerge2ActivityScreenView
{
    bool _isShown;

    public required TextMediatorComponent LevelIndexView { get; init; }
    public required TextMediatorComponent LevelProgressTextView { get; init; }
    public required VisibleBaseMediatorComponent LevelProgressVisibleComponent { get; init; }
    public required ButtonMediatorComponent NextLevelButtonView { get; init; }
    public required ButtonMediatorComponent RemoveContentButtonView { get; init; }
    public required ButtonMediatorComponent SellContentButtonView { get; init; }
    public required ButtonMediatorComponent OpenContentInfoButtonView { get; init; }
    public required IAttentionMarkView ContentInfoAttentionMarkView { get; init; }
    public required ButtonMediatorComponent CloseContentInfoButtonView { get; init; }
    public required CloseButtonMediatorComponent ExitButtonView { get; init; }
    public required ButtonMediatorComponent HelpButtonView { get; init; }
    public required Merge2ContentInfoPanelView ContentInfoPanelView { get; init; }
    public required OrdersPanelView OrdersPanelView { get; init; }
    public required DropsPanelView DropsPanelView { get; init; }
    public required Merge2MissionPanelView MissionPanelView { get; init; }
    public required VisibleBaseMediatorComponent OperationsPanelView { get; init; }
    public required VisibleBaseMediatorComponent NavbarPanelView { get; init; }
    public required RectTransform GameplayAreaView { get; init; }

    /// <summary>What else stands above the field: goal, balance and help.</summary>
    public required VisibilityComponent HeaderVisibilityView { get; init; }

    public EngineEventFloat LevelProgressChanged { get; } = new();
    public EngineEvent<SelectedItemInfo?> SelectedItemChanged { get; } = new();
    public EngineEvent<string?> CarriedItemChanged { get; } = new();
    public EngineEvent<ItemFlight> ItemLeft { get; } = new();
    public EngineEvent<bool> EverybodyServed { get; } = new();

    protected override void DoSetVisible(VisibilityParams visibility)
    {
        foreach (var part in (IVisibility[])[ExitButtonView, OrdersPanelView, DropsPanelView, OperationsPanelView, NavbarPanelView])
            part.SetVisible(visibility);
        HeaderVisibilityView.SetVisible(new(visibility));
        if (!visibility.IsVisible) ContentInfoPanelView.TryHide();
        // The screen is also told to hide when it is hidden already. That makes no sound.
        if (_isShown == visibility.IsVisible) return;
        _isShown = visibility.IsVisible;
        GlobalRegs.Regs.Resolve<IAudioService>()?.PlaySound(_isShown ? AudioConstsClient.Merge2_screen_enter : AudioConstsClient.Merge2_screen_exit);
    }
}
