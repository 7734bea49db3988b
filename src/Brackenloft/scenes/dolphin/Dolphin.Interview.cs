using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

// How one becomes the manager of the Dolphin, and how one stops being it. Every answer leads to the job; only the owner's reply differs.
public sealed partial class Dolphin
{
    /// <summary>Somebody is wanted here.</summary>
    void OfferInterview()
    {
        Place("lobby");
        Tell(InLobby, 361);
        Menu(quest_1, quest_exit);
    }

    /// <summary>Ask about the job.</summary>
    [Button("start", 272)]
    void quest_1()
    {
        Ask(1, gm.dolphinfired == 0 ? 362 : 382, null, quest_2);
        ChecksOnFoot();
        PortraitOnFoot("varvara");
    }

    /// <summary>Leave it.</summary>
    [Button("start", 273)]
    void quest_exit()
    {
        Spend(10);
        Go(SceneTable.Krestovsky);
    }

    /// <summary>Wait for the owner.</summary>
    [Button("start", 274)]
    void quest_2()
    {
        Ask(5, 363, null, q_1, q_2, q_3);
        Portrait("vovan");
    }

    /// <summary>An honest answer to why one left the last place.</summary>
    [Button("start", 275)]
    void q_1() => AskAboutFountain(364);

    /// <summary>An evasive one.</summary>
    [Button("start", 276)]
    void q_2() => AskAboutFountain(365);

    /// <summary>A joke.</summary>
    [Button("start", 277)]
    void q_3() => AskAboutFountain(366);

    void AskAboutFountain(int reply) => Ask(5, reply, 367, q_4, q_5, q_6);

    /// <summary>Go and look at the fountain.</summary>
    [Button("start", 278)]
    void q_4() => AskAboutMillion(368);

    /// <summary>Make the guest some tea.</summary>
    [Button("start", 279)]
    void q_5() => AskAboutMillion(369);

    /// <summary>Find out who switched it off.</summary>
    [Button("start", 280)]
    void q_6() => AskAboutMillion(370);

    void AskAboutMillion(int reply) => Ask(5, reply, 371, q_7, q_8, q_9);

    /// <summary>Put the first million into rooms.</summary>
    [Button("start", 281)]
    void q_7() => DineWithOwner(372);

    /// <summary>Into people.</summary>
    [Button("start", 282)]
    void q_8() => DineWithOwner(373);

    /// <summary>Put it aside.</summary>
    [Button("start", 283)]
    void q_9() => DineWithOwner(374);

    /// <summary>The trial shift is a long dinner.</summary>
    void DineWithOwner(int reply)
    {
        // Nobody starves at the table
        Feast();
        Ask(323, reply, 375, q_10);
        Feast();
        Portrait("empty");

        void Feast() => (gm.parEnergy, gm.parAlco, gm.parMood, gm.parHunger) = (1_500, 600, 100, 1_200);
    }

    /// <summary>A reply to the last answer, and the next question.</summary>
    void Ask(int minutes, int reply, int? question, params ReadOnlySpan<Action?> answers)
    {
        Spend(minutes);
        Tell(InLobby, reply);
        if (question is { } next) Remark(texts[next]);
        Menu(answers);
    }

    /// <summary>Sit down at the manager's desk.</summary>
    [Button("start", 284)]
    void q_10()
    {
        gm.Feel(hunger: 300);
        TakeOver(Hiring.Hire(gm, game.Dice));
        ShowOffice();
        Portrait("empty");
    }

    // ---- The end of it

    Choice? farewellChoice;

    /// <summary>The only thing left to do in the hotel.</summary>
    Choice farewell => farewellChoice ??= ChoiceOf("Leave", 225, ok);

    /// <summary>The owner takes ten minutes to say it. He is heard when the manager has finished what he was doing.</summary>
    void fuckoffDolphin() => Spend(10);

    void ShowTheDoor()
    {
        Place("lobby");
        Tell(InLobby, 381);
        Portrait("vovan");
        Menu();
        game.Screen.Choices.Add(farewell);
    }

    /// <summary>Take leave of the hotel.</summary>
    void ok()
    {
        gm.dolphinwork = false;
        gm.dolphinfired++;
        house = null;
        Spend(10);
        Go(SceneTable.Krestovsky);
    }
}
