using System.Numerics;
using Core.Coroutines;
using Core.RandomValues;
using Core.Utilities;
using Services.Configuration;
using Services.Database.PooledTemplates;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Dices;

/// <summary>Throws the dice, which were decided before, and takes them away.</summary>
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

    /// <summary>Where the dice lie, in the world.</summary>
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
