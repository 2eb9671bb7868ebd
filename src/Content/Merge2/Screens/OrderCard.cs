using Client.Gameplay.Merge2.Orders;
using Client.Gameplay.Merge2.UIs;
using Content.Ui.Kit;
using Core.UI.Buttons;

namespace Content.Merge2.Screens;

/// <summary>A customer behind the counter, what they wish for, and what they pay. Once all of it lies on the field, the pay becomes the button.</summary>
public sealed class OrderCard
{
    public const float Height = 296;

    const float CardHeight = 142;

    readonly Customer _customer = new();
    readonly Panel _paper = new() { Style = Paper(false) };
    readonly Label _number = Texts.Ink(30);
    readonly SceneObject _pay = Texts.Amount("amount", Texts.White(38)), _take = Texts.Amount("amount", Texts.White(42, Palette.Yes.Edge));
    readonly SceneObject _payPlate, _wishesRow = SceneObject.Ui("wishes").With(new HorizontalLayout { Spacing = new(6, 0), Align = new(0.5f, 0.5f) });
    readonly List<Wish> _wishes = [];

    public OrderCard()
    {
        _payPlate = SceneObject.Ui("pay").With(new Panel { Style = Plates.Night with { Radius = 27, RimWidth = 4 } })
            .Holding(_pay.Filling(10, 0, 10)).At(0.5f, 0, 0, 28, 164, 54);
        Take = Buttons.Make("take_order", new(186, 68, 32, 11, 42), Palette.Yes, _take.Filling(8, 0, 8)).Put(0.5f, 0, 0, 34);
        Take.SetActive(false);
        Body = SceneObject.Ui("body").Filling().Holding(
            _customer.Picture.At(0.5f, 0, 0, 226, 172, 172), Ticket(),
            SceneObject.Ui("card").With(_paper).At(0.5f, 0, 0, 32 + CardHeight / 2, 0, CardHeight).Holding(_wishesRow.Filling(8, 20, 8, 0)),
            _payPlate,
            // A tap that was meant for the previous customer must not serve the next one.
            SceneObject.Ui("till").With(PurchaseButton.WithCare(0.45f, patience: 3)).Holding(Take).Filling());
        var card = Body.Find("card")!.RectTransform!;
        (card.AnchorMin, card.AnchorMax) = (new(0, 0), new(1, 0));
        Element = SceneObject.Ui("order").With(_customer).Sized(190, Height).Holding(Body);
    }

    /// <summary>With the index of the wish.</summary>
    public event Action<int>? WishTapped;

    /// <summary>A card for the game to fill.</summary>
    public static SceneObject Make()
    {
        var card = new OrderCard();
        var view = new OrderView { Body = card.Body.Transform, GetRewardButton = card.Take.Add(new GetOrderRewardButtonMediatorComponent()) };
        view.InfoChanged.AddListener(info =>
            card.Show(info.CustomerIconId, info.Index, info.Rewards, [.. info.Todos.Select(static todo => (todo.Item.ToString(), todo.IsReady))]));
        view.ReadyToGetReward.AddListener(() =>
        {
            card.ShowReady(true);
            // An order can also become ready while the player is on another screen.
            if (card.Element.ActiveInTree) Sound.Play("merge2_order_ready");
        });
        view.NotReadyToGetReward.AddListener(() => card.ShowReady(false));
        view.RewardTaken.AddListener(card.ShowServed);
        card.WishTapped += view.ClickTodo;
        return card.Element.With(view);
    }

    public SceneObject Element { get; }

    /// <summary>Comes down from behind the awning.</summary>
    public SceneObject Body { get; }

    public SceneObject Take { get; }

    /// <summary>Each wish after the first makes the card wider by 50.</summary>
    public void Show(string customer, int number, string pay, params ReadOnlySpan<(string Item, bool IsThere)> wishes)
    {
        _customer.Show(customer);
        _number.Text = $"{number}";
        foreach (var amount in (ReadOnlySpan<SceneObject>)[_pay, _take]) amount.Text().SetText(pay);
        Element.RectTransform!.SetSize(new(190 + 50 * (wishes.Length - 1), Height));
        while (_wishes.Count < wishes.Length) AddWish();
        for (int i = 0; i < _wishes.Count; i++)
        {
            _wishes[i].Element.SetActive(i < wishes.Length);
            if (i < wishes.Length) _wishes[i].Show(wishes[i].Item, wishes[i].IsThere, MathF.Min(118, (126 + 44 * wishes.Length) / wishes.Length));
        }
    }

    /// <summary>The card glows, and the button takes the place of the pay.</summary>
    public void ShowReady(bool isReady)
    {
        _paper.Style = Paper(isReady);
        _payPlate.SetActive(!isReady);
        Take.SetActive(isReady);
        if (isReady) Take.Transform.ScaleTo(1, 1).From(default).SetEase(Ease.OutBounce);
    }

    /// <summary>The customer laughs as soon as the items have flown there.</summary>
    public void ShowServed()
    {
        _payPlate.SetActive(false);
        Tweens.After(ItemFlight.Length, _customer.Laugh, Element);
    }

    /// <summary>The number that the customer has drawn at the door. It sticks out from behind the card.</summary>
    SceneObject Ticket()
    {
        var slip = new PlateStyle { Radius = 9, Top = Color.Of(0xFFF6C8), Bottom = Color.Of(0xFFE08A), RimWidth = 4, Shadow = 0.25f, ShadowDrop = 3 };
        var ticket = SceneObject.Ui("ticket")
            .With(new Panel { Style = slip }, new HorizontalLayout { Spacing = new(5, 0), Padding = new(11, 12, 11, 0), FitsWidth = true })
            .Holding(
                Texts.Fixed("M2_ORDER_NUMBER", Texts.Ink(30, Palette.InkSoft)).With(new LayoutElement { FitsText = true }).Sized(50, 34),
                Texts.Open("index", _number).With(new LayoutElement { FitsText = true }).Sized(0, 34));
        ticket.RectTransform!.Pivot = new(0, 0.5f);
        ticket.Transform.LocalEuler = new(0, 0, 4);
        return ticket.At(0, 0, 10, 32 + CardHeight + 8, 0, 46);
    }

    void AddWish()
    {
        int index = _wishes.Count;
        var wish = new Wish();
        wish.Button.Clicked += () => WishTapped?.Invoke(index);
        _wishes.Add(wish);
        _wishesRow.Holding(wish.Element);
    }

    static PlateStyle Paper(bool isReady) => Plates.Paper with
    {
        Radius = 38,
        RimWidth = isReady ? 10 : 6,
        Shadow = 0.3f,
        Rim = isReady ? Color.Of(0xFFCB45) : Color.White,
        Top = Color.Of(isReady ? 0xFFF6D2u : Palette.Paper.Light),
    };

    /// <summary>A tap on it opens the overview of its kind.</summary>
    sealed class Wish
    {
        readonly Image _item = new();
        readonly SceneObject _tick = Pictures.Of("tick").At(1, 0, -16, 20, 54, 54);

        public Wish()
        {
            Button = new();
            Element = SceneObject.Ui("wish").With(new Panel { Style = Plates.Well with { Radius = 28 }, IsPointerTarget = true }, Button)
                .Holding(SceneObject.Ui("item").With(_item).Filling(4, 4, 4, 4), _tick).Sized(118, 106);
        }

        public ButtonEx Button { get; }
        public SceneObject Element { get; }

        /// <param name="isThere">On the field.</param>
        public void Show(string item, bool isThere, float width)
        {
            _item.Sprite = EngineHost.Current.Sprites.Find(item);
            _tick.SetActive(isThere);
            Element.RectTransform!.SetSize(new(width, MathF.Min(width, 102)));
        }
    }
}
