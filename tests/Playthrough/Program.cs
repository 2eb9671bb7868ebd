using Playthrough;

using var story = new Story();
story.Tell("The program starts, and ends whole when the system asks it to", RealProgram.StartsAndEnds);
story.Tell("Where it can't keep progress, it says so and ends", RealProgram.SaysThatItCanNotKeepProgress);
if (OperatingSystem.IsLinux()) story.Tell("While its display doesn't answer, it can be ended", RealProgram.EndsWhileItsDisplayIsSilent);
using (var evenings = new Evenings())
{
    story.Tell("A new player agrees, rolls, earns and builds", evenings.MeetTheGame);
    story.Tell("The next evening everything is as it was, and every window opens, answers and closes", evenings.LookIntoEveryWindow);
    story.Tell("Cherries are merged, out of the drawer too, and an order is filled", evenings.MergeAndServe);
    story.Tell("Every challenge can be played to its end", evenings.PlayEveryChallenge);
}
return story.End();
