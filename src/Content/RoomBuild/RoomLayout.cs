using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.RoomBuild.Room.Views;
using Content.Cameras;
using Content.Models.Icons;
using Content.Models.Rooms;
using Content.Ui.Kit;
using Core.Registry;

namespace Content.RoomBuild;

/// <summary>Floor, walls and the places of all steps, made from a room's design.</summary>
static class RoomLayout
{
    public const string LockName = "room_lock";

    /// <summary>Seconds from the purchase until the first decoration appears, and from part to part.</summary>
    const float FirstDecor = 0.45f, NextDecor = 0.09f;

    static readonly Lazy<Model> Flag = new(static () => Signs.Flag().Scale(1.5f).Turn(CameraRig.ToViewer).ToModel());

    public static SceneObject Build(RoomDesign design)
    {
        // Designs are centred on the board; layouts stand beside it.
        var room = new SceneObject("room");
        room.Transform.LocalPosition = new Vector3(0, RoomDesign.Floor, 0) - RoomViewModel.DefaultRoomCoords;

        SceneObject shell = Resting.Make("shell", design.Shell().ToModel()), light = new("light");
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
        // All at once, because each change to the mesh of still models is expensive.
        view.CompleteAnimationStarted.AddListener(seconds =>
        {
            foreach (var step in steps) Resting.WakeAll(step, seconds);
            RoomLight.Celebrate(light, seconds);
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
        var container = new RoomItemContainer
        {
            Step = step, Container = item.Transform, FocusPoint = focus.Transform, ReadyAssetName = RoomItems.ReadyName(design, piece),
            BrokenAssetName = RoomItems.BrokenName(design, piece),
        };
        return At($"step_{step}", piece.Place).With(container).Holding(item, focus).Holding(Around(piece, container));
    }

    /// <summary>
    /// Flag, wear and decoration around a piece. The game's own mark tells whether the piece is built, even when the room is entered again.
    /// </summary>
    static SceneObject[] Around(RoomPiece piece, RoomItemContainer container)
    {
        SceneObject[] decor = [.. piece.Decor.Select((part, i) => Part(part().ToModel(), default, () => !IsBroken(), FirstDecor + i * NextDecor))];
        var flag = Part(Flag.Value, piece.Place + piece.Flag, IsBroken, 0);
        return piece.Wear is { } wear ? [flag, Part(wear().ToModel(), default, IsBroken, 0), .. decor] : [flag, .. decor];

        bool? IsBroken() => container.FlagView is { } mark && mark.Exists() ? mark.SceneObject.ActiveSelf : null;

        SceneObject Part(Model model, Vector3 place, Func<bool?> isWanted, float delay)
        {
            // It grows out of its own middle.
            var middle = (model.Bounds.Min + model.Bounds.Max) / 2;
            Popping popping = new();
            SceneObject shown = Resting.Make("shown", model, piece.Flickers), part = new SceneObject("part").With(popping).Holding(shown);
            shown.Transform.LocalPosition = -middle;
            return At("around", place + middle - piece.Place).With(new ShownWhile(popping, isWanted, delay)).Holding(part);
        }
    }

    /// <summary>Locks are seen only while the player builds: on the board they would be in the way.</summary>
    static SceneObject LockPlace(int step, Vector3 place)
    {
        Popping standing = new();
        var holder = new SceneObject("lock").With(standing);
        return At($"step_{step}", place).With(
            new RoomItemContainer { Step = step, Container = holder.Transform, BrokenAssetName = LockName },
                new ShownWhile(standing, IsBuilding)).Holding(holder);

        static bool? IsBuilding() => GlobalRegs.Regs.Resolve<IGameplayActivity>()?.RoomBuildActivity is { IsActive: true };
    }

    static SceneObject At(string name, Vector3 place)
    {
        var made = new SceneObject(name);
        made.Transform.LocalPosition = place;
        return made;
    }
}
