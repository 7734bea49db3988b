/*
 * Plays the hotel manager's job from the interview to the dismissal, and once through a whole
 * year, and checks the screens, the player's state and the hotel behind them. Most tests begin in
 * InTheOffice, which hires the player, lets the test rearrange the new hotel and packs it into the
 * state. HotelOf goes the other way: it saves the play and unpacks the hotel from the state, so
 * that money, stars and age are read as a saved game holds them. HotelManager presses through the
 * longer routines, such as the interview or many days of work.
 */
using Brackenloft.Hotels;
using Brackenloft.Tests.Hotels;

namespace Brackenloft.Tests.Scenes;

public sealed class DolphinTests
{
    /// <summary>
    /// What the till of a new hotel holds. Tests measure fees and deposits against it, and use it
    /// to tell that a hotel is new.
    /// </summary>
    const int HotelMoney = 20_000_000;

    /// <summary>On a Tuesday at ten, in the office of a hotel that the test has arranged.</summary>
    static Play InTheOffice(Action<HotelModel>? arrange = null, Action<gameMaster>? setUp = null, Outside? outside = null) => Play.At(SceneTable.Dolphin, gm =>
    {
        (gm.hour, gm.weekday, gm.parEnergy, gm.parHunger, gm.parMood, gm.parHealth) = (10, 2, 2_000, 2_000, 100, 100);
        // Must come before the hiring, which works on the same state.
        setUp?.Invoke(gm);
        var hotel = Hiring.Hire(gm, new TestDice());
        // The audit of this day is over
        hotel.finance.auditDay = 0;
        arrange?.Invoke(hotel);
        // Without this the changes would stay in this model only, because the hotel is read from
        // the state.
        hotel.saveToGM();
    }, outside);

    /// <summary>
    /// Saving comes first, since the hotel at play reaches the state only then. Each call thus also
    /// checks that the hotel can be saved and read back undamaged. The result is for reading; a
    /// test that wants to change the hotel does so through arrange.
    /// </summary>
    static HotelModel HotelOf(Play play)
    {
        Assert.True(play.Game.SavePlayer());
        var hotel = HotelPacker.loadGame(play.State, new TestDice(), out var damage);
        Assert.Null(damage);
        return hotel!;
    }

    // ---- Interview and dismissal

    [Theory]
    [InlineData(0, "dolphin362", 0, "dolphin375", "dolphin380", "dolphin387")]
    [InlineData(0, "dolphin362", 1, "dolphin376", "dolphin382", "dolphin389")]
    [InlineData(1, "dolphin399", 2, "dolphin377", "dolphin384", "dolphin391")]
    public void Every_answer_has_its_reply_and_leads_to_the_job(int dismissals, string opening, int answer, params string[] replies)
    {
        // The 99,999 minutes stand for time left over from an earlier job. Hiring must clear them,
        // or the new hotel would have to catch up on days before it existed.
        var play = Play.At(SceneTable.Dolphin, gm => (gm.hour, gm.dolphinfired, gm.dolphinTime) = (9, dismissals, 99_999));
        var before = play.State.counter;
        play.Press("start");
        Assert.Contains(opening, play.Text);
        play.Press("start");
        foreach (var reply in replies)
        {
            // Chosen by position, so one row gives the same kind of answer to all three questions.
            play.Game.Press(play.Screen.Choices[answer]);
            Assert.Contains(reply, play.Text);
        }
        play.Press("start");

        Assert.True(play.State.dolphinwork);
        // The whole interview, dinner included, takes 339 minutes whatever was answered.
        Assert.Equal(339, play.State.counter - before);
        Assert.Equal((1_500, 600, 100, 1_500), (play.State.parEnergy, play.State.parAlco, play.State.parMood, play.State.parHunger));
        Assert.Equal("hour Building Management Special Personal Leave", play.Choices);
        // A new hotel owes nothing for the time before it
        Assert.Equal((HotelMoney, 0), (HotelOf(play).dolphin.money, play.State.dolphinTime));
    }

    [Fact]
    public void The_sign_on_the_roof_shows_the_stars_inside_and_outside()
    {
        var play = InTheOffice(hotel => hotel.dolphin.stars = 3);
        Assert.Equal("kabinet:3", play.Screen.Place);
        play.Press("Leave");
        // The last choice in the lobby is the way out to the street.
        play.Game.Press(play.Screen.Choices[^1]);
        Assert.Equal("krestovsky:3", play.Screen.Place);
    }

    [Theory]
    [InlineData(RoomStatus.PlayerRoom, "room lift")]
    [InlineData(RoomStatus.Repair, "lift")]
    public void Nobody_sleeps_in_a_room_that_is_being_repaired(int status, string choices)
    {
        var play = InTheOffice(hotel =>
        {
            // The room and the hotel's yourRoom must agree on the number, or the room would not
            // count as the manager's own. Under repair it also needs construction time left.
            var own = hotel.hotelroom[1];
            (own.floor, own.category, own.status, own.guests, hotel.dolphin.yourRoom) = (2, 1, status, Room.Player, own.number);
            own.construction = status == RoomStatus.Repair ? 600 : 0;
        }).Press("Leave", "lift");
        // The lift lists the floors from the bottom, so index 1 is the second floor, where the
        // room lies.
        play.Game.Press(play.Screen.Choices[1]);
        Assert.Equal(choices, play.Choices);
    }

    [Theory, InlineData(0, "lobby:0"), InlineData(1, "lobbylift:0")]
    public void The_lobby_shows_a_lift_once_there_is_one_and_every_floor_has_its_picture(int elevator, string lobby)
    {
        var play = InTheOffice(hotel => hotel.dolphin.elevator = elevator).Press("Leave");
        Assert.Equal(lobby, play.Screen.Place);
        // Floors are reached through the lift button even in the row without an elevator; only the
        // lobby's picture differs. Floor 2 is at index 1, hence floor - 1 below.
        for (var floor = 2; floor <= 4; floor++)
        {
            play.Press("lift");
            play.Game.Press(play.Screen.Choices[floor - 1]);
            Assert.Equal($"koridor{floor}", play.Screen.Place);
            Assert.True(Desktop.Art.Backdrops.IsDrawn(play.Screen.Place));
        }
    }

    [Fact]
    public void A_room_shows_what_has_been_built_and_not_what_is_on_order()
    {
        // Music and pool are marked as present but still have 2,000 left to build, so neither may
        // show. The massage room has no such rest and gives the only 1 in spa:01000.
        var play = InTheOffice(hotel =>
        {
            (hotel.spa.status, hotel.lobby.lounge, hotel.lobby.music) = (DepartmentStatus.Working, 1, 1);
            (hotel.spa.massageroom, hotel.spa.massageHealth, hotel.spa.pool, hotel.spa.poolHealth) = (1, 600_000, 1, 1_800_000);
            (hotel.lobby.musicConstruction, hotel.spa.poolConstruction) = (2_000, 2_000);
        }).Press("Leave", "lounge");
        Assert.Equal("lounge:00", play.Screen.Place);
        play.Press("lobby", "lift");
        play.Game.Press(play.Screen.Choices[^1]);
        Assert.Equal("spa:01000", play.Press("spa").Screen.Place);
    }

    /// <summary>
    /// It takes both a guest and an hour of the day: at noon a guest gives lobby:1, while an empty
    /// house at noon or a guest at 23 gives lobby:0.
    /// </summary>
    [Theory, InlineData(12, true, "lobby:1"), InlineData(12, false, "lobby:0"), InlineData(23, true, "lobby:0")]
    public void Somebody_is_seen_in_the_lobby_only_when_guests_are_up(int hour, bool hasGuests, string lobby)
    {
        var play = InTheOffice(hotel =>
        {
            if (!hasGuests) return;
            GrandHotel.BuildRoom(hotel, slot: 1, category: 1);
            // A stay is recorded on both sides: the room counts its guests, and the guest names
            // the room by its number.
            var (room, guest) = (hotel.hotelroom[1], hotel.hotelguests[1]);
            (room.status, room.guests) = (RoomStatus.Occupied, 1);
            (guest.room, guest.country, guest.rich, guest.pretentious, guest.days) = (room.number, 1, 1, 1, 9);
        }, gm => gm.hour = hour);
        Assert.Equal(lobby, play.Press("Leave").Screen.Place);
    }

    [Fact]
    public void A_hungry_candidate_is_fed_at_the_dinner()
    {
        // With a satiety of 100 the candidate could not last through the interview's hours unfed.
        // The dinner lifts it to 1,500, and the scene is still the hotel.
        var play = Play.At(SceneTable.Dolphin, gm => (gm.hour, gm.parHunger) = (9, 100));
        new HotelManager(play).TakeTheJob();
        Assert.Equal((SceneNumber.Dolphin, 1_500), (play.State.scene, play.State.parHunger));
    }

    [Fact]
    public void Whoever_faints_in_accounting_leaves_the_accountant_behind()
    {
        // Energy of 8 is enough to reach the accountant but not for the question, so the portrait
        // is there first and must be gone after the fainting.
        var play = InTheOffice(setUp: gm => gm.parEnergy = 8);
        play.Press("Leave");
        play.Game.Press(play.Screen.Choices.Single(choice => choice.Caption.EndsWith("#223")));
        Assert.NotNull(play.Screen.Portrait);
        play.Press("buh");
        Assert.Equal(("stand", null), (play.Choices, play.Screen.Portrait));
    }

    [Fact]
    public void Whoever_faints_at_the_interview_gets_up_and_begins_anew()
    {
        var play = Play.At(SceneTable.Dolphin, gm => gm.parEnergy = 1).Press("start");
        Assert.Equal("stand", play.Choices);
        // Getting up leads back to the opening choice, not into the middle of the interview.
        Assert.Equal("start start", play.Press("stand").Choices);
    }

    /// <summary>
    /// Either reason is enough alone: a till far below zero without debt, or a full till with
    /// 3,000,000 owed.
    /// </summary>
    [Theory]
    [InlineData(-5_000_000, 0)]
    [InlineData(HotelMoney, 3_000_000)]
    public void An_empty_till_or_an_old_debt_ends_the_job_once(int money, int debt)
    {
        var play = InTheOffice(hotel => (hotel.dolphin.money, hotel.dolphin.vovanDebt) = (money, debt), gm => gm.invMoney = 1_000_000);
        // Asks for far more days than the job can last, so the dismissal has to stop the work by
        // itself.
        new HotelManager(play).WorkDays(120);

        Assert.Equal("Leave", play.Choices);
        Assert.Contains("dolphin398", play.Text);
        // The ending must survive loading, or a reload would give the job back.
        Assert.Equal("Leave", play.Reload().Choices);
        play.Press("Leave");
        // Counted once, although the ending was shown again after the reload. The next visit
        // starts with a new interview.
        Assert.Equal((SceneNumber.Krestovsky, false, 1), (play.State.scene, play.State.dolphinwork, play.State.dolphinfired));
        Assert.Equal("start start", play.Arrive(SceneTable.Dolphin).Choices);
    }

    // ---- What the manager is told

    [Theory]
    [InlineData(10, true, 321), InlineData(10, false, 439)]
    [InlineData(22, true, 320), InlineData(22, false, 438)]
    public void The_reception_says_when_no_plain_room_is_free(int hour, bool isOneFree, int entry)
    {
        var play = InTheOffice(
            hotel =>
            {
                // Turns plain rooms into category 2, all of them or all but the first, so that at
                // most one plain room is left to book.
                foreach (var room in hotel.Rooms.Where(room => room.category == 1).Skip(isOneFree ? 1 : 0)) room.category = 2;
            },
            gm => gm.hour = hour).Press("Leave", "recep", "book");
        Assert.EndsWith($"dolphin{entry}", play.Text.Split('\n')[1]);
        Assert.Equal(isOneFree ? "room lobby" : "lobby", play.Choices);
    }

    [Theory, InlineData(1, true), InlineData(2, false)]
    public void Whoever_looks_for_staff_hears_at_once_that_there_is_no_vacancy(int receptionSize, bool isFull)
    {
        var play = InTheOffice(hotel => hotel.fo.receptionSize = receptionSize).Press("Management", "management_fo", "management_fo_hire_admin");
        // Split into lines so that only an entry of exactly this number counts, not a longer one
        // that begins alike.
        Assert.Equal(isFull, play.Text.Split('\n').Contains("dolphin94"));
        Assert.Equal(isFull, play.Press("hire_1").Text.Split('\n').Contains("dolphin94"));
    }

    [Theory]
    [InlineData(12, "dolphin284", "dolphin436", "dolphin332")]
    [InlineData(3, "dolphin337", "dolphin338", "dolphin430")]
    public void At_night_the_house_is_quiet(int hour, string lounge, string spa, string floor)
    {
        var play = InTheOffice(hotel =>
        {
            (hotel.lobby.lounge, hotel.spa.status, hotel.spa.sauna, hotel.spa.saunaHealth) = (1, DepartmentStatus.Working, 1, 500_000);
            var (room, guest) = (hotel.hotelroom[1], hotel.hotelguests[1]);
            (room.status, room.guests) = (RoomStatus.Occupied, 1);
            (guest.room, guest.country, guest.rich, guest.pretentious, guest.days) = (room.number, 1, 1, 1, 9);
        }, gm => gm.hour = hour).Press("Leave", "lounge");
        Assert.Contains(lounge, play.Text);
        play.Press("lobby", "lift");
        play.Game.Press(play.Screen.Choices[^1]);
        Assert.Contains(spa, play.Press("spa").Text);
        play.Press("lift");
        play.Game.Press(play.Screen.Choices[1]);
        Assert.Contains(floor, play.Text);
        // Nobody has built anything on the third floor
        play.Press("lift");
        // The empty third floor has the same entry by day and by night, unlike the three places
        // before it.
        play.Game.Press(play.Screen.Choices[2]);
        Assert.Contains("dolphin339", play.Text);
    }

    [Theory, InlineData(0, false), InlineData(607_000, true)]
    public void Whoever_asks_about_the_money_hears_what_is_missing(int missing, bool isTold)
    {
        // The month's missing inventory is set directly. The usual answer, dolphin330, comes in
        // both rows; the sum is added only when something is missing, and 607,000 must appear with
        // its 607.
        var play = InTheOffice(hotel => hotel.finance.inventoryThisMonth = missing).Press("Leave");
        play.Game.Press(play.Screen.Choices.Single(choice => choice.Caption.EndsWith("#223")));
        play.Press("buh");
        Assert.Contains("dolphin330", play.Text);
        Assert.Equal(isTold, play.Text.Contains("dolphin440") && play.Text.Contains("607"));
    }

    [Fact]
    public void No_hour_at_the_desk_reads_like_another_until_all_have_been_told()
    {
        // Uses the real texts instead of entry numbers, since only their wording can show whether
        // two hours read alike.
        var play = InTheOffice(outside: new Outside { Texts = Content.Texts, Stored = { ["language"] = 1 } });
        var told = new HashSet<string>();
        // Past midnight, too
        for (var hour = 0; hour < 23; hour++) Assert.True(told.Add(play.Press("hour").Text.Split('\n')[1]), $"hour {hour}");
    }

    // ---- Coming, going, saving

    [Fact]
    public void The_hotel_goes_on_while_the_manager_is_away()
    {
        var play = InTheOffice().Press("Leave");
        play.Game.Press(play.Screen.Choices[^1]);
        // Ten minutes have passed outside and are noted in dolphinTime, the time the hotel still
        // has to live through.
        Assert.Equal((SceneNumber.Krestovsky, 10), (play.State.scene, play.State.dolphinTime));

        // Lengthens the absence without playing it. On arrival the hotel catches up on five days,
        // and the counter returns to 0 so that they are not lived twice.
        play.State.dolphinTime += 5 * Clock.Day;
        Assert.Equal(5, HotelOf(play.Arrive(SceneTable.Dolphin)).dolphin.age);
        Assert.Equal(0, play.State.dolphinTime);
    }

    [Fact]
    public void Whoever_is_taken_to_hospital_leaves_the_hotel_as_it_is()
    {
        // The deposit changes the till first, so the check after the hospital would notice a hotel
        // that had fallen back to an earlier state. A satiety of 5 makes the collapse come soon.
        var play = InTheOffice(setUp: gm => (gm.invMoney, gm.parHunger) = (100_000, 5)).Press("Special", "special_zp", "depo");
        Assert.Equal(HotelMoney + 100_000, HotelOf(play).dolphin.money);
        play.Press("Back", "Back", "Personal", "lit", "lit");
        Assert.Equal(SceneNumber.Hospital, play.State.scene);
        Assert.Equal(HotelMoney + 100_000, HotelOf(play).dolphin.money);
    }

    [Fact]
    public void Whoever_works_on_the_game_can_hurry_the_hotel_and_stays_fresh()
    {
        var play = InTheOffice(setUp: gm => (gm.dorvikmode, gm.parEnergy, gm.parHunger) = (true, 900, 800));
        var day = play.State.day;
        var experience = HotelOf(play).hotelstaff.Sum(person => person.exp);
        // The shortcuts share one name, so they are told apart by caption. The captions are
        // collected beforehand, because the choices are looked up anew for each press.
        var shortcuts = play.Screen.Choices.Where(choice => choice.Name == "cheat").Select(choice => choice.Caption).ToArray();
        foreach (var caption in shortcuts) play.Game.Press(play.Screen.Choices.Single(choice => choice.Caption == caption));

        var hotel = HotelOf(play);
        Assert.Equal((5, 3, "kabinet:5"), (hotel.dolphin.stars, hotel.dolphin.age, play.Screen.Place));
        Assert.True(hotel.hotelstaff.Sum(person => person.exp) >= experience + 2_000_000);
        Assert.Equal((day + 3, 11, 10), (play.State.day, play.State.hour, play.State.minute));
        Assert.Equal((900, 800), (play.State.parEnergy, play.State.parHunger));
    }

    [Fact]
    public void A_damaged_hotel_is_told_and_a_new_one_can_be_had()
    {
        var play = InTheOffice().Arrive(SceneTable.Krestovsky);
        // Spoils one rate in the packed hotel while the player is outside, so the next arrival is
        // what reads it.
        play.State.hotelrates![3] = 2_000_000_000;
        play.Arrive(SceneTable.Dolphin);
        Assert.Equal("game" + Message.DamagedHotel, play.Screen.Dialogs.Single().Text);
        // Six presses are a full interview: two to begin, three answers and one to finish. The
        // till then shows a new hotel.
        play.CloseDialogs().Press("start", "start", "start", "start", "start", "start");
        Assert.Equal(HotelMoney, HotelOf(play).dolphin.money);
    }

    [Fact]
    public void A_press_that_fails_takes_nothing_from_the_hotel()
    {
        var play = InTheOffice(hotel => hotel.dolphin.yourZP = 40_000, gm => gm.invMoney = 7).Press("Special", "special_zp");
        var salary = play.Screen.Find("zp");
        // The replaced button does its real work first and fails afterwards, so the salary has
        // already been paid when the exception comes. PressSafely must undo both the player's
        // 40,000 and the hotel's.
        play.Screen.Choices[0] = salary with
        {
            Press = () =>
            {
                salary.Press();
                throw new InvalidOperationException("a fault of ours");
            },
        };
        play.Game.PressSafely(play.Screen.Choices[0]);
        Assert.Equal((7, 40_000), (play.State.invMoney, HotelOf(play).dolphin.yourZP));
        // The same button, reached again from the office, now pays once: 7 and 40,000 make 40,007.
        play.CloseDialogs().Press("Special", "special_zp", "zp");
        Assert.Equal((40_007, 0), (play.State.invMoney, HotelOf(play).dolphin.yourZP));
    }

    // ---- Stars

    [Fact]
    public void Inspectors_who_have_been_paid_wait_even_for_a_loaded_game()
    {
        var play = InTheOffice(hotel =>
        {
            hotel.lobby.status = DepartmentStatus.Working;
            hotel.staffarea.lockers = 1;
        }).Press("Special", "special_stars");
        Assert.Equal("com_1", play.Choices);
        // The visit is already paid for, so a loaded game must still offer nothing but the
        // inspectors.
        Assert.Equal("com_1", play.Reload().Choices);

        play.Press("com_1");
        // The last figure is what the other three give on average, 230 / 3, without the fraction.
        Assert.Equal(["100", "80", "50", "<b>76</b>"], play.Screen.Table!.Rows.Select(row => row.Cells[1]));
        var hotel = HotelOf(play);
        // The fee of 50,000 has been taken once, in spite of the reload.
        Assert.Equal((1, HotelMoney - 50_000), (hotel.dolphin.stars, hotel.dolphin.money));
    }

    [Fact]
    public void Whoever_collapses_has_not_paid_for_the_inspection()
    {
        // Energy of 60 does not last through the visit to the office, and the fee must not be gone
        // when the player collapses.
        var play = InTheOffice(setUp: gm => gm.parEnergy = 60).Press("Special", "special_stars");
        Assert.Equal("stand", play.Choices);
        Assert.Equal(HotelMoney, HotelOf(play).dolphin.money);
    }

    // ---- A year

    [Fact]
    public void A_year_can_be_managed_with_nothing_but_the_buttons()
    {
        // Seeded dice keep the year the same in each run.
        var play = new Play(dice: TestDice.Fair(3)).StartNew();
        (play.State.hour, play.State.invMoney) = (9, 1_000_000);
        var manager = new HotelManager(play.Arrive(SceneTable.Dolphin)).TakeTheJob();

        for (var i = 0; i < 5; i++) Assert.True(manager.Do("Building", "Building_2", "Building_standart"));
        Assert.True(manager.Do("Building", "Building_0", "Building_staff"));
        Assert.True(manager.Do("Building", "Building_1", "Building_lobby", "lobby_cafe"));
        Assert.True(manager.Do("Management", "management_fb", "management_fb_hire_bar", "hire_1"));
        Assert.True(manager.Do("Management", "management_en", "management_en_outsource", "management_hk_out_2"));
        // Building takes time: the staff rooms must be finished before lockers can be ordered for
        // them, and the lockers before the inspectors come.
        manager.WorkDays(2);
        Assert.True(manager.Do("Building", "Building_0", "Update_staff", "staff_lockers"));
        manager.WorkDays(1);

        Assert.True(manager.Do("Special", "special_stars", "com_1"));
        Assert.Equal(1, HotelOf(play).dolphin.stars);
        Assert.False(manager.Do("Special", "special_stars", "com_1")); // they have only just been here
        manager.WorkDays(14);
        Assert.True(manager.Do("Special", "special_stars", "com_1")); // there is no lift
        Assert.Equal(1, HotelOf(play).dolphin.stars);

        // Twelve times 29 days and the 17 before them make 365, the lower limit for the hotel's
        // age below.
        for (var month = 0; month < 12; month++)
        {
            manager.WorkDays(29);
            manager.PayTheOwner();
            // Called for its saving and its checks: the state must hold the current hotel before
            // it is compared with the loaded one.
            HotelOf(play);
            Assert.Equal(SaveSchema.Write(play.State), SaveSchema.Write(play.Reload().State));
        }
        var hotel = HotelOf(play);
        Assert.True(play.State.dolphinwork);
        Assert.InRange(hotel.dolphin.age, 365, 380);
        Assert.True(hotel.finance.inALL > 1_000_000);
    }
}
