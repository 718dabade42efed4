using System.Globalization;
using System.Runtime.InteropServices;
using Lanternfall.GameServer;

string[] known = ["--data", "--port", "--ahead", "--test-identities"];
if (args.FirstOrDefault(word => word.StartsWith("--", StringComparison.Ordinal) && !known.Contains(word)) is { } other)
{
    if (other != "--help")
        Console.Error.WriteLine($"The server does not know \"{other}\".");
    Console.WriteLine("""
        Runs the game server alone, so that several games can meet in chat and rankings: ./play --server http://127.0.0.1:5150

          --data DIR         keeps everything in DIR
          --port NUMBER      listens there (5150)
          --ahead DAYS       lets the server's clock run ahead, to see tomorrow's or next week's game
          --test-identities  accepts "test:NAME" in place of an account of another service
        """);
    return other == "--help" ? 0 : 2;
}

LocalServer server;
try
{
    server = await LocalServer.Start(new ServerOptions
    {
        DataFolder = Option("--data")
            ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "lanternfall-server"),
        Port = int.Parse(Option("--port") ?? "5150", CultureInfo.InvariantCulture),
        Clock = new ShiftedClock(TimeSpan.FromDays(double.Parse(Option("--ahead") ?? "0", CultureInfo.InvariantCulture))),
        TestIdentities = args.Contains("--test-identities"),
        Log = Console.WriteLine,
    });
}
catch (Exception fault) when (fault is IOException or FormatException)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
Console.WriteLine($"Lanternfall's game server answers at {server.Address}");

var ended = new TaskCompletionSource();
void End(PosixSignalContext signal)
{
    signal.Cancel = true;
    ended.TrySetResult();
}
using (PosixSignalRegistration.Create(PosixSignal.SIGINT, End))
using (PosixSignalRegistration.Create(PosixSignal.SIGTERM, End))
    await ended.Task;
await server.Stop();
return 0;

string? Option(string name) => args.SkipWhile(word => word != name).Skip(1).FirstOrDefault();
