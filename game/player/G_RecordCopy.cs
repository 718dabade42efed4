using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Lanternfall;

/// <summary>
/// The text form of a record in the device store: Base64 of its fields by name. Properties are left out,
/// because some of their setters act. A field that a copy lacks keeps what the constructor gives, unless
/// the record says otherwise in its own OnDeserializing.
/// </summary>
public static class G_RecordCopy
{
    static readonly JsonSerializerOptions m_vOptions = new()
    {
        IncludeFields = true,
        // One value gone wrong must not end all saving.
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new BigIntegerText() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { DropProperties } },
    };

    public static string Write(object vRecord) =>
        Convert.ToBase64String(JsonSerializer.SerializeToUtf8Bytes(vRecord, vRecord.GetType(), m_vOptions));

    /// <summary>Throws when the text is no copy of such a record.</summary>
    public static T Read<T>(string strCopy) =>
        JsonSerializer.Deserialize<T>(Convert.FromBase64String(strCopy), m_vOptions) ?? throw new JsonException("The copy is empty.");

    static void DropProperties(JsonTypeInfo vType)
    {
        for (int i = vType.Properties.Count - 1; i >= 0; i--)
            if (vType.Properties[i].AttributeProvider is not FieldInfo)
                vType.Properties.RemoveAt(i);
    }

    // The serializer itself would write a big integer as an object and read it back as 0.
    sealed class BigIntegerText : JsonConverter<BigInteger>
    {
        public override BigInteger Read(ref Utf8JsonReader vReader, Type vType, JsonSerializerOptions vOptions) =>
            BigInteger.Parse(vReader.GetString()!);

        public override void Write(Utf8JsonWriter vWriter, BigInteger iValue, JsonSerializerOptions vOptions) =>
            vWriter.WriteStringValue(iValue.ToString());
    }
}
