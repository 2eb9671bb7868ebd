using Playthrough;

var story = new Story();
story.Tell("The program starts, and ends whole when the system asks it to", RealProgram.StartsAndEnds);
using (var evening = new Evening())
{
    story.Tell("A new player rolls, earns and builds", evening.RollAndBuild);
    story.Tell("Cherries are merged, out of the drawer too, and an order is filled", evening.MergeAndServe);
    story.Tell("Every window opens, answers and closes", evening.LookIntoEveryWindow);
    story.Tell("After closing the game everything is as it was", evening.ComeBack);
}
return story.End();
