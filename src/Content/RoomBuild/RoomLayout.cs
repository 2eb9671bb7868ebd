using System.Numerics;
using Client.Gameplay.RoomBuild.Room.Views;
using Content.Models.Rooms;

namespace Content.RoomBuild;

/// <summary>Floor, walls and the places of all steps, made from a room's design.</summary>
static class RoomLayout
{
    public const string LockName = "room_lock";

    public static SceneObject Build(RoomDesign design)
    {
        // Designs are centred on the board; layouts stand beside it.
        var room = new SceneObject("room");
        room.Transform.LocalPosition = new Vector3(0, RoomDesign.Floor, 0) - RoomViewModel.DefaultRoomCoords;

        var shellView = new ModelView { Model = design.Shell().ToModel(), ShadowRadius = 0 };
        SceneObject shell = new SceneObject("shell").With(shellView, new Resting(shellView)), light = new("light");
        var steps = Steps(design);
        SceneObject[] prizes = [.. design.PrizePlaces.Select((place, i) => At($"prize_{i}", place))];
        var confetti = At("complete", new(0, 7, 0)).With(RoomEffects.Rain());

        var view = new RoomView
        {
            SlotTransforms = [.. prizes.Select(prize => prize.Transform)],
            ItemContainers = [.. steps.Select(step => step.Get<RoomItemContainer>()!)],
            LightRoot = light.Transform,
            CompleteRoomFx = confetti.Get<Particles>(),
        };
        // Together, for joining and leaving what stands still is dear.
        view.CompleteAnimationStarted.AddListener(seconds =>
        {
            foreach (var step in steps) Resting.WakeAll(step, seconds);
        });
        return new SceneObject("layout").With(view).Holding(room.Holding(shell, light, confetti).Holding(steps).Holding(prizes));
    }

    /// <summary>Pieces in their order, the locks at their own numbers.</summary>
    static SceneObject[] Steps(RoomDesign design)
    {
        var pieces = new Queue<RoomPiece>(design.Pieces);
        return [.. Enumerable.Range(2, design.Pieces.Count + design.Locks.Count).Select(step =>
            design.Locks.Where(padlock => padlock.Step == step).Select(padlock => LockPlace(step, padlock.Place)).FirstOrDefault()
            ?? PiecePlace(step, design, pieces.Dequeue()))];
    }

    static SceneObject PiecePlace(int step, RoomDesign design, RoomPiece piece)
    {
        SceneObject item = new("item"), focus = At("focus", piece.Flag);
        item.Transform.LocalEuler = new(0, piece.Turn, 0);
        return At($"step_{step}", piece.Place).With(new RoomItemContainer
        {
            Step = step, Container = item.Transform, FocusPoint = focus.Transform, ReadyAssetName = RoomItems.ReadyName(design, piece),
            BrokenAssetName = RoomItems.BrokenName(design, piece),
        }).Holding(item, focus);
    }

    static SceneObject LockPlace(int step, Vector3 place)
    {
        var holder = new SceneObject("lock");
        return At($"step_{step}", place).With(new RoomItemContainer { Step = step, Container = holder.Transform, BrokenAssetName = LockName }).Holding(holder);
    }

    static SceneObject At(string name, Vector3 place)
    {
        var made = new SceneObject(name);
        made.Transform.LocalPosition = place;
        return made;
    }
}
