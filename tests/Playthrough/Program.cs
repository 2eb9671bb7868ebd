using Playthrough;

var story = new Story();
story.Tell("The program starts, and ends whole when the system asks it to", RealProgram.StartsAndEnds);
story.Tell("The window shows a picture", FirstPicture.IsNotEmpty);
return story.End();
