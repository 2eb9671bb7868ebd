namespace Features.Shop;

/// <summary>The layout of the shop, in percent of the canvas.</summary>
public sealed record ShopConfig(int SpacingPercentX, int SpacingPercentY, int PaddingPercentTop)
{
    public float GetGridSpacingX(float canvasSizeX) => SpacingPercentX * canvasSizeX / 100;
    public float GetGridSpacingY(float canvasSizeY) => SpacingPercentY * canvasSizeY / 100;
    public float GetGridPaddingTop(float canvasSizeY) => PaddingPercentTop * canvasSizeY / 100;
}
