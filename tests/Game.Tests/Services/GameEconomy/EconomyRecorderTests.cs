using System.Text;
using Client.Gameplay.Ringroll.PlayerMode;
using Core.GameTime;
using Core.Registry;
using Engine;
using Game.Tests.Gameplay;
using Gameplay.Currencies;
using Services.GameEconomy;
using Services.Storage.Runtime;

namespace Game.Tests.Services.GameEconomy;

public sealed class EconomyRecorderTests : IDisposable
{
    readonly MemoryFolder _folder = new();
    readonly EconomyGame _game;

    public EconomyRecorderTests() => _game = new(_folder);

    [Fact]
    public void WhatIsEarnedAndSpentIsSummedUpAndSavedEveryTwoMinutes()
    {
        RegsContainer regs = _game.Regs;
        using var recorder = new EconomyRecorder(_game.Currencies, _game.Profile, _game.Inventory, regs.ResolveLazy<IPlayerInfoService>(),
            regs.Need<IEngineLifecycle>(), regs.Need<IFileIOService>());
        _game.Currencies.ChangeBalance(new("gold", 10, BalanceChangeTypeEnum.Withdraw, "A", "chair"));
        recorder.IsRecording = true;
        _game.Currencies.ChangeBalance(new("gold", 25, BalanceChangeTypeEnum.Deposit, "B"));
        _game.Currencies.ChangeBalance(new("gold", 0, BalanceChangeTypeEnum.Deposit, "C"));
        _game.Inventory.TryChangeItemCount("x4", 2, out _, "A");

        const string expected = "Current level: 1\n\nPlayer: \n\n"
            + "A\n\t\tgold\t\t-10\n\t\tx4\t\t2\nB\n\t\tgold\t\t25\n\n\ngold\n\t25\t\tB\n\t-10\t\tA\nx4\n\t2\t\tA\n\n\n"
            + "+000000025\tgold\tB_\tNewBalance\t000000025\tChangeType\tDeposit\n+000000002\tx4\tA_A\n";
        Assert.Equal(expected, recorder.GetReportString());

        _game.Host.Run(121);
        regs.Need<IFileIOService>().Flush();
        string file = Assert.Single(_folder.List("SoftTransactionsReport_*.txt"));
        Assert.StartsWith(expected, Encoding.UTF8.GetString(_folder.Read(file)!));
    }

    public void Dispose() => _game.Dispose();
}
