using Bench;

// No arguments: start-up and frame times of the real game in its window. "rest": what a large window costs that nobody touches.
// "start": only how soon the game is there.
// "soak [hours] [seed] [frames a second]": plays for long without a window, and watches the memory.
// "soak month [seed [buying]]": plays the first month of a new player.
if (args is ["soak", "month", ..]) return Month.Run(args[2..]);
if (args is ["soak", ..]) return Soak.Run(args[1..]);
if (args is ["rest"]) return Rest.Measure();
if (args is ["start"])
{
    Speed.MeasureStart();
    return 0;
}

Speed.Measure();

// One line for each figure. Above its limit, a figure fails the run.
Figure[] figures =
[
    new("Text of a rich profile", "ms", Limit: 2, ProfileText.Measure),
];

bool isGood = true;
foreach (var figure in figures)
{
    double value = figure.Measure();
    isGood &= value <= figure.Limit;
    Console.WriteLine($"{figure.Name,-40} {value,8:0.00} {figure.Unit}   at most {figure.Limit} {figure.Unit}{(value > figure.Limit ? "   TOO MUCH" : "")}");
}
return isGood ? 0 : 1;
