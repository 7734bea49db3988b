namespace Brackenloft.Tests.Scenes;

// What one does every day.
public sealed partial class Diary
{
    gameMaster Self => Play.State;

    int MinuteOfDay => Self.hour * 60 + Self.minute;

    /// <summary>Takes the metro to the street above another station.</summary>
    void Ride(int station)
    {
        string[] entrances = ["00a088", "112", "ans157", "ans163", "008a006", "009a017", "016a068", "ans013", "012a059", "ans004", "014a006", "015a003", "016a004"];
        Briefly($"{entrances[Self.scene - SceneNumber.FirstMetroStreet]} ans{station:000} ansout");
    }

    /// <summary>From Vosstaniya square to Burgerholm and back, no longer hungry.</summary>
    void Eat() => Briefly(() =>
    {
        const int Full = 1300;
        Do("00a089 Button18");
        while (Self.parHunger < Full) Press("Button28");
        Do("Button30 Button16");
    });

    /// <summary>From Vosstaniya square: supper, the hostel, adverts on television, which are paid for, a few chapters, and at seven out again, or later after a long night.</summary>
    void EndTheDay(int chapters = 0) => Briefly(() =>
    {
        const int Adverts = 8, Rested = 1300;
        Eat();
        Do("00a087 002a003");
        Do(Sees("002a004") ? "002a004" : "002a026");
        Do("002a007 002a011");
        Watch(Adverts);
        if (chapters > 0) Do($"002a020 002a024*{chapters} 002a023");
        Do("002a015 002a016");
        while (Self.parEnergy < Rested) Press("002a018");
        Do("002a023 002a022 002a008");
    });

    void Watch(int adverts) => Briefly(() =>
    {
        Do("002a012");
        for (; adverts > 0; adverts--)
        {
            Press("002a014");
            Play.WatchAdvert();
        }
        Do("002a023");
    });
}
