/*
 * Plays one branch of the owl case as a man with a job, from the choice 009a029 to Anya's letter.
 * BeginTheCase leads up to that choice, and each later stage first calls WaitForDayOff, which
 * works, sleeps and collects wages until the morning is free and the purse holds enough. Steps
 * that depend on chance or the clock are loops over what is on screen, and the rest are fixed ids.
 */
namespace Brackenloft.Tests.Scenes;

public sealed partial class Detective
{
    /// <summary>The owl case with Zheglov, from man to man.</summary>
    public void GoThroughDoors()
    {
        // Roubles to have in hand before a day off begins: the second one needs 8,000 + 6,000 =
        // 14,000, the last two 2,500 each.
        const int HundredDollars = 7500, StunGun = 8000, Charges = 1500, Living = 6000, Food = 1000;

        BeginTheCase();
        Tell("009a029"); // doors
        Until(() => State.qManiacKnowKsusha, "009a016").Do("009a011"); // what the police say of the port
        WaitForDayOff(HundredDollars, isWeekday: true);
        // Until repeats its press while the condition is false, so ans161 passes the time until
        // ten.
        GoTo(SceneNumber.Gostinka).Until(() => State.hour >= 10, "ans161").Do("ans160 ans178 ans186 ans192 ans193 ans188 ans183"); // a hundred dollars
        GoTo(SceneNumber.Primorskaya).Do("ans002").Until(() => Sees("ans009"), "ans005").Tell("ans009 inventory maniacEvidence").Do("inventory ans006"); // the notebook
        GoTo(SceneNumber.Gostinka).Until(() => State.hour >= 12, "ans161").Tell("ans158 ans172").Do("ans173"); // a letter in a wine list
        GoToTheBurrow();
        Tell("124 126 126_1 126_3").Do("110_1"); // Fox
        GoToThePolice().Tell("009a007 009a031 009a034 009a035").Do("009a011");

        WaitForDayOff(StunGun + Living);
        GoToTheMall().Tell("00a095 00a097").Do("00a098 00a096");
        GoTo(SceneNumber.Gorkovskaya).Tell("014a005 014a015 014a016 014a017 014a019"); // Anya
        GoToThePolice().Tell("009a007 009a040 009a039");
        WaitForNight();
        // How often one must press before 018a015 appears varies, so the loop below takes whatever
        // is offered.
        Tell("009a041 009a009 009a012 009a015 009a011 018a001"); // the Palermo
        while (!Sees("018a015")) Tell(Offered("018a006 018a007 018a012"));
        Tell("018a015 018a016 018a018 018a019 018a026 018a029");

        WaitForDayOff(Charges + Food);
        GoTo(SceneNumber.Gorkovskaya).Tell("014a005 014a022 014a024");
        // 00a097 bought the stun gun on the earlier visit, and from now on 00a097_1 buys its
        // charges.
        GoToTheMall().Do("00a095 00a097_1 00a098 00a096");
        GoToThePolice().Until(() => State.hour >= 12, "009a010");
        Tell("009a007 009a045 009a048 009a009 009a014 009a015 009a011 018a036"); // the Lao
        // Comes back as soon as 018a075 is offered, which the next line presses.
        FightTheGang();
        Tell("018a075");

        WaitForDayOff(Charges + Food);
        GoTo(SceneNumber.Gorkovskaya).Tell("014a005 014a027 014a032");
        GoToTheMall().Do("00a095 00a097_1 00a098 00a096");
        GoToThePolice().Tell("009a007 009a049 009a050 009a051 009a011 018a077"); // the mall
        FindMisha();
        Tell("018a095");
        GoToThePolice().Tell("009a007 009a053 009a054 009a055 009a056 009a057 009a058 009a014 009a015 009a011 018a097 018a099 018a100"); // the Hollow
        Briefly(() => Do("num8 num1 num3 num5 num7 num0 num1 num2 num9"));
        Tell("018a102*2 018a108 018a131 018a132 018a113 018a107 018a126 018a127");
        TurnValves();
        Tell("018a128 018a129 018a113 018a111 018a133");
        // Compares the last three characters of the text: locker1 is pressed until the first reads
        // 4, then locker2 until 7 and locker3 until 0.
        TurnDials("470");
        Tell("018a113 018a112 018a145 018a146 018a147 018a113 018a109 018a148 018a149 018a150 018a152 018a155 018a156 018a157 018a160 018a163 018a165 018a172 018a174");
        // The first press on inventory opens it and the second closes it, so the medkit is used
        // before the story goes on.
        Tell("inventory medkit useMedkit inventory 018a110 018a143 018a138 move1 move2 move3 exit goWithZheglov nowWhat goHome1 goHome2");
        GoTo(SceneNumber.Krestovsky).Tell("015a002 inventory anyaLetter inventory");
    }

    /// <summary>
    /// Stops in front of 00a095 without pressing it, so the caller decides how that visit is told.
    /// </summary>
    Citizen GoToTheMall() => GoTo(SceneNumber.Vosstaniya).Until(() => Sees("00a095"), "00a090");
}
