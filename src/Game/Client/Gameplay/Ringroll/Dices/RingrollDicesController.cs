using System.Numerics;
using Client.Gameplay.Ringroll.Configuration;
using Core.Coroutines;
using Core.RandomValues;
using Core.Utilities;
using Services.Configuration;
using Services.Database.LocalResources;
using Services.Database.PooledTemplates;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Dices;

/// <summary>Throws the dice and hides them again. Their numbers are decided beforehand.</summary>
public sealed class RingrollDicesController
{
    readonly IConfigProxy<DiceViewConfig> _config;
    readonly ITemplatesPool _figures;
    readonly Transform _container;
    readonly Template _dieTemplate;
    readonly IRandomService _random;
    readonly ICoroutineService _coroutineService;
    readonly DiceProfileComponent _component;
    readonly List<DiceAnimatorViewModel> _dice = [];
    DiceViewTypeEnum? _lookForNow;

    public RingrollDicesController(
        IConfigProxy<DiceViewConfig> config, IProfileService profileService, ITemplatesPool figures, Transform container, Template dieTemplate,
        IRandomService random, ICoroutineService coroutineService)
    {
        (_config, _figures, _container, _dieTemplate, _random, _coroutineService) = (config, figures, container, dieTemplate, random, coroutineService);
        _component = profileService.GetProfileComponent<DiceProfileComponent>();
        _component.ViewTypeChanged += _ => ShowLook();
        config.Updated += OnDiceConfigUpdated;
        OnDiceConfigUpdated();
    }

    /// <summary>The middle of the board, in the world.</summary>
    public Vector3 DiceCenterCoords => _container.Position;

    /// <summary>Takes the place of the player's own look as long as it is set. It is not saved.</summary>
    public DiceViewTypeEnum? LookForNow
    {
        get => _lookForNow;
        set
        {
            _lookForNow = value;
            ShowLook();
        }
    }

    /// <summary>The dice come to rest evenly around a place between the focus and the middle of the board.</summary>
    public void RunDiceAnimation(DicesAnimationParams args)
    {
        var center = Vector3.Lerp(args.GetFocusCoords() with { Y = 0 }, Vector3.Zero, Math.Clamp(_config.Config.LerpToCenter, 0, 1));
        var offset = GetDirection() * _random.NextFloatInRange(_config.Config.OffsetMin, _config.Config.OffsetMax) * 0.5f;
        float lastStart = 0;
        for (int i = 0; i < _dice.Count; i++)
        {
            var die = _dice[i];
            var coords = center + Vector3.Transform(offset, Angles.FromEuler(0, 360f / _dice.Count * i, 0));
            var direction = GetDirection();
            int number = i < args.Numbers.Count ? args.Numbers[i] : 0;
            lastStart = MathF.Max(0, args.DelayBetweenDices * i);
            _coroutineService.DelayAction(() => die.RunDiceAnimation(args.Duration, coords, direction, number), lastStart);
        }
        _coroutineService.DelayAction(args.Finish, lastStart + args.Duration);
    }

    public void HideDices()
    {
        foreach (var die in _dice) die.HideDice();
    }

    void OnDiceConfigUpdated()
    {
        if (_dice.Count == _config.Config.DiceCount) return;
        foreach (var die in _dice) die.Dispose();
        _dice.Clear();
        for (int i = 0; i < _config.Config.DiceCount; i++)
        {
            var instance = _dieTemplate.Make();
            instance.Transform.SetParent(_container);
            _dice.Add(new(instance.Get<IDiceAnimatorView>()!, _figures, _config));
        }
        ShowLook();
        HideDices();
    }

    void ShowLook()
    {
        foreach (var die in _dice) die.ShowLookAsync(_lookForNow ?? _component.ViewType).Forget();
    }

    Vector3 GetDirection() => _random.GetRandomFloat2InCircleNormalized().ToVector3XNY();
}

/// <summary>One throw of all dice.</summary>
/// <param name="Duration">Seconds that each die takes.</param>
/// <param name="DelayBetweenDices">Seconds from the start of one die to that of the next.</param>
/// <param name="Numbers">What each die shows in the end.</param>
/// <param name="FocusCoords">Where to throw them, relative to the board; its middle when not given.</param>
/// <param name="OnFinished">Runs when the last die has come to rest.</param>
public sealed record DicesAnimationParams(
    float Duration, float DelayBetweenDices, IReadOnlyList<int> Numbers, Func<Vector3>? FocusCoords = null, Action? OnFinished = null)
{
    public Vector3 GetFocusCoords() => FocusCoords?.Invoke() ?? Vector3.Zero;
    public void Finish() => OnFinished?.Invoke();
}

/// <summary>A step that waits until it is told to go on.</summary>
public sealed class RollChainHandler(ILogsService logsService) : ChainHandler(logsService)
{
    public void Success(ChainParams args) => TryRunNext(args);

    protected override void LocalChainStepRun(ChainParams args) { }
}

/// <param name="root">The board's root.</param>
public sealed class RingrollDiceInitializer(IRegs regs, IRingrollActivity activity, Transform root, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var config = regs.Config<DiceViewConfig>(RingrollProjectConfigKeyEnum.DiceView);
        var figures = regs.TemplatesPool(LogsService, "dice");
        var container = new SceneObject("DiceContainer").Transform;
        container.SetParent(root);
        container.LocalPosition = config.Config.ContainerCoords;
        activity.DicesController = new(
            config, regs.Need<IProfileService>(), figures, container, regs.Need<ILocalResourcesService>().Load<Template>("Ringroll/DiceAnimator")!,
            regs.Need<IRandomService>(), regs.Need<ICoroutineService>());
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
