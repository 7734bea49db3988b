/*
 * Plays the same branch of the owl case as a diary of a few days, without a job: the adverts
 * watched in EndTheDay bring in money. Ride looks up the metro entrance by the current scene, so
 * each ride must start on a street with a station. EndTheDay starts and ends on Vosstaniya square,
 * which is why the presses before it lead back there.
 */
namespace Brackenloft.Tests.Scenes;

public sealed partial class Diary
{
    /// <summary>The owl case with Zheglov, from man to man, in a few days.</summary>
    public void GoThroughDoors()
    {
        BeginTheCase();
        Do("009a029"); // doors
        // Asks again until the flag is set, as one press may not be enough.
        Until(() => Self.qManiacKnowKsusha, "009a016"); // what the police say of the port
        Briefly("009a011");
        Ride(4);
        // The letter and the dollars are both at station 4, so one ride serves for both.
        Do("ans158 ans172 ans173"); // a letter in a wine list
        Briefly("ans160 ans178 ans186 ans192 ans193 ans188 ans183"); // a hundred dollars
        Ride(10);
        Briefly("ans002");
        Until(() => Sees("ans009"), "ans005");
        Do("ans009 inventory maniacEvidence inventory"); // the notebook
        Briefly("ans006");
        Ride(1);
        Briefly("00a090");
        // The stun gun is bought on the first day already, well before the first fight.
        Do("00a095 00a097");
        Briefly("00a098 00a092");
        Eat();
        // Waits on the square until after 19:50 and then walks to the club's street, where 110
        // leads in.
        WaitForTheBurrow();
        Briefly("110");
        Do("124 126 126_1 126_3"); // Fox
        // The police are reached from the club on foot, without a ride.
        Briefly("110_1 106 009a003");
        Do("009a007 009a031 009a034 009a035");
        Briefly("009a011 009a002 111");
        EndTheDay();

        Ride(11);
        Do("014a005 014a015 014a016 014a017 014a019"); // Anya
        Ride(6);
        Briefly("009a003");
        Do("009a007 009a040 009a039");
        WaitForNight();
        // The search is written out press by press, 018a007 three times before 018a015, so it
        // holds only while chance falls the same way in each run.
        Do("009a041 009a009 009a012 009a015 009a011 018a001 018a006 018a007 018a007 018a007 018a015 018a016 018a018 018a019 018a026 018a029"); // the Palermo
        Briefly("008a001 ans162 008a006 Button16");
        EndTheDay();

        Ride(11);
        Do("014a005 014a022 014a024");
        Ride(1);
        Briefly("00a090 00a095 00a097_1 00a098 00a092"); // three charges, and some fun
        Ride(6);
        Briefly("009a003");
        Until(() => Self.hour >= 12, "009a010");
        Do("009a007 009a045 009a048 009a009 009a014 009a015 009a011 018a036"); // the Lao
        FightTheGang();
        Do("018a075");
        // Leads straight out to the square, so no ride is needed before the evening.
        Briefly("002a008");
        EndTheDay();

        Ride(11);
        Do("014a005 014a027 014a032");
        Ride(1);
        Briefly("00a090 00a095 00a097_1 00a098 00a096");
        Ride(6);
        Briefly("009a003");
        Do("009a007 009a049 009a050 009a051 009a011 018a077"); // the mall
        // Returns after the man has been pointed out, and 018a095 follows from there.
        FindMisha();
        Do("018a095");
        Ride(6);
        Briefly("009a003");
        Do("009a007 009a053 009a054 009a055 009a056 009a057 009a058 009a014 009a015 009a011 018a097 018a099 018a100"); // the Hollow
        Briefly("num8 num1 num3 num5 num7 num0 num1 num2 num9");
        Do("018a102 018a102 018a108 018a131 018a132 018a113 018a107 018a126 018a127");
        // Turns valves until the board is gone from the screen, and only then is 018a128 offered.
        TurnValves();
        Do("018a128 018a129 018a113 018a111 018a133");
        TurnDials("470");
        // 018a113 comes before each change of direction, here to 018a112 and later to 018a109.
        Do("018a113 018a112 018a145 018a146 018a147 018a113 018a109 018a148 018a149 018a150 018a152 018a155 018a156 018a157 018a160 018a163 018a165 018a172 018a174");
        Do("inventory medkit useMedkit inventory 018a110 018a143 018a138 move1 move2 move3 exit goWithZheglov nowWhat goHome1 goHome2");
        Ride(12);
        Do("015a002 inventory anyaLetter inventory");
    }
}
