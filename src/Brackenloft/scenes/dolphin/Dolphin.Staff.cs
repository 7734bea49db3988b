/*
 * Fills the hotel menu's staff pages and carries out what is chosen there. The Offer methods draw
 * the lists from the current hotel, and each button keeps the person, slot, vacancy or group it
 * was drawn for until it is pressed. Looking at cards and changing wages takes no time here, while
 * hiring, dismissal, promotion and training spend minutes in which the hotel goes on living. What
 * was true when a list was drawn may therefore have changed, so the order of checking, spending
 * time and acting matters in each handler. Those four run Checks last, once the result is on the
 * screen.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

// People: hiring them, paying them, promoting and training them, letting them go.
public sealed partial class Dolphin
{
    const int SomeTime = 15, NoVacancy = 94, HiringPage = 95;

    // ---- Hiring

    void OfferVacancies()
    {
        // The current menulevel selects the vacancies, so it must be set before this is called.
        foreach (var vacancy in Vacancy.OfferedOn(menulevel, hotel)) Offer(vacancy.Button, vacancy.Caption, () => Invite(vacancy));
    }

    /// <summary>Three candidates for a post introduce themselves.</summary>
    void Invite(Vacancy vacancy)
    {
        var recruiting = new Recruiting(hotel);
        recruiting.Invite(vacancy);
        menulevel = vacancy.Key;
        Menu();
        for (var i = 0; i < Recruiting.Candidates; i++)
        {
            // The lambda needs its own copy. A for loop has a single i, so all the buttons would
            // otherwise pass its final value, one past the last candidate.
            var number = i;
            var name = StaffNames.Of(hotel.hotelstaff[Recruiting.FirstCandidate + i]);
            Offer($"hire_{i + 1}", 139, () => Hire(recruiting, vacancy, number), about: name);
        }
        Offer(Back);
        // Said before a quarter of an hour is lost on it
        ShowUnder(HiringPage, vacancy.IsOpen(hotel) ? "" : texts[NoVacancy]);
    }

    /// <summary>
    /// The quarter of an hour passes before recruit decides, so a post filled meanwhile is refused.
    /// Back is called only after success.
    /// </summary>
    void Hire(Recruiting recruiting, Vacancy vacancy, int number)
    {
        const int hired = 93;
        Spend(SomeTime);
        var isHired = recruiting.recruit(number, vacancy);
        if (isHired) Back();
        ShowUnder(HiringPage, texts[isHired ? hired : NoVacancy]);
        Checks();
    }

    // ---- Personnel

    void OfferPersonnel()
    {
        hotel.CountSpecialist();
        OfferPages("management_hr_salaries", "management_hr_promote");
        // With hrSpec at 0 only wages, promotions and vacancies can be reached from here.
        if (hotel.dolphin.hrSpec > 0) OfferPages("management_hr_fire", "management_hr_training");
        OfferVacancies();
    }

    void OfferWages()
    {
        foreach (var (slot, person) in hotel.Payroll) Offer("wage", 104, () => wage(slot), about: StaffNames.Of(person));
    }

    /// <summary>The card of an employee: wage, plans and complaints.</summary>
    void wage(int slot)
    {
        report.information_0(119);
        ShowCard(hotel.hotelstaff[slot], isFrank: true);
        OfferRaise(slot, back: "management_hr");
    }

    /// <summary>
    /// The buttons keep the slot, not the person, so ChangeWage looks up whoever holds it when
    /// pressed.
    /// </summary>
    void OfferRaise(int slot, string back)
    {
        Menu();
        Offer("up", 141, () => ChangeWage(slot, Wages.Raise, 139, isFrank: true));
        Offer("mid", 142, () => ChangeWage(slot, Wages.Standardize, 140));
        Offer("low", 143, () => ChangeWage(slot, Wages.Lower, 141));
        OfferBack(() => Turn(back));
    }

    /// <summary>
    /// The change comes before the card is drawn, so the card shows the new salary. The same three
    /// choices follow again, so wages can be changed repeatedly.
    /// </summary>
    void ChangeWage(int slot, Action<Staff> change, int entry, bool isFrank = false)
    {
        var person = hotel.hotelstaff[slot];
        change(person);
        report.information_0(119);
        Remark(texts[entry]);
        ShowCard(person, isFrank);
        OfferRaise(slot, back: "management_hr_salaries");
    }

    /// <param name="isFrank">Whoever got no raise tells no complaints, and only a good personnel specialist sees his mood.</param>
    void ShowCard(Staff person, bool isFrank)
    {
        var words = report.HotelWords;
        Remark($"<b>{StaffNames.Of(person)}</b>");
        Remark(words.JobTitle(person.duty));
        Remark(words.level_text(person.duty, person.level));
        Remark($"{serv[387]} – {report.Rubles(person.salary)}");
        if (person.leaveTime <= Staff.Notice) Remark($"<bad>{Words.Join(serv[388], words.time_converter(person.leaveTime))}</bad>");
        Remark(serv[389], words.time_converter(person.workTime));
        Remark(serv[390], words.time_converter(person.workTimeTotal));
        if (isFrank || hotel.dolphin.SeesMoods) Remark($"{serv[386]} – {person.motivation} %");
        if (!isFrank) return;
        foreach (var remark in person.log) Remark(serv[remark]);
    }

    // ---- Dismissal

    /// <summary>Everybody but the first receptionist, who belongs to the house.</summary>
    void OfferDismissals()
    {
        foreach (var (_, person) in hotel.Payroll.Where(place => place.Slot > 0))
        {
            // Worked out once per button, so the price shown is also the sum that fire checks and
            // takes.
            var severance = Wages.Severance(hotel, person);
            Offer("fire", 140, () => fire(person, severance), severance, about: StaffNames.Of(person));
        }
    }

    /// <summary>
    /// Checking, paying and leaving all come before any time passes, so the money can't shrink in
    /// between. Having exactly the severance is enough, and a refusal costs no time.
    /// </summary>
    void fire(Staff person, int severance)
    {
        const int dismissals = 118, dismissed = 137, noMoney = 138;
        if (hotel.dolphin.money < severance)
        {
            ShowUnder(dismissals, texts[noMoney]);
            return;
        }
        hotel.dolphin.money -= severance;
        person.Leave();
        Spend(SomeTime);
        buttons();
        ShowUnder(dismissals, texts[dismissed]);
        Checks();
    }

    // ---- Promotion

    void OfferPromotions()
    {
        foreach (var person in new Promotions(hotel).Promotable) Offer("promotion", 144, () => promotion(person), about: StaffNames.Of(person));
    }

    void promotion(Staff person)
    {
        Spend(SomeTime);
        // Created after the time is spent, so that the career is judged by the hotel as it is now.
        var promotions = new Promotions(hotel);
        // Meanwhile he may have left, or the post may have gone to somebody else
        if (promotions.CareerOf(person) is { } career)
        {
            promotions.promotion(person, career);
            ShowUnder(headline: 1, texts[career.Entry]);
        }
        else ShowWith(texts[NoVacancy]);
        buttons();
        Checks();
    }

    // ---- Training

    void OfferTrainings()
    {
        foreach (var group in TrainingGroup.All.Where(group => group.Exists(hotel))) Offer("train_service", 144 + group.Number, () => train_types(group));
    }

    const int TrainingPage = 148;

    /// <summary>
    /// While the cooldown runs, only the time left is shown and the menu stays as it was.
    /// </summary>
    void train_types(TrainingGroup group)
    {
        if (hotel.dolphin.trainCooldown > 0)
        {
            ShowUnder(TrainingPage, Words.Join(texts[146], report.HotelWords.time_converter(hotel.dolphin.trainCooldown)));
            return;
        }
        Menu();
        foreach (var offer in new Training(hotel).Offers()) Offer("type", 153 + offer.Program, () => training(group, offer), offer.Price);
        OfferBack(() => Visit("management_hr_training"));
    }

    void training(TrainingGroup group, TrainingOffer offer)
    {
        if (hotel.dolphin.money < offer.Price)
        {
            ShowUnder(TrainingPage, texts[147]);
            return;
        }
        // False means that the manager lost his post in the meantime, and then no lesson may be
        // held.
        if (!time.Spend(Training.Minutes)) return;
        var lessons = new Training(hotel).Teach(group, offer);
        report.information_0(TrainingPage);
        // Each program has nine consecutive texts, one per group, with both numbers counted from
        // 1: program 2 with group 3 gives 149 + 9 + 2 = 160.
        Remark(texts[149 + 9 * (offer.Program - 1) + group.Number - 1]);
        foreach (var lesson in lessons)
            Remark(StaffNames.Of(lesson.Staff), texts[lesson.Remark], lesson.HasRisen ? $"<good>{texts[201]}</good>" : "");
        Menu();
        OfferBack(() => Visit("management_hr_training"));
        Checks();
    }
}
