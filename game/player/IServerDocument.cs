using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>A record that is also kept on the game server, as the player's one row of a collection.</summary>
public interface IServerDocument
{
    string Collection { get; }

    /// <summary>The row's id on the server; empty until it has been seen.</summary>
    string a_strInDate { get; set; }

    /// <summary>Adds the members of the document, without the row id.</summary>
    void WriteDocument(IDictionary<string, object> vRow);

    /// <summary>Takes over the members that the row has; the rest stays.</summary>
    void ReadDocument(JsonNode vRow);

    /// <summary>Keeps the record on the device.</summary>
    void Save();
}
