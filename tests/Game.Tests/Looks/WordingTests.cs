using System.Reflection;
using Content.Wording;
using Core.UI.Localization;
using Engine;
using Features.DailyBonus;
using Features.GameTasks;
using Features.Shop;

namespace Game.Tests.Looks;

public class WordingTests
{
    [Fact]
    public void EveryKeyAmongTheConstantsHasOneText()
    {
        using var host = new TestHost();
        TextTables.Register();
        string[] known = [.. Resources.LoadAll<LocalizationTable>("Localization").SelectMany(static table => table.Texts.Keys)];
        Assert.Empty(known.GroupBy(static key => key).Where(static texts => texts.Count() > 1).Select(static texts => texts.Key));

        Type[] constants =
            [typeof(LocalizationConsts), typeof(DailyBonusLocalizationConsts), typeof(GameTasksLocalizationConsts), typeof(ShopLocalizationConsts)];
        var named = constants.SelectMany(static type => type.GetFields(BindingFlags.Public | BindingFlags.Static))
            .Select(static field => (string)field.GetRawConstantValue()!);
        string[] statuses =
            [.. new[] { "X2", "X4", "SHIELD", "SPEEDUP" }.Select(static status => string.Format(LocalizationConsts.STATUS_TOOLTIP_LAYOUT, status))];
        Assert.Empty(named.Except([LocalizationConsts.STATUS_TOOLTIP_LAYOUT]).Concat(statuses).Except(known));
    }
}
