using Engine;
using Shots;

// Draws scenes into PNG files: all that are named, or a list of what there is.
//   dotnet run --project tools/Shots -- board items        into pictures/board.png and pictures/items.png
//   dotnet run --project tools/Shots -- board 540x960      as large as the game's window at its start
string[] names = [.. args.Where(arg => !IsSize(arg))];
if (names.Length == 0)
{
    Console.WriteLine("Scenes: " + string.Join(", ", Scenes.All.Keys));
    return 0;
}

var size = args.Where(IsSize).Select(arg => arg.Split('x')).Select(s => new Vector2Int(int.Parse(s[0]), int.Parse(s[1])))
    .FirstOrDefault(new Vector2Int(1080, 1920));
foreach (string name in names)
{
    if (!Scenes.All.TryGetValue(name, out var build))
    {
        Console.Error.WriteLine($"There is no scene \"{name}\".");
        return 1;
    }
    Photographer.Take(name, build, size);
}
return 0;

static bool IsSize(string arg) => arg.Split('x') is [var width, var height] && int.TryParse(width, out _) && int.TryParse(height, out _);
