namespace Playthrough;

/// <summary>Runs one chapter after the other and counts those that end well.</summary>
sealed class Story
{
    int _passed, _failed;

    public void Tell(string chapter, Action play)
    {
        try
        {
            play();
            _passed++;
            Console.WriteLine($"  passed: {chapter}");
        }
        catch (Exception e)
        {
            _failed++;
            Console.WriteLine($"  FAILED: {chapter}\n{e}");
        }
    }

    public int End()
    {
        Console.WriteLine($"{_passed} passed, {_failed} failed");
        return _failed;
    }
}
