using System.Text;
using System.Text.RegularExpressions;
using Brackenloft.Desktop.Art;
using Brackenloft.Hotels;
using Brackenloft.Scenes;
using Brackenloft.Tests.Hotels;

namespace Brackenloft.Tests.Scenes;

/// <summary>Somebody who starts anywhere, presses whatever there is, and saves and loads in between.</summary>
public sealed partial class RandomPlayerTests
{
    /// <summary>In each life. For a long look set the variable PRESSES to 50000.</summary>
    static readonly int Presses = int.TryParse(Environment.GetEnvironmentVariable("PRESSES"), out var presses) ? presses : 6_000;

    const int PressesInOneState = 250;

    /// <summary>What chance alone would seldom reach.</summary>
    static readonly Action<gameMaster, Random>[] States = [
        (_, _) => { },
        (gm, _) => gm.invMoney = 0,
        (gm, _) => (gm.parEnergy, gm.parAlco) = (200, 1950),
        (gm, _) => (gm.hour, gm.parTeremokDays) = (23, 3000),
        (gm, _) => (gm.qOwlStart, gm.qOwl_02, gm.parTeremokDays) = (true, MannersStage.SentToBosun, 5000),
        (gm, _) => (gm.qOwlStart, gm.qOwl_02, gm.hour) = (true, MannersStage.ShiftsOffered, 9),
        AtBurgerholm,
        (gm, random) => (gm.hour, gm.qOwl_01, gm.invDollars, gm.parStrength) = (21, DoorsStage.SentToBurrow, random.Next(200), random.Next(101)),
        (gm, _) => (gm.hour, gm.qManiac_01) = (12, 150),
        (gm, random) => (gm.qOwlStart, gm.qOwlFinish, gm.qOwl_01, gm.qOwlYuriAlive) = (true, true, DoorsStage.PaidInFull, random.Next(2) == 0),
        (gm, random) => (gm.silverWork, gm.work_cycle, gm.salary, gm.hour, gm.debitCardRub) = (true, random.Next(9), random.Next(2) * 9000, random.Next(24), random.Next(2) == 0),
        FromAnEditedSave,
        FarIntoTheGame,
        FarIntoTheGame,
        FarIntoTheGame,
    ];

    /// <summary>Values that no play leaves behind.</summary>
    static void FromAnEditedSave(gameMaster gm, Random random)
    {
        (gm.hour, gm.minute, gm.weekday) = (10 + random.Next(4), 61, 2);
        (gm.kulon, gm.oldcoin, gm.shoker, gm.shoker_charge, gm.energydrink) = (-2, int.MaxValue, true, -7, -1);
        (gm.bankExchange, gm.bankVkladStavka, gm.bankVkladTime, gm.bankVklad) = (99, -4, int.MaxValue, random.Next(-50_000, 50_000));
        (gm.kvartiraParnas, gm.arendaParnasDays, gm.kvartiraVaska) = (random.Next(-1, 4), int.MinValue, int.MinValue / 2);
        (gm.CZstep, gm.CZvar, gm.CZsalary, gm.gop_health, gm.qManiac_01, gm.ans126_1) = (9, -3, int.MinValue / 2, -50, 151, -1);
    }

    static void AtBurgerholm(gameMaster gm, Random random) => (gm.qOwlStart, gm.qOwl_02, gm.owlBK, gm.hour) =
        (true, MannersStage.ShiftsWorked, [1, 1 + random.Next(3), 2, 3, random.Next(4), random.Next(-12, 12), 0], 9);

    /// <summary>A morning for whoever owns a flat, or would like to, and for long television.</summary>
    static void AtTheJobCentre(gameMaster gm, Random random) => (gm.hour, gm.shoker, gm.invMoney, gm.kvartiraParnas, gm.arendaParnasDays) =
        (9, true, 3_000_000, random.Next(3), random.Next(100_000));

    /// <summary>A barman who knows the trade and can pay for a recommendation.</summary>
    static void AtTheBosun(gameMaster gm, Random random) => (gm.skillBar, gm.skillAlco, gm.invMoney, gm.hour) = (80, 80, 20_000, random.Next(24));

    /// <summary>A working day for people with large sums.</summary>
    static void AtTheBank(gameMaster gm, Random random) => (gm.hour, gm.weekday, gm.invMoney, gm.bankVklad) =
        (10 + random.Next(6), 2, random.Next(3_000_000), random.Next(2) * random.Next(2_000_000));

    /// <summary>Every stage at which Zheglov has something to say, with letters and cards by chance.</summary>
    static readonly Action<gameMaster, Random>[] AtZheglovs = [
        .. new[] { 0, DoorsStage.ToldByFox, DoorsStage.FirstTalk, DoorsStage.SecondTalk, DoorsStage.ThirdTalk, DoorsStage.MishaFound, DoorsStage.MishaFoundWithConstables }
            .Select(stage => (Action<gameMaster, Random>)((gm, random) => AskZheglov(gm, random, doors: stage))),
        .. new[] { MannersStage.Hired, MannersStage.ShiftsOver }
            .Select(stage => (Action<gameMaster, Random>)((gm, random) => AskZheglov(gm, random, manners: stage))),
    ];

    static void AskZheglov(gameMaster gm, Random random, int doors = 0, int manners = 0)
    {
        FarIntoTheGame(gm, random);
        (gm.qOwl_01, gm.qOwl_02, gm.hour) = (doors, manners, 10 + random.Next(14));
        (gm.rel_zheglov, gm.parAlco, gm.qOwlSledovatel, gm.qOwlInformator) = (1, 0, true, false);
        (gm.policeJack, gm.policeSpray, gm.policeFlashball) = (false, false, false);
        if (random.Next(2) == 0) gm.card01 = gm.card02 = gm.card03 = gm.card04 = gm.card05 = true;
    }

    /// <summary>Invited to an interview or just dismissed, and known to the man in the Bosun whose drink only a half-trained barman mixes.</summary>
    static void AtTheHotel(gameMaster gm, Random random) => (gm.hour, gm.weekday, gm.sobesed, gm.uval, gm.skillBar, gm.qOwl_02, gm.invMoney) =
        (random.Next(2) == 0 ? 12 : 20, 2, random.Next(3) > 0, random.Next(2), 50, MannersStage.SentToBosun, random.Next(2_000));

    /// <summary>Sent to Burgerholm's HR office, with the fee for many an exam.</summary>
    static void AtTheExam(gameMaster gm, Random random) => (gm.hour, gm.invMoney, gm.qOwlStart, gm.qOwl_02) =
        (9 + random.Next(8), 50_000, true, random.Next(3) switch { 0 => MannersStage.ToldByBosun, 1 => MannersStage.ExamPassed, _ => MannersStage.ExamFailed });

    /// <summary>Every talk with Anya, and whatever has been between the two of them.</summary>
    static void AtAnyas(gameMaster gm, Random random)
    {
        gm.qOwl_01 = random.GetItems([DoorsStage.SentToAnya, DoorsStage.PalermoWon, DoorsStage.LaoWon, DoorsStage.MishaFound], 1)[0];
        (gm.rel_anya, gm.wine, gm.hour) = (random.Next(11) * 50, random.Next(2) == 0, 6 + random.Next(14));
    }

    /// <summary>Sent by Yuri, with what his mother asks for, or come to tell her that he is safe.</summary>
    static void AtTheMansion(gameMaster gm, Random random)
    {
        (gm.qOwlBurger, gm.hour, gm.card01, gm.qVinceLetter03) = (true, 9 + random.Next(6), random.Next(4) > 0, random.Next(4) > 0);
        (gm.parStrength, gm.rel_zheglov, gm.skillBar) = (random.Next(70, 101), random.Next(2), random.Next(101));
        gm.volos = gm.card04 = random.Next(2) == 0;
        (gm.qOwl_01, gm.qOwlYuriSavedByYou) = (random.Next(5) == 0 ? DoorsStage.HollowOver : 0, random.Next(2) == 0);
    }

    /// <summary>A month paid for on Vasilievsky island.</summary>
    static void AtHome(gameMaster gm, Random random)
    {
        (gm.kvartiraVaska, gm.holodosVaska, gm.paketProduktov) = (44_640, random.Next(10_001), random.Next(2) * random.Next(10_001));
        (gm.bookBible, gm.bookBarista, gm.wd40, gm.balkonOpen) = (true, true, random.Next(2) == 0, random.Next(2) == 0);
        (gm.hour, gm.parAlco) = (random.Next(24), random.Next(4) * 600);
        if (random.Next(3) == 0) (gm.holodosVaska, gm.paketProduktov, gm.invMoney, gm.parEnergy) = (random.Next(800), 0, 150, 300);
    }

    /// <summary>Something to eat, something in the safe, somebody at the door, and furniture as chance brings it.</summary>
    static void InOnesOwnFlat(gameMaster gm, Random random)
    {
        FarIntoTheGame(gm, random);
        foreach (var (level, best) in Flat.Furnishings) level(gm) = random.Next(best + 1);
        (gm.kvartiraParnas, gm.pInternet, gm.pKitchenFood, gm.pApartmentCost) = (FlatState.Owned, random.Next(6) > 0 ? 1 : -random.Next(2), random.Next(2) * random.Next(20_000), 2_000_000);
        gm.parnasInventory = [.. Enumerable.Range(0, 101).Select(_ => random.Next(2) * (long)random.Next(60))];
        (gm.invDollars, gm.invEuro, gm.cardRub, gm.debitCardRub) = (random.Next(3000), random.Next(3000), random.Next(200_000), random.Next(5) > 0);
        (gm.pMail, gm.pBills, gm.pTotalDebt, gm.fines) = (random.Next(2), 1, random.Next(2) * random.Next(5000), random.Next(2) * 500);
        (gm.parEnergy, gm.parHunger, gm.parHealth, gm.parAlco, gm.rel_anya, gm.ans003) = (2000, 2000, 100, random.Next(4) * 600, random.Next(2) * 500, random.Next(2));
        (gm.pSvalkaSum, gm.pSvalkaOrder, gm.pSvalkaTime, gm.pSvalkaDolg) = (random.Next(2) * 4999, "bed_1", random.Next(300), random.Next(2) * 1500);
        (gm.counter, gm.pikabuRate) = (30_000, random.Next(2) * 25_000);
        if (random.Next(2) == 0) gm.skillBar = gm.skillAlco = gm.skillCocktails = gm.skillBarista = 1;
        if (random.Next(2) == 0) (gm.flOrder, gm.flTime, gm.flQuality, gm.flProgress, gm.flReward) = (10 * random.Next(1, 6) + random.Next(1, 6), random.Next(600), random.Next(101), 99, 900);
    }

    static void AtThePort(gameMaster gm, Random random) =>
        (gm.hour, gm.qManiacStart, gm.qManiacKnowKsusha) = (7 + random.Next(8), true, random.Next(2) == 0);

    /// <summary>The evening before the Hollow is raided begins in the museum.</summary>
    static void BeforeTheRaid(gameMaster gm, Random random) => (gm.hour, gm.weekday, gm.qOwl_01) = (11 + random.Next(9), 2, DoorsStage.HollowRaid);

    /// <summary>The manager of a hotel that has just opened, or has seen a good deal.</summary>
    static readonly Action<gameMaster, Random>[] AtTheDolphin = [
        (gm, random) => ManageHotel(gm, random, Hiring.Hire(gm, TestDice.Fair(random.Next()))),
        .. Enumerable.Repeat<Action<gameMaster, Random>>((gm, random) => ManageHotel(gm, random, GrandHotel.AtRandom(gm, random)), 3),
    ];

    static void ManageHotel(gameMaster gm, Random random, HotelModel hotel)
    {
        (gm.hour, gm.weekday, gm.parHunger, gm.parEnergy, gm.parAlco, gm.invMoney, gm.debitCardRub) =
            (random.Next(2) == 0 ? 7 + random.Next(4) : random.Next(24), random.Next(1, 8), random.Next(150, 2_001), random.Next(100, 2_001), random.Next(3) * 500, 200_000, random.Next(2) == 0);
        // The day's audit may be over, or come with the next hour
        hotel.finance.auditDay = random.Next(2);
        hotel.saveToGM();
    }

    /// <summary>The hotel's books are closed with the month, and here with the year.</summary>
    static void OnNewYearsEve(gameMaster gm, Random random)
    {
        ManageHotel(gm, random, GrandHotel.AtRandom(gm, random));
        (gm.day, gm.month, gm.hour, gm.parTeremokDays) = (31, 12, 22, 9_000);
    }

    static Action<gameMaster, Random>[] OnMission(params int[] stages) => [.. stages.Select<int, Action<gameMaster, Random>>(stage => (gm, random) =>
    {
        // A visit to the Hollow is the only mission of the other branch.
        (gm.qOwl_01, gm.qOwl_02) = stage == MannersStage.InvitedToHollow ? (0, stage) : (stage, 0);
        (gm.hour, gm.parAlco, gm.parHunger, gm.parEnergy) = (random.Next(24), random.Next(3) * 300, random.Next(180, 2001), random.Next(180, 2001));
        (gm.parStrength, gm.parVitality, gm.parAgility) = (random.Next(3) * 50, random.Next(3) * 50, random.Next(3) * 50);
        (gm.policeJack, gm.policeSpray, gm.policeFlashball) = (random.Next(2) == 0, random.Next(2) == 0, random.Next(2) == 0);
        (gm.shoker, gm.shoker_charge, gm.medkit, gm.whisky) = (random.Next(2) == 0, random.Next(9), random.Next(2) == 0, random.Next(2) == 0);
        (gm.qVinceLetter01, gm.qVinceLetter04, gm.blackcard, gm.rel_anya) = (random.Next(2) == 0, random.Next(2) == 0, random.Next(9) == 0, random.Next(2) * 500);
        (gm.skillAlco, gm.skillCocktails) = (random.Next(101), random.Next(101));
    })];

    /// <summary>Only the strong and well armed see all rooms, and are driven home.</summary>
    static void WellArmed(gameMaster gm, Random random)
    {
        gm.qOwl_01 = random.GetItems([DoorsStage.PalermoRaid, DoorsStage.LaoByFront, DoorsStage.LaoFromBehind, DoorsStage.HollowRaid], 1)[0];
        (gm.qOwlStart, gm.parHunger, gm.parEnergy, gm.kvartiraParnas, gm.kvartiraVaska) = (true, 2_000, 2_000, random.Next(2), 60);
        (gm.parMaxStrength, gm.parStrength, gm.parVitality, gm.parAgility) = (300, 300, 240, 240);
        (gm.policeJack, gm.policeSpray, gm.policeFlashball, gm.shoker, gm.shoker_charge, gm.medkit, gm.qVinceLetter04) = (true, true, true, true, 20, true, random.Next(2) == 0);
    }

    static readonly HashSet<string> NeverByChance = [
        // A cell's door and a shift's panel belong to their scenes.
        nameof(gameMaster.prison), nameof(gameMaster.infoblock),
    ];

    /// <summary>Any skill, any thing in the bag, any stage: what years of play may leave behind.</summary>
    static void FarIntoTheGame(gameMaster gm, Random random)
    {
        foreach (var value in SaveSchema.Values.Where(value => value.Type == typeof(bool) && !NeverByChance.Contains(value.Key))) value.Set(gm, random.Next(2) == 0);
        foreach (var value in SaveSchema.Values.Where(value => value.Key.StartsWith("skill"))) value.Set(gm, random.Next(random.Next(2) == 0 ? 110 : 340));
        (gm.parMaxStrength, gm.parStrength, gm.parVitality, gm.parAgility) = (110, random.Next(121), random.Next(121), random.Next(121));
        (gm.parHealth, gm.parMood, gm.parAlco) = (random.Next(1, 101), random.Next(1, 101), random.Next(2000));
        (gm.parEnergy, gm.parHunger) = (random.Next(1, 2001), random.Next(1, 2001));
        (gm.paketProduktov, gm.buterbrod, gm.energydrink) = (random.Next(11_000), random.Next(3), random.Next(3));
        (gm.kulon, gm.goldchain, gm.muskeet, gm.saber, gm.statue, gm.oldcoin) = (1, 2, 3, 1, 1, 1);
        (gm.kvartiraVaska, gm.invMoney, gm.fitdays) = (random.Next(9000), random.Next(100_000), gm.counter + random.Next(9000));
        (gm.arrests, gm.hospitalization, gm.fight_win, gm.fight_loss, gm.penalty_total, gm.robbery_total) = (1, 1, 1, 1, 5000, 1);
        (gm.qOwl_01, gm.qOwl_02) = random.Next(3) switch { 0 => (random.Next(76) * 10, 0), 1 => (0, random.Next(19) * 10), _ => (0, 0) };
        if (gm.qOwl_02 == MannersStage.ShiftsWorked) gm.owlBK = [1, 1, 2, 3, 1, 0, 0];
        (gm.hour, gm.weekday, gm.month, gm.work_cycle) = (random.Next(24), random.Next(1, 8), random.Next(1, 13), random.Next(9));
    }

    /// <summary>Lines that no press leads to.</summary>
    static readonly Dictionary<string, int[]> OutOfReach = new()
    {
        ["game/text"] = [Message.PressFailed, Message.AlreadyOpen, Message.BackToWindow, Message.Fatal],
        ["aspid/text"] = [1, 2], // nobody has opened the fight club yet
        ["dolphin/men"] = [Staff.FirstNames + 1], // the last names of the women's lists belong to Varvara
        ["dolphin/menSurnames"] = [Staff.Surnames + 1],
        ["lobbybar/text"] = [85, 109], // guests who count their money: nobody has ever seen them do it
    };

    [Fact]
    public void A_random_player_never_gets_stuck_and_reads_every_line()
    {
        (string Start, Action<gameMaster, Random>[] States)[] lives = [
            .. SceneIndex.Assets.Except([SceneTable.Aspid]).Select(scene => (scene, States)),
            (SceneTable.Nevsky, [AtBurgerholm]), // its 81 replies would take a random player years
            (SceneTable.HotelFront, [AtTheBosun]),
            (SceneTable.Gostinka, [AtTheBank]),
            (SceneTable.Sennaya, [AtTheJobCentre]), // so would sixteen prizes
            (SceneTable.Obvodniy, AtZheglovs), // and a whole case
            (SceneTable.Baltiyskaya, [AtTheExam]),
            (SceneTable.Gorkovskaya, [AtAnyas]),
            (SceneTable.Krestovsky, [AtTheMansion]),
            (SceneTable.Vasilievsky, [AtHome]),
            (SceneTable.Parnas, [.. Enumerable.Repeat<Action<gameMaster, Random>>(InOnesOwnFlat, 2)]),
            (SceneTable.Primorskaya, [AtThePort]),
            (SceneTable.Dvortsovaya, [BeforeTheRaid]),
            (SceneTable.Dolphin, AtTheDolphin),
            (SceneTable.Mission, OnMission(DoorsStage.PalermoRaid)),
            (SceneTable.Mission, OnMission(DoorsStage.PalermoRaid, DoorsStage.PalermoRaid)), // Zheglov is seldom beaten as far as the last but one blow
            (SceneTable.Mission, OnMission(DoorsStage.LaoAsCustomers, DoorsStage.LaoByFront, DoorsStage.LaoFromBehind)),
            (SceneTable.Mission, OnMission(DoorsStage.MallWithZheglov, DoorsStage.MallWithConstables)),
            (SceneTable.Mission, OnMission(DoorsStage.HollowRaid, DoorsStage.HollowRaid, DoorsStage.HollowRaid, DoorsStage.HollowRaid)),
            (SceneTable.Mission, OnMission([.. Enumerable.Repeat(MannersStage.InvitedToHollow, 5)])),
            (SceneTable.Dolphin, [OnNewYearsEve]),
            (SceneTable.Hostel, [OnNewYearsEve]),
            (SceneTable.Mission, [WellArmed]),
            (SceneTable.HotelFront, [AtTheHotel]),
            (SceneTable.Pizzeria, [(gm, random) => gm.pizza_lvl = random.Next(6)]),
        ];
        var runs = Enumerable.Range(1, 4).SelectMany(language => lives.Select(life => (language, life.Start, life.States))).ToArray();
        var read = runs.AsParallel().SelectMany(run => Wander(run.Start, run.States, run.language, Presses)).AsEnumerable().Concat(WorkAtTheBar()).Concat(WorkAtHome()).Concat(RunTheHotel())
            .Concat(TranscriptTests.AllDays.SelectMany(day => ReadIn(TranscriptTests.Live(day, new Transcript())))).ToLookup(text => text.File, text => text.Lines);

        // A line put into a file moves all later ones. Then the last one is read by nobody, or somebody reads an empty one.
        Assert.All(ContentTests.AllFiles, file =>
        {
            var lines = File.ReadAllText(Path.Combine(Content.Folder, file + ".en.txt")).TrimEnd('\n').Split('\n');
            var written = Enumerable.Range(1, lines.Length).Where(line => lines[line - 1].Trim() != "");
            var unread = written.Except(read[file].SelectMany(asked => asked)).Except(OutOfReach.GetValueOrDefault(file, []));
            Assert.True(!unread.Any(), $"{file}: nobody has read line {string.Join(", ", unread)}");
        });
    }

    static IEnumerable<(string File, IReadOnlySet<int> Lines)> Wander(string start, Action<gameMaster, Random>[] states, int language, int presses)
    {
        // A life stays as it is when others are added.
        var seed = start.Aggregate(10 * states.Length + language, (sum, letter) => unchecked(31 * sum + letter));
        var random = new Random(seed);
        var outside = new Outside { Texts = Content.Texts, Settings = new() { CommunityRussian = "https://example.org", CommunityOther = "https://example.org" } };
        var play = new Play(outside, TestDice.Fair(seed)).Press("language" + language);
        var trace = new Queue<string>();
        var pressed = new Dictionary<string, int>();
        var (begun, place) = (0, 0);
        for (var press = 0; press < presses; press++)
        {
            // Whoever is somewhere for a purpose does not stray.
            if (press % PressesInOneState == 0 || states != States && play.State.scene != place)
            {
                Begin(play, start, states[begun++ % states.Length], random);
                place = play.State.scene;
            }
            var lastWords = $"{start}, language {language}, press {press} after {string.Join(" ", trace)}";
            Inspect(play, lastWords);
            var chosen = Choose(play.Screen, random, pressed);
            trace.Enqueue(chosen.Name);
            if (trace.Count > 12) trace.Dequeue();
            try
            {
                outside.Logged.Clear();
                var (price, purse) = (play.Screen.Choices.Contains(chosen) ? PriceOn(chosen) : null, Purse.Of(play.State));
                play.Game.PressSafely(chosen);
                if (outside.Logged.Find(line => line.StartsWith($"{chosen.Name} in scene ")) is { } fault) throw new InvalidOperationException(fault);
                if (price is { } sum) AssertPaid(sum, purse, Purse.Of(play.State));
                play.Game.Step(random.Next(9));
                if (press % 50 == 49) SaveAndLoad(play);
                if (press % 50 == 30) Harm(outside, random);
            }
            catch (Exception exception)
            {
                throw new InvalidOperationException($"fell over: {lastWords} {chosen.Name}", exception);
            }
        }
        return ReadIn(play);
    }

    /// <summary>Cash and what is on the card, if there is one, and when that was.</summary>
    readonly record struct Purse(long Money, int Minute, int Earned)
    {
        public static Purse Of(gameMaster gm) => new(gm.invMoney + (gm.debitCardRub ? gm.cardRub : 0), gm.counter, gm.total_salary);
    }

    /// <summary>The sum that a caption names, if it is a single one.</summary>
    static long? PriceOn(Choice choice) => Sum().Matches(choice.Caption) is [var sum] ? long.Parse(string.Concat(sum.Value.Where(char.IsAsciiDigit))) : null;

    [GeneratedRegex(@"\d[\d\s,]*₽")]
    private static partial Regex Sum();

    /// <summary>A price in a caption is what changes hands, or nothing does. A bag can also be filled for all that one has.</summary>
    static void AssertPaid(long price, Purse before, Purse after)
    {
        const int shortestFaint = 240;
        // Whoever has fallen was robbed as well, and pay day comes whatever one is doing
        if (after.Minute - before.Minute >= shortestFaint || after.Earned != before.Earned) return;
        var isPaid = Math.Abs(after.Money - before.Money) == price || after.Money == 0 && before.Money < price;
        Assert.True(isPaid || after.Money == before.Money, $"{price} ₽ on the button, {before.Money} ₽ before, {after.Money} ₽ after it");
    }

    /// <summary>Chance alone seldom makes guests happy enough to read what they say then.</summary>
    static IEnumerable<(string File, IReadOnlySet<int> Lines)> WorkAtTheBar()
    {
        var play = new Play(new Outside { Texts = Content.Texts }, TestDice.Fair(1)).StartNew();
        for (var shift = 0; shift < 20; shift++)
        {
            (play.State.hour, play.State.weekday, play.State.parEnergy, play.State.parHunger) = (9, 2, 2000, 2000);
            play.Arrive(SceneTable.BarShift).CloseDialogs();
            new Waiter(play).WorkTheShift();
        }
        return ReadIn(play);
    }

    /// <summary>The computer and the bookshelf are five doors away from where a random player begins.</summary>
    static IEnumerable<(string File, IReadOnlySet<int> Lines)> WorkAtHome()
    {
        var play = new Play(new Outside { Texts = Content.Texts }, TestDice.Fair(1)).StartNew();
        var random = new Random(1);
        for (var evening = 0; evening < 80; evening++)
        {
            InOnesOwnFlat(play.State, random);
            (play.State.pRoomCompLevel, play.State.pInternet, play.State.pSvalkaSum, play.State.parAlco) = (3, 1, 0, 0);
            play.Arrive(SceneTable.Parnas).CloseDialogs().Press("016a002", "016a005", "016a011", "016a012", "016a024");
            for (var press = 0; press < 60 && play.Has("back") | play.Has("016a086") | play.Has("016a107"); press++)
            {
                Inspect(play, "at the computer");
                play.Game.Press(random.GetItems([.. play.Screen.Choices.Where(choice => choice.Name != "016a074")], 1)[0]);
                play.CloseDialogs();
            }
        }
        // Two handbooks, for a beginner and for somebody who knows them
        foreach (var skill in new[] { 1, 300 })
        {
            InOnesOwnFlat(play.State, random);
            (play.State.bookBible, play.State.bookBarista, play.State.pRoomBookshellLevel, play.State.parAlco) = (true, true, 1, 0);
            play.State.skillBar = play.State.skillAlco = play.State.skillCocktails = play.State.skillBarista = skill;
            play.Arrive(SceneTable.Parnas).CloseDialogs().Press("016a002", "016a005", "016a011", "016a012", "016a023", "016a079", "016a084", "016a085");
        }
        return ReadIn(play);
    }

    /// <summary>All five stars in a row, and one look into the books of many hotels.</summary>
    static IEnumerable<(string File, IReadOnlySet<int> Lines)> RunTheHotel()
    {
        var play = new Play(new Outside { Texts = Content.Texts }, TestDice.Fair(1)).StartNew();
        var (gm, random) = (play.State, new Random(1));
        gm.dorvikmode = true;
        for (var stars = 0; stars < 5; stars++)
        {
            play.Arrive(SceneTable.Krestovsky);
            gm.hour = 9;
            var grand = GrandHotel.Open(gm, TestDice.Fair(1));
            grand.maximus();
            grand.dolphin.elevator = 1;
            grand.dolphin.stars = stars;
            foreach (var room in grand.Rooms) (room.category, room.status, room.health) = (Math.Max(1, stars), RoomStatus.Ready, 400_000);
            foreach (var post in Posts.All) post.Count(grand) = 6;
            (grand.fo.fom, grand.fb.chef, grand.finance.auditDay) = (1, 1, 0);
            grand.saveToGM();
            play.Arrive(SceneTable.Dolphin).CloseDialogs().Press("Special", "special_stars", "com_1");
            play.Press("recep", "lobby").Game.Press(play.Screen.Choices[^2]);
            play.Press("Management", "management_en", "management_en_repair").Game.Press(play.Screen.Table!.Rows[^1].Press!);
        }
        for (var i = 0; i < 200; i++)
        {
            play.Arrive(SceneTable.Krestovsky);
            (gm.hour, gm.parHunger, gm.parEnergy) = (9, 2_000, 2_000);
            var hotel = GrandHotel.AtRandom(gm, random);
            hotel.finance.auditDay = 1;
            hotel.saveToGM();
            play.Arrive(SceneTable.Dolphin).CloseDialogs();
            play.Press("Management", "management_fo", "Back", "management_fb", "Back", "management_hk", "Back", "Back", "hour");
            if (play.Choices == "Leave") continue; // the owner has had enough
            play.Press("Management", "management_hr");
            play.Game.Press(play.Screen.Table!.Rows[^1].Press!);
        }
        return ReadIn(play);
    }

    static IEnumerable<(string File, IReadOnlySet<int> Lines)> ReadIn(Play play) =>
        play.Game.OpenedTexts.Select(text => ($"{text.Place}/{text.Kind}", text.Table.Asked));

    static void Begin(Play play, string start, Action<gameMaster, Random> state, Random random)
    {
        play.StartNew(random.Next(SlotFiles.Count));
        play.State.station = random.Next(1, 14);
        state(play.State, random);
        play.Arrive(start).CloseDialogs();
        if (play.Screen.PanelButtons.Any(button => button.Name == "inventory")) play.Press("inventory", "stats", "inventory");
    }

    /// <summary>A disk that is full for a while, a file that somebody has cut in two.</summary>
    static void Harm(Outside outside, Random random)
    {
        outside.IsFull = random.Next(4) == 0;
        if (random.Next(4) > 0 || outside.Files.Count == 0) return;
        var file = outside.Files.Keys.ElementAt(random.Next(outside.Files.Count));
        outside.Files[file] = outside.Files[file][..50];
    }

    /// <summary>Panels and menus are fun, but the city lies in the scene's own choices. What is still new is more fun than what is not.</summary>
    static Choice Choose(Screen screen, Random random, Dictionary<string, int> pressed)
    {
        Choice[] choices = [.. screen.Pressable];
        Choice[] inScene = [.. choices.Intersect([.. screen.Choices, .. screen.Board?.Pressable ?? []])];
        if (inScene.Length > 0 && random.Next(10) < 8) choices = inScene;
        random.Shuffle(choices);
        var chosen = random.Next(2) == 0 ? choices[0] : choices.MinBy(choice => pressed.GetValueOrDefault(choice.Name + choice.Caption))!;
        pressed[chosen.Name + chosen.Caption] = pressed.GetValueOrDefault(chosen.Name + chosen.Caption) + 1;
        return chosen;
    }

    static void Inspect(Play play, string lastWords)
    {
        var (gm, screen) = (play.State, play.Screen);
        Assert.True(screen.Pressable.Any(), "no choice: " + lastWords);
        Assert.True(screen.Title != null || screen.Choices.Count > 0, "an empty street: " + lastWords);
        Assert.True(screen.Title != null || !string.IsNullOrWhiteSpace(play.Text), "no text: " + lastWords);
        Assert.True(screen.Pressable.All(choice => !string.IsNullOrWhiteSpace(choice.Caption)), "no caption: " + lastWords);
        Assert.True(Backdrops.IsDrawn(screen.Place), "no picture of " + screen.Place);
        Assert.True(gm is { minute: >= 0 and < 60, hour: >= 0 and < 24, day: >= 1 and <= 31, month: >= 1 and <= 12, invMoney: >= 0 }, "odd clock or purse: " + lastWords);
    }

    static void SaveAndLoad(Play play)
    {
        // Station and missions can't be saved, a shift at the bar ends with it, and the metro puts everybody out at night.
        if (play.Screen.Title != null || play.State is { scene: SceneNumber.Station or SceneNumber.Mission or SceneNumber.BarShift } or { scene: SceneNumber.Metro, hour: < 5 }) return;
        play.Outside.IsFull = false;
        play.Game.SavePlayer(); // what the scene itself holds goes into the state
        var saved = Written(play.State);
        Assert.Equal(saved, Written(play.Reload().State));
    }

    /// <summary>A loaded game begins at the place's door, which may be out of doors and away from a club's lamps.</summary>
    static string Written(gameMaster gm)
    {
        var (outside, ultraviolet) = (gm.outside, gm.qUltraviolet);
        gm.outside = gm.qUltraviolet = false;
        var written = Encoding.UTF8.GetString(SaveSchema.Write(gm));
        (gm.outside, gm.qUltraviolet) = (outside, ultraviolet);
        return written;
    }
}
