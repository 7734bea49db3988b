namespace Brackenloft.Scenes;

// The talk with Vince. Zheglov may be listening, if one has thought of it in time.
public sealed partial class Hollow
{
    const int StrongEnoughForVince = 100;

    bool vinceMet, specCall, vinceOfferedMoney;

    /// <summary>Zheglov's men have carried him out into the street.</summary>
    bool isVinceTakenOut;

    /// <summary>The office once he has left his desk. His stick never gets back into its stand.</summary>
    string Office => $"duploKabinet:0{(vinceHasStick ? 1 : 0)}";

    /// <summary>Questions that have not been asked yet.</summary>
    int questions;

    Action? Call => specCall ? null : press018a149;

    /// <summary>Go in to him.</summary>
    void press018a148()
    {
        vinceMet = true;
        Proceed(1, 367, press018a149, press018a150, press018a151);
        Portrait(vincent.Portrait);
        owl_3_check();
    }

    /// <summary>Dial Zheglov in your pocket.</summary>
    void press018a149()
    {
        specCall = true;
        TalkOnce(press018a149, 0, 368);
    }

    /// <summary>Talk to him.</summary>
    void press018a150() => Proceed(1, 369, press018a152, press018a153, press018a154, Call);

    /// <summary>Attack at once. Only the strongest and quickest get as far as his desk.</summary>
    void press018a151()
    {
        if (gm.parStrength < StrongEnoughForVince || gm.parAgility < StrongEnoughForVince)
        {
            Proceed(1, 371, press018a152, press018a153, press018a154, Call);
            return;
        }
        Proceed(1, 370);
        vincent.Health = 400;
        vinceDefence = 1;
        CatchFire();
        OfferBlowsAtVince();
        ShowEnemy(vincent.Portrait, vincent.MostHealth, vincent.Health);
    }

    // ---- Three questions for a guest

    /// <summary>Say that you have come for Yuri.</summary>
    void press018a152() => OfferQuestions(372);

    /// <summary>Say that you have only questions.</summary>
    void press018a154() => OfferQuestions(374);

    void OfferQuestions(int entry)
    {
        questions = 3;
        Proceed(1, entry, press018a155, press018a156, press018a157, Call);
    }

    /// <summary>Where is Yuri?</summary>
    void press018a155() => Ask(press018a155, 375);

    /// <summary>Whose signature is it?</summary>
    void press018a156() => Ask(press018a156, 376);

    /// <summary>Why paper?</summary>
    void press018a157() => Ask(press018a157, 377);

    void Ask(Action question, int entry)
    {
        TalkOnce(question, 1, entry);
        if (--questions > 0) return;
        Spend(1);
        Continue(379);
        Menu(press018a159, press018a160);
    }

    /// <summary>Get up and fight. Whoever has called nobody is too slow, but then no lamp falls either.</summary>
    void press018a159()
    {
        Spend(1);
        if (specCall)
        {
            startFinalFight(381);
            CatchFire();
            return;
        }
        Show(380);
        Menu();
        vince_action();
        EndTurn(vincent, isFireFirst: true);
    }

    /// <summary>Stay seated: no fight.</summary>
    void press018a160()
    {
        Spend(1);
        vinceHasStick = true;
        Place(Office);
        Show(382);
        if (!specCall)
        {
            Append(384);
            Die();
            return;
        }
        Append(383);
        (gm.parHealth, gm.parMood, gm.parEnergy) = (15, 20, 180);
        Menu(press018a163);
    }

    void Die()
    {
        gm.parHealth = gm.parMood = gm.parEnergy = gm.parHunger = 0;
        Menu(pressRestart);
    }

    // ---- His proposal

    /// <summary>Ask what he wants from you.</summary>
    void press018a153() => Proceed(1, 373, press018a158, Call);

    /// <summary>Let him go on.</summary>
    void press018a158() => Proceed(1, 378, press018a161, press018a162);

    /// <summary>Hear the proposal.</summary>
    void press018a161()
    {
        vinceOfferedMoney = true;
        Proceed(3, 414, money_1, money_2);
    }

    /// <summary>Take the envelope. That is the end.</summary>
    [Button("money_1", 177)]
    void money_1()
    {
        Place(Office);
        Show(415);
        if (specCall) Append(502);
        Append(503);
        Die();
        Portrait("empty");
    }

    /// <summary>Push the envelope back.</summary>
    [Button("money_2", 178)]
    void money_2()
    {
        CatchFire();
        Spend(1);
        BreakOffTalk(416, 417);
    }

    /// <summary>Get up and fight without hearing it.</summary>
    void press018a162()
    {
        CatchFire();
        BreakOffTalk(412, 413);
    }

    /// <summary>Zheglov's voice in the pocket distracts him; otherwise he has his guard up.</summary>
    void BreakOffTalk(int entryWithCall, int entry)
    {
        startFinalFight(specCall ? entryWithCall : entry);
        vinceDefence = specCall ? 1 : 2;
    }

    // ---- After Zheglov has come

    /// <summary>Open your eyes.</summary>
    void press018a163()
    {
        Spend(1);
        if (gasSystemActive)
        {
            fire = 101;
            Portrait("empty");
            Show(386);
            Menu();
            OfferOffice();
        }
        else
        {
            Show(385);
            Menu(press018a164, press018a165);
        }
        EndTurn();
    }

    /// <summary>Pick up the stick: Vince will not see a court.</summary>
    void press018a164()
    {
        (gm.qOwlVinceAlive, gm.qOwlVinceCatched) = (false, false);
        Decide(60, 387);
    }

    /// <summary>Pick up the handcuffs.</summary>
    void press018a165()
    {
        gm.qOwlVinceCatched = true;
        Decide(40, 388);
    }

    void Decide(int seconds, int entry)
    {
        life3(1, seconds);
        vincent.Health = 0;
        isVinceTakenOut = true;
        Show(entry);
        Menu();
        OfferOffice();
        Portrait("empty");
        EndTurn();
    }
}
