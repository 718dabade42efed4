/*
 * Runs the server as a process of its own. The arguments are checked for unknown words first, then
 * turned into options, and the server is started with them; after that the program only waits for
 * SIGINT or SIGTERM and stops the server in order. The exit code is 0 after --help or a regular
 * end, 2 for an unknown word, and 1 when the start fails or another server holds the folder.
 */
using System.Globalization;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Lanternfall.GameServer;

string[] withValue = ["--data", "--port", "--sign-ups", "--ahead"];
// A word passes when it is an option or directly follows one that takes a value: in "--port 6000
// 7000" it is 7000 that is refused. A missing value is not noticed here but in Option.
if (args.Where((word, i) => word != "--test-identities" && !withValue.Contains(word) && (i == 0 || !withValue.Contains(args[i - 1]))).FirstOrDefault() is { } other)
{
    if (other != "--help")
        Console.Error.WriteLine($"The server does not know \"{other}\".");
    Console.WriteLine("""
        Runs the game server alone, so that several games can meet in chat and rankings: ./play --server http://127.0.0.1:5150

          --data DIR         keeps everything in DIR
          --port NUMBER      listens there (5150)
          --sign-ups NUMBER  lets so many new players in a minute (30)
          --ahead DAYS       lets the server's clock run ahead, to see tomorrow's or next week's game
          --test-identities  accepts "test:NAME" in place of an account of another service
        """);
    return other == "--help" ? 0 : 2;
}

LocalServer server;
try
{
    // Option and the parsing run inside the try, so a bad value ends in the same short message as
    // an occupied port.
    server = await LocalServer.Start(new ServerOptions
    {
        DataFolder = Option("--data")
            ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "lanternfall-server"),
        Port = ushort.TryParse(Option("--port") ?? "5150", CultureInfo.InvariantCulture, out var port) ? port : throw new FormatException("--port needs a number up to 65535."),
        SignUpsPerMinute = int.TryParse(Option("--sign-ups") ?? "30", CultureInfo.InvariantCulture, out var signUps) ? signUps : throw new FormatException("--sign-ups needs a whole number."),
        // Not more than a century, and no comma: "1,5" would be fifteen.
        Clock = new ShiftedClock(double.TryParse(Option("--ahead") ?? "0", NumberStyles.Float, CultureInfo.InvariantCulture, out var days) && Math.Abs(days) < 36525
            ? TimeSpan.FromDays(days)
            : throw new FormatException("--ahead needs a number of days, such as 1.5.")),
        CopyEvery = TimeSpan.FromHours(1),
        LookEvery = TimeSpan.FromSeconds(1),
        TestIdentities = args.Contains("--test-identities"),
        Log = Console.WriteLine,
    });
}
catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or SocketException or FormatException)
{
    Console.Error.WriteLine($"The server can't start: {fault.Message}");
    return 1;
}
if (!server.IsOwn)
{
    Console.Error.WriteLine($"A game server runs on this folder already: {server.Address}");
    return 1;
}
Console.WriteLine($"Lanternfall's game server answers at {server.Address}");

var ended = new TaskCompletionSource();
void End(PosixSignalContext signal)
{
    // Without this the runtime would end the process at once and Stop would never run. A second
    // signal finds the result already set, which TrySetResult tolerates.
    signal.Cancel = true;
    ended.TrySetResult();
}
using (PosixSignalRegistration.Create(PosixSignal.SIGINT, End))
using (PosixSignalRegistration.Create(PosixSignal.SIGTERM, End))
    await ended.Task;
await server.Stop();
return 0;

// Null when the option is absent, so that the caller's default applies; the first occurrence
// counts. An empty value or one that starts with two dashes throws, but "--ahead -1" gives "-1".
string? Option(string name) => args.SkipWhile(word => word != name).ToArray() switch
{
    [] => null,
    [_, { Length: > 0 } value, ..] when !value.StartsWith("--", StringComparison.Ordinal) => value,
    _ => throw new FormatException($"{name} needs a value."),
};
