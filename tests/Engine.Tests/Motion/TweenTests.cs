namespace Engine.Tests;

public class TweenTests
{
    [Fact]
    public void ATweenStartsFromWhereThingsAreAndEndsExactlyAtItsGoal()
    {
        using var host = new TestHost();
        var thing = new SceneObject("thing").Transform;
        int done = 0;
        thing.MoveLocalXTo(10, 0.5f).SetEase(Ease.Linear).OnComplete(() => done++);
        thing.LocalPosition = new(2, 0, 0);
        host.Run(0.25f);
        Assert.Equal(6, thing.LocalPosition.X, 0.2);
        host.Run(0.5f);
        Assert.Equal(10, thing.LocalPosition.X);
        Assert.Equal(1, done);
    }

    [Fact]
    public void ASequenceRunsItsPartsInTimeAndEachCallOnceARun()
    {
        using var host = new TestHost();
        var thing = new SceneObject("thing").Transform;
        var told = new List<string>();
        var sequence = new Sequence(thing)
            .AppendCallback(() => told.Add("start"))
            .Append(thing.MoveLocalXTo(1, 0.2f))
            .InsertCallback(0.1f, () => told.Add("middle"))
            .AppendInterval(0.1f)
            .Append(thing.MoveLocalXTo(5, 0.2f).SetLoops(3).OnComplete(() => told.Add("arrived")))
            .AppendCallback(() => told.Add("end"))
            .KeptWhenDone();
        host.Run(1.5f);
        Assert.Equal(["start", "middle", "arrived", "end"], told);
        Assert.Equal(5, thing.LocalPosition.X);
        Assert.True(sequence is { IsComplete: true, IsActive: true });
        sequence.Restart();
        host.Frames(2);
        Assert.True(thing.LocalPosition.X < 1.01f);
        sequence.Complete();
        Assert.Equal(5, thing.LocalPosition.X);
        Assert.Equal(8, told.Count);
    }

    [Fact]
    public void ASequenceWithinASequenceRunsForwardsBackwardsAndAnew()
    {
        using var host = new TestHost();
        var thing = new SceneObject("thing").Transform;
        var told = new List<string>();
        var inner = new Sequence().Append(thing.MoveLocalXTo(4, 1).SetEase(Ease.Linear)).AppendCallback(() => told.Add("inner"));
        var whole = new Sequence(thing).AppendInterval(1)
            .Append(inner).Join(thing.MoveLocalYTo(0, 1).From(4).SetEase(Ease.Linear))
            .AppendCallback(() => told.Add("whole")).SetDelay(0.5f).KeptWhenDone().Paused();
        Assert.Equal((2, 4f), (whole.Length, thing.LocalPosition.Y));
        host.Run(1);
        Assert.Equal(0, whole.Progress);

        whole.Play();
        At(2, 2, 2);
        At(1, 4, 0);
        Assert.Equal(["inner", "whole"], told);
        whole.PlayBackwards();
        At(0.25f, 3, 1);
        At(2, 0, 4);
        Assert.Equal(2, told.Count);
        whole.Restart(withDelay: false);
        At(1.5f, 2, 2);
        whole.Kill();
        At(1, 2, 2);
        Assert.Equal(2, told.Count);

        void At(float seconds, float x, float y)
        {
            host.Run(seconds);
            Assert.Equal(x, thing.LocalPosition.X, 0.1f);
            Assert.Equal(y, thing.LocalPosition.Y, 0.1f);
        }
    }

    [Fact]
    public void LoopsSwingBackKillsStopAndADeadTargetEndsInSilence()
    {
        using var host = new TestHost();
        var thing = new SceneObject("thing");
        var told = new List<string>();
        thing.Transform.ScaleTo(2, 0.2f).SetLoops(2, yoyo: true).OnComplete(() => told.Add("swung"));
        host.Run(0.2f);
        Assert.True(thing.Transform.LocalScale.X > 1.8f);
        host.Run(0.4f);
        Assert.Equal(1, thing.Transform.LocalScale.X);
        Assert.Equal(["swung"], told);

        var killed = thing.Transform.MoveLocalYTo(9, 1).OnComplete(() => told.Add("never")).OnKill(() => told.Add("killed"));
        host.Frames(5);
        killed.Kill();
        thing.Transform.MoveLocalZTo(9, 1).OnComplete(() => told.Add("never")).OnKill(() => told.Add("never"));
        thing.Destroy();
        host.Run(2);
        Assert.Equal(["swung", "killed"], told);
    }

    [Fact]
    public void AJumpFliesOverTheMiddleAndAPunchSwingsBack()
    {
        using var host = new TestHost();
        var thing = new SceneObject("thing").Transform;
        thing.JumpTo(new(4, 0, 0), height: 3, jumps: 1, 1).SetEase(Ease.Linear);
        thing.PunchScale(new(0.5f), 1);
        host.Run(0.1f);
        Assert.True(thing.LocalScale.X > 1.3f);
        host.Run(0.4f);
        Assert.Equal(2, thing.Position.X, 0.1f);
        Assert.Equal(3, thing.Position.Y, 0.1f);
        thing.PunchScale(new(0.5f), 1);
        host.Run(1.1f);
        Assert.Equal(new(4, 0, 0), thing.Position);
        Assert.Equal(1, thing.LocalScale.X, 1e-4f);
    }

    [Fact]
    public void MotionsFollowTheGamesTimeUnlessTheyAskForTheRealOne()
    {
        using var host = new TestHost();
        var thing = new SceneObject("thing").Transform;
        thing.MoveLocalXTo(1, 0.5f);
        thing.MoveLocalYTo(1, 0.5f).InRealTime();
        EngineTime.Scale = 0;
        host.Run(1);
        Assert.Equal(new(0, 1, 0), thing.LocalPosition);
        EngineTime.Scale = 2;
        host.Run(0.26f);
        Assert.Equal(1, thing.LocalPosition.X);
    }

    [Fact]
    public void AnAnimatorLeavesEachStateOnceAndIgnoresWhatItLacks()
    {
        using var host = new TestHost();
        float shown = 0;
        var told = new List<string>();
        var animator = new Animator()
            .State(new AnimationClip("Appear").Value(v => shown = v, 0, 1))
            .State(new AnimationClip("Hide").Value(v => shown = v, 1, 0))
            .State(new AnimationClip("Turn").Looping(), layer: 1);
        new SceneObject("window").Add(animator);
        animator.StateExited += (_, state) => told.Add(state);

        Assert.False(animator.Play("Missing"));
        animator.Play("Turn", layer: 1);
        animator.Play("Appear", length: 0.5f);
        host.Run(0.25f);
        Assert.Equal(0.5f, shown, 0.06);
        host.Run(0.5f);
        Assert.Equal(1, shown);
        // Playing the same state again starts it over without exiting it.
        animator.Play("Appear");
        host.Frame();
        animator.Play("Appear");
        animator.Speed = 0;
        host.Run(2);
        Assert.Equal(0, shown);
        animator.Speed = 1;
        animator.Play("Hide", start: 1);
        host.Run(2);
        Assert.Equal(0, shown);
        Assert.Equal(["Appear", "Appear", "Hide"], told);
    }
}
