/*
 * Turns a gameMaster into one flat JSON object and back, driven by a key list that is built once
 * from the fields by reflection. An ordinary field becomes one key of the same name, while the
 * bar's tables and the drink counts are spread over one key per number. Write walks Values in
 * order; Read follows the order of the text and looks each key up in ByKey. To load, SlotFiles
 * copies the game into a spare state, reads the text over it and copies the result back.
 */
using System.Reflection;
using System.Text.Json;

namespace Brackenloft;

/// <summary>One saved value: its key in the file, and how to reach it in a state.</summary>
public sealed record SavedValue(string Key, Type Type, Func<gameMaster, object?> Get, Action<gameMaster, object?> Set);

/// <summary>
/// The one list of everything that a save holds, in file order. Saving, loading, copying and resetting a game all walk it.
/// </summary>
public static class SaveSchema
{
    /// <summary>
    /// Static initializers run from top to bottom, so this has to stand above ByKey, which reads
    /// it.
    /// </summary>
    public static IReadOnlyList<SavedValue> Values { get; } = [.. AllValues()];

    /// <summary>
    /// Two values with the same key make ToDictionary throw, and then the class cannot be
    /// initialized at all.
    /// </summary>
    static readonly Dictionary<string, SavedValue> ByKey = Values.ToDictionary(value => value.Key);

    /// <summary>Arrays that have one right length; scenes index them without asking.</summary>
    public static IReadOnlyDictionary<string, int> Lengths { get; } = new Dictionary<string, int>
    {
        [nameof(gameMaster.parnasInventory)] = 101,
        [nameof(gameMaster.owlBK)] = 7,
        [nameof(gameMaster.hoteldata)] = 700,
        [nameof(gameMaster.hotelrates)] = 15,
        [nameof(gameMaster.restrates)] = 15,
        [nameof(gameMaster.hotelroom_New)] = 461,
        [nameof(gameMaster.hotelstaff_New)] = 4000,
        [nameof(gameMaster.hotelguests_New)] = 4000,
        [nameof(gameMaster.mma)] = 11,
    };

    /// <summary>
    /// A new public field of gameMaster gets its key here by itself, provided WriteValue and
    /// ReadValue know its type. The key is the field's name, so after a renaming the value in older
    /// files is passed over as unknown.
    /// </summary>
    static IEnumerable<SavedValue> AllValues()
    {
        // Metadata order is declaration order within one file; a test holds the whole key list against it.
        foreach (var field in typeof(gameMaster).GetFields(BindingFlags.Public | BindingFlags.Instance).OrderBy(field => field.MetadataToken))
        {
            switch (field.Name)
            {
                case nameof(gameMaster.bar):
                    foreach (var value in BarValues()) yield return value;
                    break;
                // Without this case the default would list the key a second time, and ByKey could
                // not be built.
                case nameof(gameMaster.activeTable):
                    break; // stands among the bar's values
                case nameof(gameMaster.ans_spdo):
                    // Index 0 becomes ans_spdo01 and index 34 ans_spdo35. Cell takes the index as
                    // a parameter, so each accessor keeps its own and not the loop's last one.
                    for (var drink = 0; drink < 35; drink++) yield return Cell($"ans_spdo{drink + 1:00}", gm => gm.ans_spdo, drink);
                    break;
                default:
                    yield return new SavedValue(field.Name, field.FieldType, field.GetValue, field.SetValue);
                    break;
            }
        }
    }

    static IEnumerable<SavedValue> BarValues()
    {
        // The grouping differs from row to row. Names given to one Columns call alternate within a
        // table (drinkstatus01, foodstatus01, ..., drinkstatus02), whereas the four timers go
        // through Columns one by one (t_drink01 to t_drink04, then tend_drink01). With activeTable
        // this makes 245 keys.
        return [
            .. Columns("drinkstatus", "foodstatus", "billstatus", "mood"),
            .. Columns("guestnumber", "guesttype", "guestlook", "bill", "tip"),
            .. PerTable(table => [.. Guests(table, "drinkorder", "_{0}"), .. Guests(table, "foodorder", "_{0}")]),
            new SavedValue("activeTable", typeof(int), gm => gm.activeTable, (gm, value) => gm.activeTable = (int)value!),
            .. PerTable(table => Guests(table, "spdo", "_{0:00}")),
            .. PerTable(table => Guests(table, "spfo", "_{0:00}")),
            .. new[] { "t_drink", "tend_drink", "t_food", "tend_food" }.SelectMany(name => Columns(name)),
            .. PerTable(table => Guests(table, "time", "_{0}")),
            .. PerTable(table => Guests(table, "endtime", "_{0}")),
        ];

        static IEnumerable<SavedValue> PerTable(Func<int, IEnumerable<SavedValue>> values) => Enumerable.Range(0, 4).SelectMany(values);

        static IEnumerable<SavedValue> Columns(params string[] names) => PerTable(table => names.Select(name =>
        {
            // The name has to be a public field of BarTable. A misspelt one gives null here and
            // fails only when the value is first read or set.
            var field = typeof(BarTable).GetField(name)!;
            return new SavedValue($"{name}0{table + 1}", typeof(int), gm => field.GetValue(gm.bar[table]), (gm, value) => field.SetValue(gm.bar[table], value));
        }));

        static IEnumerable<SavedValue> Guests(int table, string name, string suffix)
        {
            // Table 0 and guest 2 give drinkorder01_3 with the suffix "_{0}", but spdo01_03 with
            // "_{0:00}".
            var field = typeof(BarTable).GetField(name)!;
            return Enumerable.Range(0, 8).Select(guest =>
                Cell($"{name}0{table + 1}" + string.Format(suffix, guest + 1), gm => (int[])field.GetValue(gm.bar[table])!, guest));
        }
    }

    /// <summary>
    /// Reaches the array anew through the state it is given, and writes into it in place. This
    /// suits the bar and ans_spdo, whose arrays are readonly and cannot be replaced.
    /// </summary>
    static SavedValue Cell(string key, Func<gameMaster, int[]> array, int index) =>
        new(key, typeof(int), gm => array(gm)[index], (gm, value) => array(gm)[index] = (int)value!);

    /// <summary>Makes <paramref name="to"/> hold what <paramref name="from"/> holds. Arrays are shared, as they are replaced whole.</summary>
    public static void Copy(gameMaster from, gameMaster to)
    {
        // Values made by Cell are copied number by number, so the two states do not share the
        // bar's arrays or the drink counts.
        foreach (var value in Values) value.Set(to, value.Get(from));
    }

    public static byte[] Write(gameMaster gm)
    {
        using var buffer = new MemoryStream();
        // The writer's block must close before ToArray, since disposing the writer flushes its
        // last bytes into the buffer. The relaxed encoder leaves letters such as Cyrillic as they
        // are instead of escaping them.
        using (var json = new Utf8JsonWriter(buffer, new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
        {
            json.WriteStartObject();
            foreach (var value in Values)
            {
                json.WritePropertyName(value.Key);
                WriteValue(json, value.Get(gm));
            }
            json.WriteEndObject();
        }
        return buffer.ToArray();
    }

    static void WriteValue(Utf8JsonWriter json, object? value)
    {
        switch (value)
        {
            case null: json.WriteNullValue(); break;
            case bool flag: json.WriteBooleanValue(flag); break;
            case int number: json.WriteNumberValue(number); break;
            case long number: json.WriteNumberValue(number); break;
            case double number: json.WriteNumberValue(number); break;
            case string text: json.WriteStringValue(text); break;
            case int[] numbers:
                json.WriteStartArray();
                foreach (var number in numbers) json.WriteNumberValue(number);
                json.WriteEndArray();
                break;
            case long[] numbers:
                json.WriteStartArray();
                foreach (var number in numbers) json.WriteNumberValue(number);
                json.WriteEndArray();
                break;
            // A field of a new type stops the save here until it has a case of its own; ReadValue
            // needs one too, as it takes what it does not know for int[].
            default: throw new NotSupportedException(value.GetType().Name);
        }
    }

    /// <summary>Takes over every key that the text holds; other values stay, unknown keys are passed over.</summary>
    /// <exception cref="InvalidDataException">The text is no save. <paramref name="gm"/> may then be half changed: read into a spare state.</exception>
    public static void Read(string json, gameMaster gm)
    {
        try
        {
            using var document = JsonDocument.Parse(json);
            foreach (var property in document.RootElement.EnumerateObject())
            {
                // If a key occurs twice in the text, the later value wins.
                if (ByKey.TryGetValue(property.Name, out var value)) value.Set(gm, ReadValue(property.Value, value));
            }
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException or FormatException or OverflowException)
        {
            // Covers broken JSON, a root that is no object, a value of the wrong kind and a number
            // out of range. The length fault from ReadValue is already an InvalidDataException and
            // passes by unwrapped.
            throw new InvalidDataException("not a save: " + fault.Message, fault);
        }
    }

    static object? ReadValue(JsonElement json, SavedValue value)
    {
        // Null is a proper value for strings and arrays: parnasInventory is null while no flat is
        // held. For a number or flag it falls through to a getter that throws.
        if (json.ValueKind == JsonValueKind.Null && !value.Type.IsValueType) return null;
        if (value.Type == typeof(bool)) return json.GetBoolean();
        if (value.Type == typeof(int)) return json.GetInt32();
        if (value.Type == typeof(long)) return json.GetInt64();
        if (value.Type == typeof(double)) return json.GetDouble();
        if (value.Type == typeof(string)) return json.GetString();

        // A parnasInventory of 100 values is refused, as 101 are due. Arrays without an entry in
        // Lengths may have any length.
        if (Lengths.TryGetValue(value.Key, out var length) && json.GetArrayLength() != length)
            throw new InvalidDataException($"{value.Key} holds {json.GetArrayLength()} values, not {length}");
        // The element type must match the field, because reflection will not put an int[] into a
        // long[] field.
        return value.Type == typeof(long[])
            ? json.EnumerateArray().Select(number => number.GetInt64()).ToArray()
            : json.EnumerateArray().Select(number => number.GetInt32()).ToArray();
    }
}
