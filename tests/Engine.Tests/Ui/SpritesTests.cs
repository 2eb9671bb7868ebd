namespace Engine.Tests;

public class SpritesTests
{
    [Fact]
    public void WhatIsMissingIsSaidOnce()
    {
        using var host = new TestHost();
        var said = new List<string>();
        EngineConsole.Written += (_, text) => said.Add(text);
        for (int i = 0; i < 2; i++) Assert.Null(host.Engine.Sprites.Find("unicorn"));
        Assert.Null(host.Engine.Sprites.Find(""));
        Assert.Equal(["There is no picture \"unicorn\"."], said);
        Assert.Equal(said, MissingContent.All);
    }

    /// <summary>So nothing is drawn without its picture, however soon it is drawn.</summary>
    [Fact]
    public void APhotographIsTakenWhenItIsFirstDrawn()
    {
        using var host = new TestHost();
        var coin = new Sprite("coin", new(128));
        host.Engine.Sprites.Add(new(coin, static () => new([], [])));
        Assert.False(coin.IsTaken);
        Assert.NotNull(coin.Texture);
        Assert.True(coin.IsTaken);
    }
}
