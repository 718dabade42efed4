namespace Lanternfall.Engine;

public enum LogLevel { Information, Warning, Error }

/// <summary>One line a message, to the console and to whoever listens.</summary>
public static class Log
{
    static readonly HashSet<string> said = [];

    /// <summary>Gets every line; tests read them here.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>Lines below this level stay off the console.</summary>
    public static LogLevel ConsoleLevel { get; set; } = LogLevel.Warning;

    public static void Info(string line) => Write(LogLevel.Information, line);
    public static void Warning(string line) => Write(LogLevel.Warning, line);
    public static void Error(string line) => Write(LogLevel.Error, line);

    /// <summary>An exception in a callback: it stops nobody else.</summary>
    public static void Fault(Component? component, string callback, Exception fault) =>
        Error($"{component?.ToString() ?? "Engine"} :: {callback} :: {fault}");

    /// <summary>Says the same line only once a game: for what would repeat every frame.</summary>
    public static void Once(LogLevel level, string line)
    {
        lock (said)
            if (!said.Add(line))
                return;
        Write(level, line);
    }

    /// <summary>A new game, or files that were changed: what is still wrong is worth saying again.</summary>
    internal static void ForgetSaid()
    {
        lock (said)
            said.Clear();
    }

    static void Write(LogLevel level, string line)
    {
        if (level >= ConsoleLevel)
            Print(line);
        Written?.Invoke(level, line);
    }

    static void Print(string line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (IOException)
        {
            // The terminal is closed, or the disk full on which the lines are kept: whoever has something to say goes on all the same.
        }
    }
}
