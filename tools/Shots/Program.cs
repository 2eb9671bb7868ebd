using System.Globalization;
using Engine;
using Shots;

// Draws the named scenes into PNG files. Without a name it lists all scenes.
//   dotnet run --project tools/Shots -- game items         into pictures/game.png and pictures/items.png
//   dotnet run --project tools/Shots -- settings           any popup, by its id
//   dotnet run --project tools/Shots -- game 540x960       as large as the game's window at its start
//   dotnet run --project tools/Shots -- game 540x960 1200x800    the same again after its window has got another size
//   dotnet run --project tools/Shots -- roll 4s            later than usual
//   dotnet run --project tools/Shots -- roll 1s 1.2s 1.4s  a series
//   dotnet run --project tools/Shots -- keepsakes          the README's picture and the icon, where they are kept
string[] names = [.. args.Where(arg => !IsSize(arg) && !IsTime(arg))];
if (names.Length == 0)
{
    Console.WriteLine("Scenes: " + string.Join(", ", Scenes.All.Keys));
    return 0;
}

Vector2Int[] sizes = [.. args.Where(IsSize).Select(arg => arg.Split('x')).Select(s => new Vector2Int(int.Parse(s[0]), int.Parse(s[1])))
    .DefaultIfEmpty(new Vector2Int(1080, 1920))];
float[] moments = [.. args.Where(IsTime).Select(static arg => float.Parse(arg.TrimEnd('s'), CultureInfo.InvariantCulture)).Order()];
using var photographer = new Photographer();
if (names is ["keepsakes"])
{
    Keepsakes.Take(photographer);
    return 0;
}
foreach (string name in names)
{
    if (Scenes.Find(name) is not { } build)
    {
        Console.Error.WriteLine($"There is no scene and no popup \"{name}\".");
        return 1;
    }
    photographer.Take(name, build, sizes, moments is [] ? [Scenes.MomentOf(name)] : moments);
}
return 0;

static bool IsSize(string arg) => arg.Split('x') is [var width, var height] && int.TryParse(width, out _) && int.TryParse(height, out _);
static bool IsTime(string arg) => arg.EndsWith('s') && float.TryParse(arg.TrimEnd('s'), CultureInfo.InvariantCulture, out _);
