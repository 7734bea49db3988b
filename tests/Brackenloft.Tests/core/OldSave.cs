/*
 * Builds the bytes of an old save for the conversion tests. With collects members, and ToBytes
 * writes a header, the class description, the member values, then the arrays and an end mark. An
 * array is not written in its member's place: WriteMember leaves an id there and queues the array,
 * and WriteArray writes it later under the same id.
 */
using System.Text;

namespace Brackenloft.Tests.Core;

/// <summary>Writes one record in the binary format of the first version's saves, member by member.</summary>
sealed class OldSave
{
    enum Kind : byte { Primitive = 0, String = 1, Array = 7 }
    enum Primitive : byte { Boolean = 1, Int32 = 8 }

    /// <summary>
    /// A list, not a dictionary, because names, kinds and values are written in separate passes
    /// that must run in the same order.
    /// </summary>
    readonly List<(string Name, object? Value)> members = [];

    public OldSave With(string name, object? value)
    {
        members.Add((name, value));
        return this;
    }

    public byte[] ToBytes(string className = "PlayerData")
    {
        using var stream = new MemoryStream();
        using var file = new BinaryWriter(stream, Encoding.UTF8);
        file.Write((byte)0); // header: root 1, format 1.0
        foreach (var number in new[] { 1, -1, 1, 0 }) file.Write(number);
        file.Write((byte)12); // library 2
        file.Write(2);
        file.Write("Game");

        file.Write((byte)5); // class 1 with names and types
        file.Write(1);
        file.Write(className);
        file.Write(members.Count);
        foreach (var (name, _) in members) file.Write(name);
        foreach (var (_, value) in members) file.Write((byte)KindOf(value));
        foreach (var (_, value) in members)
        {
            // Just primitives and arrays are followed by an element type; a string adds nothing
            // here, so the number of bytes in this pass varies with the members.
            if (KindOf(value) == Kind.Primitive) file.Write((byte)(value is bool ? Primitive.Boolean : Primitive.Int32));
            if (KindOf(value) == Kind.Array) file.Write((byte)Primitive.Int32);
        }
        file.Write(2);

        var arrays = new List<Array>();
        foreach (var (_, value) in members) WriteMember(file, value, arrays);
        // Ids must match those handed out in WriteMember: the first array is 100, the second 101.
        for (var i = 0; i < arrays.Count; i++) WriteArray(file, 100 + i, arrays[i]);
        file.Write((byte)11);
        return stream.ToArray();
    }

    /// <summary>
    /// A null counts as an array here, and WriteMember then writes the single byte 10 for it, with
    /// no id and nothing queued. Values should be int, bool, string, an int array or null.
    /// </summary>
    static Kind KindOf(object? value) => value switch { int or bool => Kind.Primitive, string => Kind.String, _ => Kind.Array };

    static void WriteMember(BinaryWriter file, object? value, List<Array> arrays)
    {
        switch (value)
        {
            case int number: file.Write(number); break;
            case bool flag: file.Write(flag); break;
            case string text:
                file.Write((byte)6);
                file.Write(50);
                file.Write(text);
                break;
            case Array array:
                file.Write((byte)9);
                file.Write(100 + arrays.Count);
                arrays.Add(array);
                break;
            default: file.Write((byte)10); break;
        }
    }

    static void WriteArray(BinaryWriter file, int id, Array array)
    {
        // The second branch writes exactly two lengths, so an array may have one or two
        // dimensions.
        if (array.Rank == 1)
        {
            file.Write((byte)15);
            file.Write(id);
            file.Write(array.Length);
        }
        else
        {
            file.Write((byte)7);
            file.Write(id);
            file.Write((byte)2); // rectangular
            file.Write(2);
            file.Write(array.GetLength(0));
            file.Write(array.GetLength(1));
            file.Write((byte)Kind.Primitive);
        }
        file.Write((byte)Primitive.Int32);
        // Enumerating a rectangular array runs along each row first, so in a 46 by 10 array cell
        // [45, 8] is written at position 458, counted from zero.
        foreach (int cell in array) file.Write(cell);
    }
}
