using System.Collections.Concurrent;
using Tmds.DBus.Protocol;

namespace Engine.Desktop;

/// <summary>The desktops' common service for messages, "org.freedesktop.Notifications".</summary>
/// <param name="program">The sender's name, as the player reads it.</param>
/// <param name="clicked">Called on any thread.</param>
sealed class MessageBus(string program, Action clicked) : IDisposable
{
    const string Service = "org.freedesktop.Notifications", Path = "/org/freedesktop/Notifications";

    /// <summary>The action of a click on the whole message, and its label, which is never shown.</summary>
    static readonly string[] Actions = ["default", ""];

    readonly DBusConnection _connection = new(DBusAddress.Session ?? throw new PlatformNotSupportedException("There is no message bus."));
    readonly ConcurrentDictionary<uint, bool> _shown = [];
    Task? _connecting;

    public async Task ShowAsync(string title, string body)
    {
        await (_connecting ??= ConnectAsync());
        _shown[await _connection.CallMethodAsync(Write(title, body), static (answer, _) => answer.GetBodyReader().ReadUInt32())] = true;
    }

    async Task ConnectAsync()
    {
        await _connection.ConnectAsync();
        var clicks = new MatchRule { Type = MessageType.Signal, Interface = Service, Path = Path, Member = "ActionInvoked" };
        await _connection.AddMatchAsync(clicks, static (signal, _) => signal.GetBodyReader().ReadUInt32(), click =>
        {
            // The service reports the clicks on every program's messages.
            if (click.HasValue && _shown.TryRemove(click.Value, out _)) clicked();
        }, emitOnCapturedContext: false, ObserverFlags.None);
    }

    MessageBuffer Write(string title, string body)
    {
        using var writer = _connection.GetMessageWriter();
        writer.WriteMethodCallHeader(Service, Path, Service, "Notify", "susssasa{sv}i");
        writer.WriteString(program);
        writer.WriteUInt32(0);
        writer.WriteString("applications-games");
        writer.WriteString(title);
        // The body may hold markup, the title can't.
        writer.WriteString(body.Replace("&", "&amp;", StringComparison.Ordinal).Replace("<", "&lt;", StringComparison.Ordinal));
        writer.WriteArray(Actions);
        writer.WriteDictionaryEnd(writer.WriteDictionaryStart());
        writer.WriteInt32(-1);
        return writer.CreateMessage();
    }

    public void Dispose() => _connection.Dispose();
}
