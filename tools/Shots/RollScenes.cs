using System.Numerics;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Dices;
using Content;
using Content.Models.Board;
using Engine;

namespace Shots;

/// <summary>Motions of the dice and the token, each laid out in moments side by side, nearest the viewer last.</summary>
static class RollScenes
{
    const int Moments = 11;

    public static void Dice()
    {
        Ground();
        for (int way = 0; way < 4; way++)
            for (int i = 0; i < Moments; i++)
            {
                var thrown = Resources.Load<Template>("Ringroll/DiceAnimator")!.Make();
                thrown.Transform.LocalPosition = new(way * 2 - 3, 0.03f, 2);
                var figure = Make("dice/" + (i == Moments - 1 ? "gold" : "standard"));
                var view = figure.Get<IRingrollDiceFigureView>()!;
                view.SetParent(thrown.Get<IDiceAnimatorView>()!.FigureContainer);
                view.SetSize(0.64f);
                view.SetTopNumberSide(way + 3);
                Hold(thrown, $"throw_{way}", i);
            }
    }

    public static void Token()
    {
        Ground();
        string[] states = ["jump", "salto", "jail", "catapult_end"];
        for (int row = 0; row < states.Length; row++)
            for (int i = 0; i < Moments; i++)
            {
                var token = Resources.Load<Template>("Ringroll/Actor/ActorContainer")!.Make();
                token.Transform.LocalPosition = Along(i, row);
                token.Transform.LocalEuler = new(0, i * 36, 0);
                var container = token.Get<IActorContainerView>()!;
                var look = Make("actor/" + (row % 2 == 0 ? "actor_gold" : "helmet"));
                look.Transform.SetParent(container.CenterContainer);
                container.CenterContainer.LocalPosition = Vector3.UnitY * 0.6f;
                look.Transform.LocalPosition = Vector3.UnitY * -0.6f;
                Hold(token, states[row], i);
            }
    }

    static SceneObject Make(string key)
    {
        var catalogue = EngineHost.Current.Catalogue;
        return ((Template)catalogue.Load(catalogue.Find(key + ".object")!)).Make();
    }

    static Vector3 Along(int moment, int row) => new((moment - 5) * 1.15f + (row - 1.5f) * 1.5f, -0.19f, (moment - 5) * 1.15f - (row - 1.5f) * 1.5f);

    static void Hold(SceneObject animated, string state, int moment)
    {
        var animator = animated.Get<Animator>()!;
        animator.Speed = 0;
        animator.Play(state, start: moment / (Moments - 1f));
    }

    static void Ground()
    {
        GameContent.Register();
        World.Camera(Vector3.Zero, 30);
        _ = new SceneObject("light").With(new WorldLight());
        World.Show(Table.Tray(), new(0, 0.42f, 0));
    }
}
