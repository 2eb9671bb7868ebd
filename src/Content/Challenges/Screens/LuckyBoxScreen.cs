using Content.Ui.Kit;

namespace Content.Challenges.Screens;

/// <summary>The lucky box's screen: the call above the nest, and below it a place for each gift.</summary>
public sealed class LuckyBoxScreen
{
    const int Gifts = 3;

    readonly Label _progress = Texts.White(46), _multiplier = Texts.White(56, Palette.Play.Edge);
    readonly Ring _countdown;

    public LuckyBoxScreen()
    {
        Gold = ChallengeParts.Gold();
        Help = ChallengeParts.Help();
        Countdown = ChallengeParts.Countdown(out _countdown).Put(0, 1, 96, -ChallengeParts.Top);
        for (int i = 0; i < Gifts; i++) Cells[i] = new();

        Multiplier = SceneObject.Ui("multiplier").With(new Panel { Style = Plates.Tag(Palette.Play, 50) })
            .Holding(Texts.Open("times", _multiplier).Filling()).At(1, 1, -40, 0, 124, 96);
        Multiplier.Transform.LocalEuler = new(0, 0, -8);
        Container = SceneObject.Ui("container").Filling().Holding(
            SceneObject.Ui("paper").With(new Panel { Style = Plates.Paper }).Filling(),
            SceneObject.Ui("gifts").With(new HorizontalLayout { Spacing = new(24, 0), Align = new(0.5f, 0.5f) }).Filling()
                .Holding([.. Cells.Select(static cell => cell.Element)]),
            Multiplier);
        Rewards = SceneObject.Ui("rewards").Holding(Container).At(0.5f, 0, 0, 330, 910, 372);

        Info = SceneObject.Ui("info").With(new Panel { Style = Plates.Night with { Radius = 40 } }).Holding(
            Pictures.Of("egg").At(0, 0.5f, 16, 4, 96, 96), Texts.Open("opened", _progress).Filling(50, 0, 10)).At(0.5f, 0, 0, 78, 210, 78);
        Checkmark = Pictures.Of("tick").At(0.5f, 0, 0, 84, 130, 130);
        Checkmark.SetActive(false);
        Call = ChallengeParts.Call("LUCKYBOX_PICK", Palette.No).At(0.5f, 1, 0, -262, 960, 120);
        Coming = new((Gold, new(0, 300)), (Help, new(0, 300)), (Call, new(0, 500)), (Rewards, new(0, -800)));
        Element = SceneObject.Ui("lucky box screen").With(Coming).Filling()
            .Holding(Twilight.Above(420), Twilight.Below(600), Call, Info, Checkmark, Rewards, Gold, Help, Countdown);
    }

    public SceneObject Element { get; }
    public Sliding Coming { get; }
    public SceneObject Gold { get; }
    public SceneObject Help { get; }

    /// <summary>What to do. It belongs to the play, as the count of the eggs does.</summary>
    public SceneObject Call { get; }

    public SceneObject Info { get; }
    public SceneObject Checkmark { get; }
    public SceneObject Rewards { get; }

    /// <summary>Goes to the middle of the screen when the gifts are collected, and comes back.</summary>
    public SceneObject Container { get; }

    public SceneObject Multiplier { get; }
    public SceneObject Countdown { get; }
    public LuckyCell[] Cells { get; } = new LuckyCell[Gifts];

    public void ShowProgress(string opened) => _progress.Text = opened;
    public void ShowMultiplier(string times) => _multiplier.Text = times;
    public void ShowCountdown(float left) => _countdown.Share = left;
}
