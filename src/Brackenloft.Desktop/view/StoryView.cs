using Brackenloft.Desktop.Art;
using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>The page on which the game is mostly played: text above, the person and the choices below.</summary>
public static class StoryView
{
    const double Left = .03, Right = .75, Top = .05, TextFoot = .535, ChoicesTop = .555, Foot = .95, BoardFoot = .485, BelowBoard = .505, ReportTop = .195;
    const float LeastPortrait = .42f, PortraitBelowPicture = .7f, LeastPlan = .75f, MostBelowReport = .24f;

    public static void Draw(Sheet sheet, Screen screen)
    {
        if (screen.IsReport || screen.Table != null) DrawReport(sheet, screen);
        else if (screen.Board != null) DrawBoard(sheet, screen, screen.Board);
        else if (screen.BarTables.Count > 0) DrawBarShift(sheet, screen);
        else if (screen.Bar != BarLayout.None) DrawBar(sheet, screen);
        else DrawPlace(sheet, screen);
    }

    static void DrawPlace(Sheet sheet, Screen screen)
    {
        var text = sheet.Zone(Left, Right, Top, TextFoot);
        var portrait = sheet.Zone(Left, .222, ChoicesTop, Foot);
        var choices = sheet.Zone(screen.Portrait == null && screen.Plan == null ? Left : .245, Right, ChoicesTop, Foot);
        var log = LogView.HeightOf(sheet, screen.Log, text.Width);
        MoveDown(sheet, screen, ref text, ref choices, log);
        portrait.Top = choices.Top;
        if (screen.Portrait != null)
        {
            // A face below a long text stays upright, and the choices move up to it
            var narrower = Math.Max(0, portrait.Width - portrait.Height);
            portrait.Right -= narrower;
            choices.Left -= narrower;
        }

        LogView.DrawAtFoot(sheet, screen.Log, text);
        text.Bottom -= log;
        TextPanel.DrawUpwards(sheet, screen.Text, text);
        if (screen.Portrait != null) PortraitFrame.Draw(sheet, screen.Portrait, portrait);
        else if (screen.Plan != null) PlanView.Draw(sheet, screen.Plan, portrait);
        ChoiceList.Draw(sheet, screen.Choices, choices);
    }

    /// <summary>The page makes room for a long text, and then for the picture behind it.</summary>
    static void MoveDown(Sheet sheet, Screen screen, ref SKRect text, ref SKRect choices, float log)
    {
        var forText = RoomForText(sheet, screen, text, choices, log);
        text.Bottom += forText;
        choices.Top += forText;
        var forPicture = RoomForPicture(sheet, screen, text, choices, log);
        text.Bottom += forPicture;
        choices.Top += forPicture;
    }

    /// <summary>What a long text takes from the zone below it. No choice may go out of sight for that, nor shrink further than it must.</summary>
    static float RoomForText(Sheet sheet, Screen screen, SKRect text, SKRect choices, float log)
    {
        var lacking = TextPanel.WishedHeight(sheet, screen.Text, text.Width) + log - text.Height;
        if (lacking <= 0) return 0;
        var room = RoomBeside(sheet.SmallSize);
        if (IsEnough(room)) return room;
        var most = RoomBeside(Sheet.SmallestText);
        return IsEnough(most) ? most : room; // a text that scrolls in any case is no reason for tiny captions

        bool IsEnough(float more) => TextPanel.HasRoom(sheet, screen.Text, new SKSize(text.Width, text.Height + more - log));

        float RoomBeside(float captions)
        {
            var kept = ChoiceList.LeastHeight(sheet, screen.Choices, choices, captions);
            if (screen.Portrait != null) kept = Math.Max(kept, choices.Height * LeastPortrait);
            else if (screen.Plan != null) kept = Math.Max(kept, choices.Height * LeastPlan);
            return Math.Clamp(choices.Height - kept, 0, lacking);
        }
    }

    /// <summary>
    /// What the text would cover of the picture, as far as the choices leave room for it: they keep their size and order.
    /// Nor do they move up again under the hand of somebody who presses one of them several times.
    /// </summary>
    static float RoomForPicture(Sheet sheet, Screen screen, SKRect text, SKRect choices, float log)
    {
        if (screen.Plan != null) return 0;
        var covered = sheet.Height * (float)Backdrops.GroundLine(screen.Place) - (text.Bottom - log - TextPanel.WishedHeight(sheet, screen.Text, text.Width));
        var names = string.Join(' ', screen.Choices.Select(choice => choice.Name));
        var wished = Math.Max(covered, sheet.Hand.Lowest.Choices == names ? sheet.Hand.Lowest.Top - choices.Top : 0);
        if (wished <= 0) return 0;
        var kept = ChoiceList.HeightIn(sheet, screen.Choices, choices);
        if (screen.Portrait != null) kept = Math.Max(kept, sheet.Height * (float)(Foot - ChoicesTop) * PortraitBelowPicture);
        var room = Math.Clamp(choices.Height - kept, 0, wished);
        sheet.Hand.Lowest = (names, choices.Top + room);
        return room;
    }

    /// <summary>
    /// Figures, and below them the choices in two columns. When there is much to read, the choices make themselves small,
    /// and then the picture gives way.
    /// </summary>
    static void DrawReport(Sheet sheet, Screen screen)
    {
        var choices = sheet.Zone(Left, Right, ChoicesTop, Foot);
        var report = sheet.Zone(Left, Right, Top, Foot);
        var between = sheet.Height * (float)(ChoicesTop - TextFoot);
        var wished = Math.Min(choices.Height, ChoiceList.WishedHeight(sheet, screen.Choices, choices));
        var least = ChoiceList.LeastHeight(sheet, screen.Choices, choices, sheet.SmallSize);
        var toRead = screen.Table == null
            ? TextPanel.WishedHeight(sheet, screen.Text, report.Width, isReport: true)
            : TableView.WishedHeight(sheet, screen.Text, screen.Table, report.Width);
        var picture = sheet.Height * (float)(ReportTop - Top);
        choices.Top = choices.Bottom - Math.Clamp(report.Height - picture - between - toRead, Math.Min(Math.Min(least, wished), sheet.Height * MostBelowReport), wished);
        report.Bottom = choices.Top - between;

        if (screen.Table == null) TextPanel.DrawUpwards(sheet, screen.Text, report, isReport: true);
        else TableView.Draw(sheet, screen.Text, screen.Table, report);
        ChoiceList.Draw(sheet, screen.Choices, choices, prefersColumns: true);
    }

    /// <summary>The lobby bar while it serves: four tables, with choices and text on the sides that the player prefers.</summary>
    static void DrawBarShift(Sheet sheet, Screen screen)
    {
        BarTablesView.Draw(sheet, screen, sheet.Zone(Left, Right, Top, BoardFoot));
        var areChoicesRight = screen.Bar == BarLayout.ChoicesRight;
        var (left, right) = (sheet.Zone(Left, .385, BelowBoard, Foot), sheet.Zone(.395, Right, BelowBoard, Foot));
        TextPanel.DrawNotes(sheet, screen.Text, areChoicesRight ? left : right);
        ChoiceList.Draw(sheet, screen.Choices, areChoicesRight ? right : left);
    }

    /// <summary>Fields above, a few short choices and the text below.</summary>
    static void DrawBoard(Sheet sheet, Screen screen, Board board)
    {
        BoardView.Draw(sheet, board, sheet.Zone(Left, Right, Top, BoardFoot));
        ChoiceList.Draw(sheet, screen.Choices, sheet.Zone(Left, .27, BelowBoard, Foot));
        TextPanel.DrawNotes(sheet, screen.Text, sheet.Zone(.28, Right, BelowBoard, Foot));
    }

    /// <summary>The lobby bar before and after a shift.</summary>
    static void DrawBar(Sheet sheet, Screen screen)
    {
        var (text, choices) = (sheet.Zone(Left, Right, Top, .55), sheet.Zone(Left, Right, .57, Foot));
        MoveDown(sheet, screen, ref text, ref choices, log: 0);
        TextPanel.DrawUpwards(sheet, screen.Text, text);
        ChoiceList.Draw(sheet, screen.Choices, choices);
    }
}
