using System.Collections;
using System.Numerics;
using Services.SpritesProvision;

namespace Core.UI.Fly;

/// <summary>A handful of icons that fly to their counter together. One is taken from its pool for each flight.</summary>
public sealed class FlyObject : SceneBehaviourEx
{
    FlyObjectParams _args;
    int _arrivedCount, _carriedCount;
    Sprite? _ownSprite;

    public required UiParticles Particles { get; init; }

    /// <summary>Set by templates that can show any requested sprite; the others keep their own icon.</summary>
    public GameSpritesDatabase? SpritesDatabase { get; init; }

    /// <summary>How many times <see cref="StartStep"/> is raised at the start, for effects such as sparkles.</summary>
    public int StartStepsCount { get; init; }

    /// <summary>Seconds.</summary>
    public float StartStepsInterval { get; init; }

    // Outputs for the template.
    public EngineEvent StartStep { get; } = new();
    public EngineEvent FirstParticleArrived { get; } = new();
    public EngineEvent OneParticleArrived { get; } = new();

    public void Run(FlyObjectParams args)
    {
        _args = args;
        _arrivedCount = _carriedCount = 0;
        Transform.Position = args.Origin;
        Particles.Target = args.AttractorTransform;
        Particles.Life = new(args.MinDuration, args.MaxDuration);
        Particles.Size = args.Size;
        Particles.Sprite = _ownSprite;
        if (args.CustomSpriteId.Length > 0) SpritesDatabase?.GetSprite(args.CustomSpriteId, sprite => Particles.Sprite = sprite ?? _ownSprite);
        Particles.Play(args.FlyItemsCount);
        StartRoutine(StartSteps());
    }

    protected override void OnCreated()
    {
        _ownSprite = Particles.Sprite;
        Particles.Arrived.AddListener(OnParticleArrived);
        Particles.Finished.AddListener(() => _args.CompleteCallback.Success());
    }

    IEnumerator StartSteps()
    {
        for (int i = 0; i < StartStepsCount; i++)
        {
            StartStep.Invoke();
            yield return Wait.Seconds(StartStepsInterval);
        }
    }

    void OnParticleArrived()
    {
        if (_arrivedCount == 0) FirstParticleArrived.Invoke();
        OneParticleArrived.Invoke();
        _arrivedCount++;
        int carried = _arrivedCount < _args.FlyItemsCount ? _args.CountCarriedByOneFlyItem : _args.TotalCount - _carriedCount;
        _carriedCount += carried;
        _args.ItemArrivedCallback(new(_arrivedCount, _carriedCount, carried, _args.TotalCount));
    }
}

/// <summary>What one flying object is given.</summary>
/// <param name="Size">Of an icon, in units of the canvas.</param>
/// <param name="FlyItemsCount">How many icons fly.</param>
/// <param name="CountCarriedByOneFlyItem">The last one carries the rest too.</param>
/// <param name="AttractorTransform">What the icons fly to; without it they only rise a little and fade.</param>
/// <param name="CustomSpriteId">Empty for the template's own icon.</param>
public readonly record struct FlyObjectParams(
    float MinDuration,
    float MaxDuration,
    float Size,
    int TotalCount,
    int FlyItemsCount,
    int CountCarriedByOneFlyItem,
    RectTransform? AttractorTransform,
    Vector3 Origin,
    Action<FlyItemArriveInfo> ItemArrivedCallback,
    Callback CompleteCallback,
    string CustomSpriteId);
