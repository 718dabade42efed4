using System.Data.Common;

namespace Lanternfall.GameServer;

/// <summary>
/// One connection. Statements are written as interpolated texts, but what stands in their braces travels as a
/// parameter and never becomes SQL.
/// </summary>
sealed class Database(DbConnection connection) : IDisposable
{
    readonly Dictionary<string, DbCommand> prepared = [];

    /// <summary>Answers how many rows it changed.</summary>
    public int Run(FormattableString statement) => Prepare(statement).ExecuteNonQuery();

    public List<T> All<T>(FormattableString query, Func<DbDataReader, T> read)
    {
        using var rows = Prepare(query).ExecuteReader();
        var found = new List<T>();
        while (rows.Read())
            found.Add(read(rows));
        return found;
    }

    public T? First<T>(FormattableString query, Func<DbDataReader, T> read)
    {
        using var rows = Prepare(query).ExecuteReader();
        return rows.Read() ? read(rows) : default;
    }

    DbCommand Prepare(FormattableString statement)
    {
        if (!prepared.TryGetValue(statement.Format, out var command))
        {
            command = connection.CreateCommand();
            var names = new object[statement.ArgumentCount];
            for (var index = 0; index < names.Length; index++)
            {
                var parameter = command.CreateParameter();
                names[index] = parameter.ParameterName = "@p" + index;
                command.Parameters.Add(parameter);
            }
            command.CommandText = string.Format(statement.Format, names);
            prepared.Add(statement.Format, command);
        }
        for (var index = 0; index < statement.ArgumentCount; index++)
            command.Parameters[index].Value = statement.GetArgument(index) ?? DBNull.Value;
        return command;
    }

    public void Dispose()
    {
        foreach (var command in prepared.Values)
            command.Dispose();
        connection.Dispose();
    }
}
