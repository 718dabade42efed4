namespace Lanternfall.Content;

/// <summary>Something that was written down wrongly. Whoever wrote it reads the message alone, as an error of the build.</summary>
sealed class ContentFault(string message) : Exception(message);
