using Client.Gameplay;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Merge2Field.Views;
using Engine;
using Services.Commands.Server;

namespace Game.Tests.Client.Merge2;

/// <summary>The way to the merge board, and what is seen there.</summary>
static class OnMergeBoard
{
    public static IEnumerable<M2CellModel> Cells => M2Activity.Instance.FieldController.CellsModels.Cast<M2CellModel>();

    public static void Enter(RunningGame game)
    {
        game.Host.Run(1);
        Switch(game, GameplayStateCommandEnum.SwitchToMerge2);
        game.Host.Run(2);
        Assert.True(M2Activity.Instance.IsActive);
    }

    public static void Switch(RunningGame game, GameplayStateCommandEnum to) => game.Get<IServerService>().SwitchMode(to);

    /// <summary>Every item is to be seen in its cell, once, and nowhere else.</summary>
    public static void AssertShown(RunningGame game) => Assert.Equal(
        Cells.Where(static cell => cell.HasContent).Select(static cell => $"{cell.CoordsInfo} {cell.ContentId}".ToLowerInvariant()), SeenItems(game));

    public static IEnumerable<string> SeenItems(RunningGame game) =>
        from item in game.Host.Scene.Objects
        where item is { IsDestroyed: false, ActiveInTree: true } && item.Get<M2ContentView>() is not null
            && item.Transform.WorldScale.X > 0.5f && item.Transform.Position.Y < 100
        let cell = item.Transform.Parent is { } place ? CellOf(place) : null
        orderby cell?.Index
        select $"{(cell is null ? "in the air" : $"{cell.X}:{cell.Z}")} {item.Name}";

    static M2CellView? CellOf(Transform place) => place.SceneObject.Get<M2CellView>() ?? (place.Parent is { } parent ? CellOf(parent) : null);
}
