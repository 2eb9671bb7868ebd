using Core.UI.Fly;
using Gameplay.Currencies;
using Gameplay.Currencies.Views;

namespace Content.Ui.Kit;

public static class Counters
{
    /// <summary>A dark pill with a picture over its left end and a number.</summary>
    /// <param name="number">Where the number stands.</param>
    public static SceneObject Make(string name, string picture, float width, out Label number)
    {
        number = Texts.White(44);
        return SceneObject.Ui(name)
            .With(new Panel { Style = Plates.Night })
            .Holding(Texts.Amount("number", number).Filling(68, 0, 18), Pictures.Of(picture).At(0, 0.5f, 20, 0, 88, 88))
            .Sized(width, 66);
    }

    /// <summary>The player's balance of a currency. Rewards fly to it, and it counts them as they arrive.</summary>
    public static SceneObject Balance(string currency, FlyAttractorTypeEnum attractorType, float width)
    {
        var counter = Make(currency, currency, width, out var number);
        return Counting(counter, new() { CurrencyType = currency }, number, attractorType);
    }

    /// <summary>The dice, on a bar that is full when no more come by themselves.</summary>
    public static SceneObject Dice(float width)
    {
        const string dice = GameCurrencyConsts.DICE;
        var number = Texts.White(40);
        var counter = Bar.Make(dice, width, 58, Palette.Go, Texts.Amount("number", number)).Holding(Pictures.Of(dice).At(0, 0.5f, 0, 0, 92, 92));
        var balance = new DiceLimitedBalanceView { CurrencyType = dice };
        balance.NormalizedBalanceChanged.AddListener(share => counter.Get<Bar>()!.Share = share);
        return Counting(counter, balance, number, FlyAttractorTypeEnum.dice);
    }

    /// <summary>Lets any counter follow a balance, and makes it the target of flying rewards.</summary>
    public static SceneObject Counting(SceneObject counter, BalanceView balance, Label number, FlyAttractorTypeEnum attractorType)
    {
        var picture = counter.Find("picture")!;
        balance.BalanceChanged.AddListener(text =>
        {
            // The player can already spend what still flies here.
            if (!text.StartsWith('-')) number.SceneObject.Text().SetText(text);
        });
        // It shrinks for a moment when something is paid, as it swells when something arrives.
        balance.Paid.AddListener(() => picture.Hop(0.75f));
        var target = new FlyAttractorComponent { Type = attractorType, Id = balance.CurrencyType, Target = picture.Transform };
        target.HeldBack.AddListener(balance.ChangeOffsetAtOnce);
        target.BeforeFly.AddListener(balance.ChangeOffsetAtOnce);
        target.CoinArrived.AddListener(amount =>
        {
            balance.ChangeOffset(amount);
            picture.Hop();
            Sound.Play("reward_arrive");
        });
        return counter.With(balance, target);
    }

    /// <summary>Rewards that have no counter on this screen fly to the button that leads back to the board.</summary>
    public static SceneObject TakesHome(this SceneObject exit, string id, FlyAttractorTypeEnum type)
    {
        var target = new FlyAttractorComponent { Type = type, Id = id, Target = exit.Transform };
        target.CoinArrived.AddListener(_ => exit.Hop());
        target.FirstFlyObjectArrived.AddListener(Sound.Of("reward_arrive"));
        return exit.With(target);
    }
}
