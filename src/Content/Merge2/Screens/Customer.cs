using Content.Models;
using Content.Models.People;
using Content.Ui.Kit;

namespace Content.Merge2.Screens;

/// <summary>A customer who waits for an order. If their double already stands in the row, they come with other hair and in other clothes.</summary>
sealed class Customer : Component
{
    const int Pixels = 160;

    readonly Image _picture = new();
    string _name = "";
    int _twin;

    public Customer() => Picture = SceneObject.Ui("customer").With(_picture);

    public SceneObject Picture { get; }

    public void Show(string name)
    {
        var taken = new HashSet<int>();
        foreach (var card in Transform.Parent!.Children)
            if (card != Transform && card.SceneObject is { ActiveSelf: true } other && other.Get<Customer>() is { } customer && customer._name == name)
                taken.Add(customer._twin);
        if (name != _name || taken.Contains(_twin)) _twin = Enumerable.Range(0, taken.Count + 1).First(free => !taken.Contains(free));
        _name = name;
        ShowFace(isHappy: false);
    }

    public void Laugh()
    {
        ShowFace(isHappy: true);
        Picture.Hop();
    }

    void ShowFace(bool isHappy) => _picture.Sprite = _twin == 0 ? Known(_name + (isHappy ? "_happy" : "")) : PictureOfTwin(isHappy);

    static Sprite? Known(string name) => EngineHost.Current.Sprites.Find(name);

    /// <summary>Made when it is needed, as most of these twins never appear.</summary>
    Sprite PictureOfTwin(bool isHappy)
    {
        string name = $"{_name} {_twin}{(isHappy ? " happy" : "")}";
        if (EngineHost.Current.Sprites.ByName.TryGetValue(name, out var known)) return known;
        var look = Cast.Customer(_name, _twin);
        var order = new SpriteModel(new(name, new(Pixels)), () => Detail.At(Detail.Picture, () => Person.Make(look, isHappy)).ToModel(), Pixels);
        EngineHost.Current.Sprites.Add(order);
        return order.Sprite;
    }
}
