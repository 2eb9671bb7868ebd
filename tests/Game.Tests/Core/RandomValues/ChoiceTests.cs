using System.Reflection;
using Core.Probabilities;
using Core.RandomValues;
using Engine;

namespace Game.Tests.Core.RandomValues;

public sealed class ChoiceTests
{
    readonly RandomService _random = new();

    [Fact]
    public void BothPicksFollowTheWeightsAndNeverTakeWhatWeighsNothing()
    {
        RandomSource.Seed(5);
        var service = new ProbabilityService(_random);
        int[] byIndex = new int[4], byValue = new int[4];
        for (int i = 0; i < 10000; i++)
        {
            byIndex[_random.GetRandomByProbabilities([0, 1, 3, 0])]++;
            byValue[service.GetRandomWithProbability([(0, 0f), (1, 1f), (2, 3f), (3, 0f)])]++;
        }
        foreach (int[] counts in new[] { byIndex, byValue })
        {
            Assert.Equal((0, 0), (counts[0], counts[3]));
            Assert.InRange(counts[1], 2300, 2700);
        }
    }

    [Fact]
    public void ADrawAtTheVeryEndStillGivesAValue()
    {
        // The highest draw there is. Multiplied by this sum it is rounded up to the sum itself.
        var service = new ProbabilityService(DispatchProxy.Create<IRandomService, HighestDraw>());
        Assert.Equal("last", service.GetRandomWithProbability([("a", 0.1f), ("b", 0.3f), ("last", 1.8f), ("never", 0f)]));
    }

    [Theory]
    [InlineData("At least one probability is required.")]
    [InlineData("Probability weights must be non-negative.", 1f, -1f, 1f)]
    [InlineData("The sum of probabilities must be greater than zero.", 0f, 0f)]
    public void ATableThatGivesNothingIsRefused(string message, params float[] weights)
    {
        var pairs = Array.ConvertAll(weights, static weight => (0, weight));
        Assert.StartsWith(message, Assert.Throws<ArgumentException>(() => new ProbabilityService(_random).GetRandomWithProbability(pairs)).Message);
        if (weights.Length != 3) Assert.Throws<ArgumentException>(() => _random.GetRandomByProbabilities(weights));
    }

    [Fact]
    public void ARunCanBeReplayedFromItsSeed()
    {
        Assert.Equal(Draw(), Draw());

        int[] Draw()
        {
            RandomSource.Seed(7);
            return [_random.NextIntInRange(0, 1000000), (int)(_random.NextFloatUnsigned() * 1000000), _random.NextIntSigned()];
        }
    }

    [Fact]
    public void AnIdHasTheLengthAskedFor()
    {
        Assert.Matches("^[0-9a-f]{12}$", _random.NextStringId());
        Assert.Equal(32, _random.NextStringId(32).Length);
        Assert.Throws<ArgumentOutOfRangeException>(() => _random.NextStringId(33));
    }

    public class HighestDraw : DispatchProxy
    {
        protected override object Invoke(MethodInfo? method, object?[]? args) => MathF.BitDecrement(1);
    }
}
