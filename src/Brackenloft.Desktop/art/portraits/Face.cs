namespace Brackenloft.Desktop.Art.PortraitKit;

/// <summary>One part of a portrait: a hat, a beard, a coat. It draws itself onto the figure.</summary>
public delegate void Feature(Figure figure);

/// <summary>Hair has a part behind the head and a part in front of it.</summary>
public sealed record Hairdo(Feature? Behind, Feature? Front);

/// <summary>Head and body in kit units; jaw and chin are shares of half the head's width.</summary>
public sealed record Build(double Width, double Height, double Jaw, double Chin, double Neck, double Shoulders, double Slope = 16)
{
    public static readonly Build Fine = new(60, 86, .66, .22, 23, 60);
    public static readonly Build Soft = new(65, 84, .76, .32, 25, 66, 18);
    public static readonly Build Stout = new(72, 86, .90, .46, 31, 78, 20);
    public static readonly Build Slim = new(61, 94, .68, .30, 27, 65, 18);
    public static readonly Build Even = new(66, 90, .77, .36, 32, 74);
    public static readonly Build Long = new(65, 99, .83, .45, 35, 79);
    public static readonly Build Square = new(67, 84, .93, .53, 40, 82);
    public static readonly Build Broad = new(75, 88, .95, .58, 44, 86, 14);
    public static readonly Build Bent = new(64, 94, .70, .34, 30, 70, 22);
}

/// <summary>What brows and eyes say: inner ends of the brows down (above 0) or up, and how far the eyes are open.</summary>
public sealed record Mood(double Tilt, double Eyes)
{
    public static readonly Mood Calm = new(0, 1);
    public static readonly Mood Kind = new(-1.5, 1.05);
    public static readonly Mood Bright = new(-1.2, 1.2);
    public static readonly Mood Anxious = new(-4, 1.25);
    public static readonly Mood Tired = new(-2, .62);
    public static readonly Mood Sly = new(2, .72);
    public static readonly Mood Stern = new(2.8, .82);
    public static readonly Mood Furious = new(6, .9);
    public static readonly Mood Hurt = new(-5, .55);
}

/// <summary>Everything that makes one person look like nobody else.</summary>
public sealed record Face(string Id, string Skin, string HairColor, string Coat, string Accent = "#B8402C")
{
    public string Shirt { get; init; } = "#E9E0CC";
    public string Back { get; init; } = "#3E5C7C";
    public string BackLight { get; init; } = "#8FB0C4";
    public required Motif Motif { get; init; }

    public Build Build { get; init; } = Build.Even;
    public int Age { get; init; }
    public Mood Mood { get; init; } = Mood.Calm;
    public double Brows { get; init; } = 3.4;
    public double Nose { get; init; } = 1;
    public bool Lashes { get; init; }
    public required Feature Mouth { get; init; }
    public Feature? Mark { get; init; }

    public Hairdo Hair { get; init; } = new(null, null);
    public Feature? Beard { get; init; }
    public Feature? Hat { get; init; }
    public Feature? Glasses { get; init; }

    public required Feature Clothes { get; init; }
    public Feature? Worn { get; init; }
    public Held? Held { get; init; }
}
