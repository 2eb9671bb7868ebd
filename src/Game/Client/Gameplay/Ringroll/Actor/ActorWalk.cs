using System.Collections;
using System.Numerics;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Slots;
using Core.Audio;
using Core.Coroutines;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Actor;

/// <summary>Lets the token hop from slot to slot. Whatever fails on the way, the end of the walk is reported.</summary>
public sealed class ActorWalk(
    IRingrollActivity board, IConfigProxy<RingrollConfig> config, IConfigProxy<RingrollActorConfig> actorConfig, ICoroutineService coroutines,
    IAudioService audio, ILogsService logs)
{
    Routine? _routine;

    public bool IsWalking { get; private set; }

    IRingrollFieldController Field => board.FieldController;
    IRingrollActorController Token => board.ActorViewController;

    /// <summary>A walk under way is stopped and never reports its end.</summary>
    public void Start(ActorSlotsChangeParams args)
    {
        coroutines.StopCoroutine(_routine);
        IsWalking = true;
        _routine = coroutines.StartCoroutine(Run(args));
    }

    IEnumerator Run(ActorSlotsChangeParams args)
    {
        var steps = Walk(args);
        while (Next(steps)) yield return null;
        IsWalking = false;
        args.Finish();
    }

    bool Next(IEnumerator steps)
    {
        try { return steps.MoveNext(); }
        catch (Exception error)
        {
            logs.Exception("The token stumbled.", error);
            return false;
        }
    }

    IEnumerator Walk(ActorSlotsChangeParams args)
    {
        int[] slots = args.SlotIndexes;
        var start = Field.GetSlotViewModel(args.StartSlotIndex);
        start.SetOccupiedByActor(false);
        start.ActorExit();

        for (int i = 1; i < slots.Length; i++)
        {
            var target = Field.SlotContainerViewModels[slots[i]];
            bool isLast = i == slots.Length - 1;
            float duration = Hop(args.Duration, isHeavy: isLast && config.Config.IsShockWaveSlot(target.SlotType));
            Vector3 from = Token.ActorWorldCoords, to = Field.GetSlotViewSurfaceCoords(target.Index);
            if (Angles.TryLook((to - from) with { Y = 0 }, Vector3.UnitY, out var ahead)) Token.ActorRotation = ahead;
            for (float progress = 0; progress < 1;)
            {
                progress = duration > 0 ? progress + EngineTime.Delta / duration : 1;
                // The sum may end a little below 1 because of rounding. That must not cost a frame at each step.
                if (progress > 0.999f) progress = 1;
                Token.ActorWorldCoords = Vector3.Lerp(from, to, progress);
                yield return null;
            }

            target.SlotViewModel.ActorEnter();
            Field.GetSlotViewModel(slots[i - 1]).ActorExit();
            target.RunPushAnimation(config.Config.SlotPushLengthSec, config.Config.SlotPushDepth);
            audio.PlaySound(isLast && target.SlotType == SlotTypeEnum.Challenge ? "slot_actor_arrive_challenge" : "slot_actor_arrive");
        }
        Arrive(args.NextSlotIndex);
        yield return null;
    }

    /// <summary>Returns how long the hop takes.</summary>
    float Hop(float duration, bool isHeavy)
    {
        float height = actorConfig.Config.JumpHeight;
        if (isHeavy) (duration, height) = (duration * actorConfig.Config.LastStepDurationMultiplier, height * actorConfig.Config.LastStepHeightMultiplier);
        Token.DoActorJumpAnimation(height, duration);
        Token.PlayContainerAnimation(isHeavy ? "salto" : "jump", duration);
        return duration;
    }

    void Arrive(int slotIndex)
    {
        Token.ActorWorldCoords = Field.GetSlotViewSurfaceCoords(slotIndex);
        Token.CurrentSlotIndex = slotIndex;
        var slot = Field.GetSlotViewModel(slotIndex);
        if (config.Config.IsShockWaveSlot(slot.SlotType))
            Field.RunWaveAnimation(new(
                slotIndex, SlotsCountInWave: 3, Step: 1, DelayBetweenSteps: 0.15f, Vector3.UnitY, FirstJumpDuration: 0.5f, MaxAmplitude: 0.24f,
                MathF.Cos, new()));
        slot.SetOccupiedByActor(true);
    }
}

/// <summary>One walk of the token.</summary>
/// <param name="DeltaIndex">The dice total.</param>
/// <param name="Duration">Seconds for one step.</param>
/// <param name="SlotIndexes">The start slot, then every slot stepped on; the destination is last.</param>
/// <param name="OnFinished">Runs when the token has arrived.</param>
public sealed record ActorSlotsChangeParams(int DeltaIndex, float Duration, int[] SlotIndexes, Action? OnFinished = null)
{
    public int StartSlotIndex => SlotIndexes[0];
    public int NextSlotIndex => SlotIndexes[^1];

    public void Finish() => OnFinished?.Invoke();
}

/// <summary>How the token hops; its last hop may be longer and higher.</summary>
public sealed record RingrollActorConfig
{
    public float StepDuration { get; init; }
    public float JumpHeight { get; init; }
    public float LastStepDurationMultiplier { get; init; } = 1.5f;
    public float LastStepHeightMultiplier { get; init; } = 1.5f;
}
