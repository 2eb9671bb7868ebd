using Content;
using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Elements;
using Engine;

namespace Shots;

/// <summary>Specimens of the usual parts of the interface.</summary>
static class KitSheet
{
    public static void Build()
    {
        var sky = new PlateStyle { Radius = 0, Top = Color.Of(0x7C8AD8), Bottom = Color.Of(0xC9A0C8) };
        var sheet = Canvas.Make("sheet", 200).Holding(SceneObject.Ui("sky").With(new Panel { Style = sky }).Filling());
        Tone[] tones = [Palette.Play, Palette.Yes, Palette.Go, Palette.Merge, Palette.Gold, Palette.No, Palette.NotAvailable];
        for (int i = 0; i < tones.Length; i++)
            Put(Buttons.Make("tone", new(140, 92, 36, 12, 38), tones[i], Texts.Open("name", White("Aa", 38, tones[i].Edge)).Filling()), 82 + i * 152.5f, 90);

        var pressed = Buttons.Normal("pressed", "Pressed", Palette.Yes, "gold");
        Put(Buttons.Normal("normal", "Normal", Palette.Yes, "gold"), 220, 240);
        Put(pressed, 620, 240);
        pressed.Button().PointerDownEvent.Invoke();
        var off = Buttons.Normal("off", "Off", Palette.Yes);
        Put(off, 220, 400);
        off.Button().IsInteractive = false;
        Put(Buttons.Small("small", "gear"), 500, 400);
        Put(Buttons.Close(), 660, 400);
        var screen = Buttons.Make(
            "screen", ButtonShape.Screen, Palette.Merge,
            Pictures.Of("merge").At(0, 42, 190, 190), Texts.Open("name", White("Merge", 50, Palette.Merge.Edge)).At(0, -62, 210, 60));
        Put(screen.Holding(Badge.Make()), 920, 330);
        Put(Buttons.Main("main", "Main 86", Palette.Play), 300, 560);

        Put(Counters.Make("gold", "gold", 290, out var number), 760, 560);
        number.Text = "12.5K";
        Put(Counters.Dice(400), 850, 652);
        Bars();

        Put(Toggles.Row("on", "music", "Music"), 440, 900);
        Put(Toggles.Row("off", "bell", "Notifications"), 440, 1050);
        sheet.Find("on")!.Get<ToggleEx>()!.SetState(true, false);

        Put(SceneObject.Ui("paper").With(new Panel { Style = Plates.Paper with { Radius = 48 } })
            .Holding(
                Texts.Open("text", Ink("Text on paper", 40, Palette.Ink)).At(0, 30, 400, 50),
                Texts.Open("small", Ink("Small print", 30, Palette.InkSoft)).At(0, -30, 400, 40))
            .Sized(480, 240), 270, 1260);
        Put(
            SceneObject.Ui("cell").With(new Panel { Style = Plates.Cell(0xFFE9A8) }).Holding(Pictures.Of("coins").At(0, 20, 180, 180)).Sized(220, 236),
            652, 1260);
        Put(SceneObject.Ui("well").With(new Panel { Style = Plates.Well }).Sized(220, 236), 900, 1260);
        Put(Ribbon.Make(Texts.Open("title", White("Title 92", 92, Palette.Play.Edge)), 640, Palette.Play), 540, 1500);

        (string Price, bool IsEnough, bool IsOpen)[] prices =
            [("72<sprite name=gold>", true, true), ("900<sprite name=gold>", false, true), ("-15%", true, false)];
        for (int i = 0; i < prices.Length; i++)
        {
            var buy = PurchaseButton.Make("buy", new(310, 104, 42, 13, 48), Palette.Yes);
            buy.Purchase().PriceInfoChanged.Invoke(prices[i].Price);
            if (!prices[i].IsEnough) buy.Purchase().NotEnough.Invoke();
            buy.Purchase().SetInteractable(prices[i].IsOpen);
            Put(buy, 200 + i * 340, 1710);
        }
        SpriteOf(new FrontImageMask(), "star", 470, 1850, 100);
        SpriteOf(new CutOutImage(), "chest", 500, 1840, 130);

        void SpriteOf(Image image, string sprite, float x, float y, float size)
        {
            image.Sprite = EngineHost.Current.Sprites.Find(sprite);
            Put(SceneObject.Ui(sprite).With(image).Sized(size, size), x, y);
        }

        void Put(SceneObject element, float x, float y) => sheet.Holding(element.Put(0, 1, x, -y));

        void Bars()
        {
            (Tone Tone, float Share)[] bars = [(Palette.Go, 0.62f), (Palette.Gold, 0.34f), (Palette.Merge, 0.8f), (Palette.Yes, 0.02f)];
            for (int i = 0; i < bars.Length; i++)
            {
                var bar = Bar.Make("bar", 240, 46, bars[i].Tone, Texts.Open("text", White($"{bars[i].Share:P0}", 32, Palette.Night)));
                bar.Get<Bar>()!.Share = bars[i].Share;
                Put(bar, 140 + i * 266, 740);
            }
        }
    }

    static Label White(string text, float size, uint outline)
    {
        var label = Texts.White(size, outline);
        label.Text = text;
        return label;
    }

    static Label Ink(string text, float size, uint colour)
    {
        var label = Texts.Ink(size, colour);
        label.Text = text;
        return label;
    }
}
