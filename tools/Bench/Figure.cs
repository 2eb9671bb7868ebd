namespace Bench;

sealed record Figure(string Name, string Unit, double Limit, Func<double> Measure);
