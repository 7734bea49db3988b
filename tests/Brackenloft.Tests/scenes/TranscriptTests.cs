namespace Brackenloft.Tests.Scenes;

/// <summary>Whole days and cases, played from a new game and compared word for word.</summary>
public sealed class TranscriptTests
{
    /// <summary>
    /// The buttons in their order. !99 hands in the next roll, which is else the lowest possible one.
    /// 018a086*60 presses so often, and writes down the last time.
    /// hour=21 is what has happened meanwhile, or elsewhere; @9 is the way to that scene, when nobody wants to read it.
    /// </summary>
    static readonly Dictionary<string, string[]> Days = new()
    {
        ["first-day"] = [
            "newgame 00a001 00a002 00a004", // at the station
            "inventory phone phone_sp inventory",
            "00a009 00a012 008a001 008a009 008a010 008a011 008a012 008a016 008a020 008a021 008a022", // by minibus to the interview
            "008a005 008a044 ansout", // under the square
            "!99 00a087 002a003 002a004 002a007 002a011 002a015 002a016", // a bed in the hostel
        ],
        ["city-centre"] = [
            "newgame 00a001 00a002 00a004 00a009 00a012 008a027", // to Gostinyi Dvor
            "ans160 ans206 500 back ans178 ans184 ans189 ans193 ans188 ans179 ans198 ans183", // a card, a euro, no deposit
            "ans159 !50 ans175 ans177 ans157", // a pie, and on to Sennaya square
            "008a003 008a004 008a012 008a027 008a015 008a006 ans003 ansout", // a shop that is shut on Mondays, a dream of a flat, the metro
            "ans134 !10 ans144 ans145 ans147 ans135 ans148 ans151 !1,2,3,4 cow13 cow01 cow01 cow01 cow01 cow12", // a candle, and four digits to play under
            "cow01 cow02 cow04 cow03 cow12 cow01 cow02 cow03 cow04 cow12 ans149 ans157 ans001 ansout", // won with the second guess
            "!99 00a090 00a094 00a101 !1,2,3 00a102 00a103 00a104 00a105 00a098 00a096", // three tens at the shooting gallery
            "!1,1 00a091 gop02 !2,9 gop02_5 !2,15 gop02_1 !1 gop02_6 !1 gop02_1 !1 gop02_5", // somebody wants money
        ],
        ["owl-case-doors"] = [
            "newgame 00a001 00a002 00a004 00a009 00a012 008a002 008a024 008a030 008a032 008a035 008a031 008a023 008a025", // a frightened lad, a letter under an ashtray
            "qOwlBurger=True qOwlSledovatel=True rel_zheglov=1 numberVince=True", // Marina's house
            "@9 009a003 009a007 009a018 009a019 009a022 009a021 009a023 009a024 009a026 009a027 009a028 009a029 009a011",
            "009a002 hour=21 parStrength=60 110 124 126 126_1 126_2 110_1 106", // two kegs for a name
            "009a003 009a007 009a031 009a034 009a035 009a011",
            "qOwl_01=200 rel_anya=100 hour=17 009a003 009a007 009a040 009a039 009a044 009a043 009a042 009a041 009a009 009a012 009a015 009a011 @9", // Anya trusts you
            "policeJack=False qOwl_01=400 hour=13 009a003 009a007 009a045 009a048 009a009 009a013 009a015 009a011 @9", // the Palermo is behind you
            "policeSpray=False qOwl_01=500 hour=10 009a003 009a007 009a049 009a052 009a051 009a011 @9", // and the Lao
            "qOwl_01=610 qVinceLetter04=True qVinceLetter05=True 009a003 009a007 009a053 009a058 009a055 009a057 009a014 009a015 009a011 @9", // Misha has been found
        ],
        ["owl-case-manners"] = [
            "newgame 00a001 00a002 00a004 qOwlStart=True qOwlSledovatel=True rel_zheglov=1 noteVince=True card01=True card02=True card04=True",
            "@9 009a003 009a007 009a018 009a020 009a021 009a022 009a023 009a024 009a025 009a028 009a030 009a011",
            "@3 008a002 008a026 008a040", // Barometer is told who sent you
            "@10 hour=11 016a004 016a024 016a028 016a030 016a031 016a029",
            "016a026 !1 016a037 !2 016a042 !3 016a053 016a065 016a026 !3 016a038 !1 016a049 !2 016a050 016a063", // everything wrong, then everything right
            "016a024 016a032 016a027 016a002 009a003 009a007 009a032 009a038 009a011",
            "qOwl_02=170 card05=True 009a003 009a007 showcard5 showcards 009a008 009a011", // Erlan has cooked, and one card is missing
            "009a001 hour=12 016a004 016a026 016a040 016a039 016a027 016a002 009a003 009a007 showcard5 showcards ready @9",
        ],
        ["bridges"] = [
            "newgame 00a001 00a002 00a004 weekday=3 hour=20 @11 ans005 ans009 ans010 ans010 ans010 ans004", // the museum, until it closes and after
            "hour=1 minute=4 ans001 012a002 hour=0 minute=45 012a002", // in the last minute to the island, and not back before the next night
            "hour=1 minute=5 ans001 hour=2 minute=45 ans001 hour=3 minute=0 012a002 hour=4 minute=55 012a002", // a minute too late, and then between two ships
            "hour=1 minute=7 ans002 hour=4 minute=30 014a001 hour=4 minute=50 014a001",
        ],
        ["week-at-home"] = [
            "newgame 00a001 00a002 00a004 kvartiraVaska=10080 hour=18 invMoney=9000 bookBible=True wd40=True @12 012a005 012a046 012a048 012a053 012a056 012a052 012a047 012a004",
            "012a016 012a020 012a021 012a022 012a042 012a040 012a017 012a025 012a033 012a032 012a024 012a028 012a032", // the first night
            "012a027 012a045 012a038 012a039 012a026 012a035 012a032 012a040 012a018 012a037 012a040 012a019 012a003 012a006 012a015",
            "hour=22 012a004 012a016 012a021 012a022 012a043 012a021 012a022 012a044 012a040 012a017 012a024 012a028 012a029 012a032", // a day in bed
            "holodosVaska=90 invMoney=150 012a040 012a016 012a020 012a021 012a022 012a041 012a020 012a040 012a017 012a024 kvartiraVaska=120 012a030", // the rent runs out in a dream
        ],
        ["flat-of-ones-own"] = [
            "newgame 00a001 00a002 00a004 kvartiraParnas=1 pApartmentCost=2100000 invMoney=60000 debitCardRub=True @16 016a002 016a006 food max exit 016a005 016a017 016a185",
            "016a011 016a013 016a113 016a114 016a011 016a132 016a134 !11,30 016a155 016a012 016a021 016a070 016a073*6 016a074", // a night on the air mattress, and somebody at the door
            "016a175 016a174 016a177 016a012 016a024 016a087 back 016a088 016a091 back 016a099 !1,1,3,2,5,5 016a100 016a101 016a104 016a109 016a109 016a111", // the first order
            "day=3 pPayDay=True 016a074 016a011 016a010 016a017 016a016 016a006 terminal 016a105 back exit", // the first bill
        ],
        ["anya-friend"] = [
            "newgame 00a001 00a002 00a004 qOwl_01=150 hour=11 @14 014a005 014a015 014a016 014a017 014a019",
            "qOwl_01=350 014a005 014a022 014a024 qOwl_01=450 014a005 014a027 014a032 qOwl_01=600 014a005",
        ],
        ["anya-stranger"] = [
            "newgame 00a001 00a002 00a004 qOwl_01=150 hour=5 @14 014a005 hour=11 014a005 014a017 014a016 014a015 014a020",
            "qOwl_01=350 014a005 014a023 014a025 qOwl_01=450 014a005 014a029 014a030 wine=True 014a030",
        ],
        ["night-at-the-bar"] = [
            "newgame 00a001 00a002 00a004 silverWork=True work_cycle=5 hour=20 weekday=5 @3 008a001 !90,1,45,80,70 ans001", // two theatregoers at the first table
            "ans009 ans009_1 ans013 ans009_back ans010 ans010_1 ansspdo15 ans010_back ans011 ans011_1 ans011_back ans018", // they drink while their food is cooking
            "ans003 ans008 ans003 ans005 ans012 ans012_1 ans012_back ans009 ans009_1 !100 ans014 tend_food01=1 mood01=150",
            "ans009_back ans009 ans009_1 !100 ans015 ans009_back ans009 ans009_1 !31,19,5 ans017 ans009_back ans009 ans009_1 ans016", // and leave some euros
            "ans009_back ans003 ans006 worktime=715 ans003 ans004 ans019",
        ],
        ["palermo"] = [
            "newgame 00a001 00a002 00a004 qOwl_01=250 hour=22 policeJack=True policeFlashball=True shoker=True shoker_charge=3 parStrength=60 parVitality=40 parAgility=40 @9 @22",
            "018a003 018a004 018a013 018a012 018a012 018a013 018a015 018a017 018a019 parHealth=3 018a022 ButtonRestart", // too hungry for a quarrel, and too weak for Dava
            "@22 018a001 018a011 018a010 !1 018a015 !-1 018a017 018a019 018a018 018a020 018a016 018a020 018a018 018a019 018a028 018a027", // behind a lock that is older than he is
            "!99,2,0 018a023 !0,0 018a018 018a026 018a029",
        ],
        ["lao"] = [
            "newgame 00a001 00a002 00a004 qOwl_01=430 hour=20 policeJack=True policeFlashball=True shoker=True shoker_charge=3 parStrength=60 parVitality=40 parAgility=40 @9 @22",
            "018a037 018a046 parHealth=9 018a048 ButtonRestart",
            "@22 018a036 018a045 018a045 018a045 018a047 018a047 018a063 018a068 018a046 018a060 018a062 018a067 018a065 018a068 018a050 018a044 018a075", // one after the other, out of hiding
        ],
        ["battery"] = [
            "newgame 00a001 00a002 00a004 qOwl_01=560 hour=15 shoker=True @9 @22 018a076 !2,1,1,1,2,1,10 018a077 018a088 018a087 018a088 018a089 ButtonRestart", // a stranger
            "@22 018a077 018a086*60 018a094 018a086*60 ButtonRestart", // half an hour by the door
            "@22 018a077 018a078 018a078 018a078 018a083 018a085 018a082 018a084 018a078 018a086 018a086 018a086 018a086 018a086 018a086",
            "018a086 018a086 018a086 !2,3,3,1,2,2,1,1,1,1,1 018a086 018a088 018a089 018a095",
        ],
        ["hollow-letters"] = [ // whoever has read them all needs no fight with Vince
            "newgame 00a001 00a002 00a004 qOwl_01=650 hour=22 shoker=True shoker_charge=4 rel_anya=500 qVinceLetter01=True qVinceLetter04=True @9",
            "!0,0,0,0,0,1,1,1,0,1,1,1,0,1,1,1,4,7,9 @22 018a097 018a099 018a100 num8 num1 num3 018a124 018a125 num8 num1 num3 num5 num7 num0 num1 num2 num8",
            "num8 num1 num3 num5 num7 num0 num1 num2 num9 018a106 018a107 018a108 018a131 018a132 018a113 018a107 018a126 018a127 gas 018a128 018a129 018a113",
            "018a111 018a133 locker3 018a113 018a112 018a145 018a146 018a147 018a113 018a109 018a148 018a149 018a150 018a152 018a155 018a156 018a157 018a160 018a163 018a165",
            "018a172 018a172 018a172 018a173 018a174 018a110 018a143 018a138 move1 move2 move3 exit goWithZheglov nowWhat goHome1 goHome2",
        ],
        ["hollow-fire"] = [
            "newgame 00a001 00a002 00a004 qOwl_01=650 hour=22 shoker=True shoker_charge=4 parStrength=100 parAgility=100 parVitality=100 @9",
            "@22 018a097 018a099 018a101 018a130 018a113 018a105 018a106 018a108 018a131 018a113 018a109 018a148 018a150 018a153 018a158 018a161 money_1 ButtonRestart", // bought
            "qVinceLetter04=True @22 018a097 018a099 018a100 num8 num1 num3 num5 num7 num0 num1 num2 num9 018a106 018a108 018a131 018a113 018a109 018a148 018a149 018a151",
            "key*2 shock key*10 018a173*14 ButtonRestart", // waited until the roof came down
            "qVinceLetter04=True @22 018a097 018a099 018a100 num8 num1 num3 num5 num7 num0 num1 num2 num9 018a106 018a108 018a131 018a113 018a109 018a148 018a149 018a151",
            "key*2 shock key*10 018a172 018a173*3 takeExt1 018a174 018a107 018a110 back 018a110 ext 018a111 takeExt2 018a113 018a110 ext 018a110",
            "parHealth=100 018a142*3 018a144*3 parHealth=100 018a144 018a138 move1 move2 move3 exit goWithZheglov nowWhat goHome1 goHome2",
        ],
        ["hollow-alone"] = [
            "newgame 00a001 00a002 00a004 qOwl_01=650 hour=22 shoker=True shoker_charge=4 @9 @22 018a097 018a099 018a101 018a113 018a106 018a109 018a148 018a149 018a150 018a154",
            "018a157 018a156 018a155 018a160 018a163 018a173 018a174 exit no exit yes goWithZheglov nowWhat goHome1 goHome2", // Vince gets away, and Yuri does not
        ],
        ["hollow-stick"] = [
            "newgame 00a001 00a002 00a004 qOwl_01=650 hour=22 shoker=True shoker_charge=4 qVinceLetter01=True @9 !1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1 @22 018a097 018a099 018a101 018a113 018a106",
            "018a108 018a131 018a113 018a107 018a126 018a128 018a129 018a113 018a109 018a148 018a149 018a150 018a152 018a157 018a156 018a155 018a160 018a163 018a164",
            "018a174 exit yes goWithZheglov nowWhat goHome1 goHome2",
        ],
        ["hollow-evening"] = [
            "newgame 00a001 00a002 00a004 qOwl_02=180 hour=20 parAgility=80 skillAlco=50 skillCocktails=51 @9 @22 toEnter toKoridor toLounge talkToAnya tryAnya ButtonRestart",
            "@22 toEnter toBar talkToDava tryDava back toDancefloor talkToRuslan tryRuslan back toToilet back toToilet throwCards leave",
        ],
        ["mansion"] = [
            "newgame 00a001 00a002 00a004 qOwlBurger=True hour=9 @15 !1 015a002 015a004 015a008", // nothing to show
            "card02=True !2 015a002 015a006 qVinceLetter03=True !2 015a002 015a005 015a007 015a010 015a009 015a011 !1,2,1,1,4,3,1,2 015a012",
            "015a013 015a018 015a020 015a019 015a025 015a021 015a021 015a021 015a022 015a021 015a021 015a024 015a023 015a021 015a022 015a026 015a033",
            "015a014 !3 015a027 015a017 015a015 015a028 015a029 015a017 015a016 015a032 015a033", // three findings
            "015a034 015a040 015a044 015a054 015a041 015a049 skillBar=40 015a045 015a046",
            "qOwl_01=700 qOwlYuriSavedByYou=True hour=12 @15 015a002", // when all is over
        ],
    };

    public static IEnumerable<string> AllDays => Days.Keys;

    public static TheoryData<string> Names => [.. AllDays];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_day_reads_as_it_was_written(string day)
    {
        var transcript = new Transcript();
        Live(day, transcript);
        transcript.Compare(day);
    }

    /// <summary>Plays a day and writes down what was said.</summary>
    public static Play Live(string day, Transcript transcript)
    {
        var play = new Play(new Outside { Texts = Content.Texts });
        foreach (var word in string.Join(' ', Days[day]).Split(' '))
        {
            if (word[0] == '!')
            {
                play.Dice.Plan([.. word[1..].Split(',').Select(int.Parse)]);
                continue;
            }
            if (word[0] == '@')
            {
                play.Arrive(SceneTable.Find(int.Parse(word[1..]))!.Asset);
                continue;
            }
            if (word.Split('=') is [var key, var text])
            {
                var value = SaveSchema.Values.Single(value => value.Key == key);
                value.Set(play.State, Convert.ChangeType(text, value.Type));
                continue;
            }
            var (button, times) = word.Split('*') is [var name, var often] ? (name, int.Parse(often)) : (word, 1);
            for (; times > 1; times--) play.Press(button);
            transcript.Press(play, button);
        }
        return play;
    }
}
