/*
 * Holds the fixed table of characters, each one a Face that combines an id, colours, a build and a
 * mood with features from the kit. The features are methods named without a call, so a row only
 * stores which ones to use; they run later, when a portrait is painted and a Figure is passed to
 * them, as Body.Draw does with Clothes. Four groups of rows are joined into All, and Ksusha serves
 * as the base for several rows of the docks. The static usings let rows name features bare, which
 * works only while no two of those classes offer the same name.
 */
namespace Brackenloft.Desktop.Art.PortraitKit;

using static Beards;
using static Clothes;
using static Glasses;
using static Hairdos;
using static Hats;
using static Knitwear;
using static Motifs;
using static Mouths;
using static Patterns;
using static Props;
using static SoftClothes;
using static Tools;
using static Trinkets;

/// <summary>
/// Everybody one can talk to, place by place. Colours after the id: skin, hair, coat, accent. People of one place never share a background hue.
/// Somebody new is a row here, made of features of the kit; <see cref="Face"/> tells what there is to choose.
/// </summary>
public static class Cast
{
    /// <summary>
    /// Built once, when the class is first initialised: each group is run in turn and its rows are
    /// copied in, so the order is streets, offices, docks, then the owl case, and within a group
    /// the order of the rows. Later readers get the same Face objects again. A new group has to be
    /// spread in here as well, or its people never reach the list. Ids are not compared while the
    /// list is built, so a repeated id would simply give two entries; a row made from another with
    /// "with" therefore needs an Id of its own.
    /// </summary>
    public static readonly IReadOnlyList<Face> All = [.. Streets(), .. Offices(), .. Docks(), .. OwlCase()];

    /// <summary>
    /// What a colour paints depends on the garment. For yuri, Coat uses the accent "#E5DBC2" for
    /// the wedge at the neck, and oldman gets the same treatment because Greatcoat starts by
    /// calling Coat. The priest and crazyman rows stop after the coat colour; that suits Cassock
    /// and MisbuttonedRaincoat, which do not read the accent, but moving either man into a Suit
    /// would bring it into play as the tie. Build and Mood accept a named preset or numbers of
    /// their own, as the priest has for both. Properties a row does not mention keep the defaults
    /// of Face.
    /// </summary>
    static IEnumerable<Face> Streets() =>
    [
        // Nevsky: bookshop, burgers, wonders
        new("alexander", "#E2B08C", "#8A6A4E", "#6E7A45", "#C98A2B") { Build = Build.Slim, Age = 1, Mood = Mood.Kind, Nose = 1.2,
            Hair = Mop, Glasses = ReadingGlasses, Mouth = Smile,
            Clothes = Cardigan, Worn = PencilInHair, Held = Book, Motif = Books, Back = "#7E5230", BackLight = "#B98552" },
        new("daria", "#F2C4A0", "#7A3E28", "#F1E6CF", "#B8402C") { Build = Build.Fine, Mood = Mood.Bright, Brows = 2.8, Nose = .8, Lashes = true,
            Hair = Tail, Hat = Visor, Mouth = Grin, Mark = Freckles,
            Clothes = PoloShirt, Worn = PenBehindEar, Motif = Tiles, Back = "#B9503A", BackLight = "#DD8462" },
        new("erlan", "#D6A078", "#1E1B22", "#DDE4E2", "#A33629") { Build = Build.Stout, Mood = Mood.Bright, Brows = 4.6,
            Hair = Quiff, Mouth = Talking,
            Clothes = ShirtAndTie, Worn = Mustard, Motif = Rays, Back = "#4E7A4C", BackLight = "#7FA66E" },
        new("uliban", "#C58F68", "#2B1E2C", "#F0E6D2", "#1F6F78") { Build = Build.Slim, Mood = new(-3, 1.1), Nose = 1.25,
            Hair = Curly, Beard = Curled, Mouth = Grin,
            Clothes = PeacockWaistcoat, Motif = Stars, Back = "#5B3D73", BackLight = "#A586B5" },
        new("yuri", "#F4CDB0", "#D9B878", "#39506B", "#E5DBC2") { Build = Build.Slim, Mood = Mood.Anxious, Brows = 2.8, Nose = .95,
            Hair = SideParting, Mouth = Flat,
            Clothes = Coat, Held = PaperCup, Motif = City, Back = "#4A7396", BackLight = "#A5C4D6" },

        // Hostel
        new("admin_teremok", "#E8B996", "#A9A7B2", "#6E4B74", "#F0C25E") { Build = Build.Soft, Age = 2, Mood = Mood.Stern,
            Hair = Bun, Glasses = SquareGlasses, Mouth = Sour,
            Clothes = Cardigan, Held = Knitting, Motif = Keys, Back = "#8A5A5E", BackLight = "#BF9188" },

        // Vosstaniya
        new("oldman", "#DDA988", "#C9C7BE", "#4E5148", "#6E5A44") { Build = Build.Bent, Age = 2, Mood = new(0, .7), Brows = 5, Nose = 1.35,
            Hair = Balding, Hat = FlatCap, Beard = FullBeard, Mouth = Flat,
            Clothes = Greatcoat, Held = StringBag, Motif = Arch, Back = "#4F7F86", BackLight = "#A9C4BC" },
        new("barista", "#F0BE98", "#A8482C", "#E5DBC2", "#2F6F69") { Build = Build.Slim, Mood = Mood.Kind, Brows = 3.2, Nose = .95,
            Hair = Mop, Glasses = RoundGlasses, Mouth = Smile, Shirt = "#F4EAD8",
            Clothes = FernApron, Held = Cup, Motif = Shelf, Back = "#D99A3A", BackLight = "#F6CF80" },
        new("gopnik_1", "#E8B08E", "#5A4838", "#2B5C8A", "#22303F") { Build = Build.Square, Mood = new(3, .75), Brows = 4.6, Nose = 1.2,
            Hair = Buzz, Hat = Beanie, Beard = Stubble, Mouth = Grin, Shirt = "#F1ECDF",
            Clothes = Tracksuit, Held = Seeds, Motif = City, Back = "#C5583C", BackLight = "#E88A5C" },
        new("weapon_seller_battery", "#E6B793", "#6E5A48", "#A8763A", "#5A2F2A") { Build = Build.Long, Age = 1, Mood = Mood.Anxious,
            Hair = Balding, Glasses = SquareGlasses, Beard = Moustache, Mouth = Flat,
            Clothes = Cardigan, Held = PlasteredHand, Motif = Pegboard, Back = "#55734A", BackLight = "#8FAA78" },

        // Vasilievsky: polyclinic, the Burrow, art school
        new("admin_poly", "#EBC0A0", "#B9B2AC", "#E6E9E2", "#3F8F88") { Build = Build.Stout, Age = 2, Mood = Mood.Stern,
            Hair = Perm, Hat = NursesCap, Mouth = Sour,
            Clothes = Tunic, Held = Stamp, Motif = Hatch, Back = "#4F8A78", BackLight = "#9CC5B2" },
        new("bartender_fox", "#F0BC96", "#B5502A", "#E3DCC8", "#2B3A44") { Build = Build.Even, Mood = Mood.Sly, Brows = 4.2, Nose = 1.1,
            Hair = SlickBack, Beard = ShortBeard, Mouth = Smirk,
            Clothes = Braces, Held = Glass, Motif = Shelf, Back = "#5C2F3C", BackLight = "#96525A" },
        new("student", "#F2C8A8", "#3A2A34", "#E9D9B8", "#3E6E96") { Build = Build.Fine, Mood = Mood.Bright, Brows = 3, Nose = .85, Lashes = true,
            Hair = Bob, Hat = Beret, Mouth = Smirk,
            Clothes = PaintedDungarees, Held = Paintbrushes, Motif = Disc, Back = "#D9A03E", BackLight = "#F3D590" },

        // Petrogradskaya: clinic, church, game club
        new("abdul", "#B67E58", "#1E1B22", "#E8E2D2", "#7A4A2C") { Build = Build.Even, Age = 1, Brows = 4.6, Nose = 1.3,
            Hair = Crop, Glasses = SquareGlasses, Beard = ShortBeard, Mouth = Flat,
            Clothes = Waistcoat, Held = Chalk, Motif = Geometry, Back = "#2F5B48", BackLight = "#7FA893" },
        new("admin_clinic", "#F2C6A6", "#5A3226", "#F0EFE8", "#3F9AA0") { Build = Build.Fine, Mood = Mood.Sly, Brows = 2.6, Nose = .85, Lashes = true,
            Hair = Beehive, Mouth = Lips, Mark = Mole,
            Clothes = Tunic, Held = PriceList, Motif = Window, Back = "#3D97A5", BackLight = "#9AD0D0" },
        new("nikki", "#EBC09A", "#17161F", "#2A2733", "#C7CCD2") { Build = Build.Fine, Mood = Mood.Sly, Brows = 2.8, Nose = .8, Lashes = true,
            Hair = StraightFringe, Mouth = Smirk,
            Clothes = LeatherJacket, Worn = Earrings, Held = Cards, Motif = Suits, Back = "#5A3F7E", BackLight = "#8E72B0" },
        new("priest", "#E2AE8A", "#6B4A34", "#232A3A") { Build = new(66, 92, .74, .30, 30, 80, 14), Age = 1, Mood = new(-2, .9), Brows = 4.2, Nose = 1.3,
            Hair = Balding, Hat = Klobuk, Beard = LongBeard, Mouth = Flat,
            Clothes = Cassock, Motif = Arch, Back = "#8E3A2E", BackLight = "#E0A43C" },
        new("vasek", "#F0C09C", "#6A4A30", "#3F7A6A", "#E9C15A") { Build = Build.Slim, Mood = Mood.Bright,
            Hair = Mop, Hat = Headset, Mouth = Smile,
            Clothes = Jumper, Motif = Chessboard, Back = "#2E5590", BackLight = "#4E78B4" },
        new("crazyman", "#D8B49C", "#8C8E90", "#7C868A") { Build = Build.Long, Age = 2, Mood = new(-1, 1.4), Brows = 5, Nose = 1.3,
            Hair = Wild, Beard = Stubble, Mouth = Talking,
            Clothes = MisbuttonedRaincoat, Motif = Tallies, Back = "#4A4E54", BackLight = "#82878C" },
    ];

    /// <summary>
    /// Check the garment's method before changing a colour here, since the accent moves about. In
    /// vadim_mgr_bank's Suit it is the tie; in alexey_mgr_silver's ThreePiece it is the waistcoat,
    /// with darker tones of it for the left half and the bow tie; on policeman_armory's Uniform it
    /// is the shoulder boards, while the tie is always ink and the collar a lighter coat colour.
    /// Both people in Doctor wear it as the wedge under a pale coat. Shirt matters only to garments
    /// that read it: Suit and ThreePiece do, Uniform and Doctor do not, so setting it on those two
    /// changes nothing in the clothes.
    /// </summary>
    static IEnumerable<Face> Offices() =>
    [
        // Silver Palace
        new("admin_silver", "#F2C6A4", "#2E2428", "#3C4A62", "#7FC4C0") { Build = Build.Fine, Brows = 2.6, Nose = .8, Lashes = true,
            Hair = Bun, Mouth = Smile,
            Clothes = Blouse, Worn = Brooch, Motif = Arch, Back = "#5E7E9E", BackLight = "#A9C2D4" },
        new("alexey_mgr_silver", "#E6B48E", "#3A2A24", "#20262F", "#8A8F98") { Build = Build.Long, Mood = Mood.Kind,
            Hair = SideParting, Mouth = Smile, Shirt = "#F4EFE4",
            Clothes = ThreePiece, Motif = Scales, Back = "#6E2A38", BackLight = "#94485A" },
        new("ludmila_buh_silver", "#EBBB9A", "#8E4A34", "#4E6A5A", "#D9B45A") { Build = Build.Soft, Age = 1, Mood = Mood.Stern, Brows = 3, Lashes = true,
            Hair = Perm, Glasses = TwoPairs, Mouth = PaleLips,
            Clothes = BowBlouse, Held = Banknotes, Motif = Graph, Back = "#A9762E", BackLight = "#D9AC62" },

        // Banks and the Centropole restaurant
        new("blondie_bank", "#F4C8A6", "#EDE0B4", "#7C2F45", "#7FC4C0") { Build = Build.Fine, Mood = new(-1, 1.2), Brows = 2.4, Nose = .8, Lashes = true,
            Hair = Bob, Mouth = Lips,
            Clothes = Blouse, Worn = NameTag, Motif = Blinds, Back = "#3E5C7C", BackLight = "#8FB0C4" },
        new("host_centropole", "#C68C66", "#2A1A20", "#5A1F34", "#D9A441") { Build = Build.Fine, Mood = Mood.Kind, Brows = 2.8, Nose = .9, Lashes = true,
            Hair = Beehive, Mouth = PaleLips,
            Clothes = DinnerJacket, Worn = Earrings, Held = GuestBook, Motif = Curtain, Back = "#8E2F3A", BackLight = "#B8505A" },
        new("kassir_bank", "#EFC2A0", "#6A4630", "#F0E8D8", "#3F6A5A") { Build = Build.Soft, Age = 1, Mood = Mood.Tired, Brows = 3,
            Hair = Pixie, Glasses = CatEyeGlasses, Mouth = Flat,
            Clothes = BowBlouse, Held = Banknotes, Motif = Hatch, Back = "#4B7A58", BackLight = "#93B594" },
        new("vadim_mgr_bank", "#E8B892", "#4A3426", "#33405A", "#C98A2B") { Build = Build.Square, Mood = Mood.Bright,
            Hair = Quiff, Mouth = Grin,
            Clothes = Suit, Worn = NameTag, Motif = Graph, Back = "#B9832E", BackLight = "#E3B766" },

        // Job centre, estate agent, pawnshop
        new("admin_cz", "#EBB896", "#A8744A", "#7A4A44", "#5E8A84") { Build = Build.Stout, Age = 1, Mood = Mood.Kind,
            Hair = Perm, Mouth = Smile,
            Clothes = Shawl, Held = WarmBuns, Motif = Window, Back = "#C08A3E", BackLight = "#E9C27C" },
        new("albert", "#E9BC98", "#1F1D26", "#7C8FA6", "#C5583C") { Build = Build.Long, Mood = Mood.Bright,
            Hair = SlickBack, Glasses = DarkGlasses, Mouth = Grin,
            Clothes = Suit, Held = HouseKeys, Motif = City, Back = "#3F85A8", BackLight = "#7FB6CC" },
        new("sidorovich", "#DDAA88", "#B5B0A6", "#E2D8C0", "#4A5A3A") { Build = Build.Broad, Age = 2, Mood = Mood.Sly, Brows = 5, Nose = 1.35,
            Hair = Balding, Glasses = ReadingGlasses, Beard = Curled, Mouth = Flat,
            Clothes = Waistcoat, Held = Magnifier, Motif = Clocks, Back = "#553A5C", BackLight = "#8C6C90" },

        // Police
        new("policeman_armory", "#E0AA88", "#5A4A40", "#5E7486", "#2F3D4E") { Build = Build.Broad, Age = 1, Mood = Mood.Stern, Brows = 4.6, Nose = 1.2,
            Hair = Buzz, Hat = PeakedCap, Beard = Moustache, Mouth = Flat,
            Clothes = Uniform, Held = Ledger, Motif = Lockers, Back = "#62703E", BackLight = "#8F9C62" },
        new("zheglov", "#DDA482", "#3A363A", "#8E8468", "#5A2F2A") { Build = Build.Long, Age = 2, Mood = new(1.5, .7), Brows = 5, Nose = 1.3,
            Hair = SideParting, Beard = Moustache, Mouth = Flat,
            Clothes = Raincoat, Worn = Cigarette, Held = Folder, Motif = Disc, Back = "#22364E", BackLight = "#E0A43C" },

        // Fitness club and the burger chain's office
        new("alisa_admin_fitness", "#F0BE98", "#D9A24A", "#E9604A", "#F4EAD8") { Build = Build.Fine, Mood = Mood.Bright, Brows = 2.8, Nose = .85, Lashes = true,
            Hair = Tail, Mouth = Smile,
            Clothes = Tracksuit, Worn = Whistle, Motif = Slant, Back = "#2F968E", BackLight = "#5FBDB0" },
        new("doctor_fitness", "#E4B08C", "#9A8A78", "#F0EEE4", "#C5583C") { Build = Build.Broad, Age = 1, Mood = Mood.Kind,
            Hair = Balding, Beard = Goatee, Mouth = Smile,
            Clothes = Doctor, Held = Pie, Motif = Lockers, Back = "#C97A35", BackLight = "#E8A966" },
        new("examinator_bk", "#E6C0A4", "#2A2A30", "#3A3F4A", "#8A2F2A") { Build = Build.Long, Age = 1, Mood = Mood.Stern, Brows = 3, Nose = 1.1,
            Hair = Crop, Glasses = RoundGlasses, Mouth = Sour,
            Clothes = Suit, Held = Stopwatch, Motif = Blinds, Back = "#4A5A86", BackLight = "#7686AE" },
        new("kadr_bk", "#D9A27A", "#3A1F1C", "#E9C15A", "#B8402C") { Build = Build.Soft, Mood = Mood.Kind, Brows = 3.2, Lashes = true,
            Hair = Curly, Mouth = Lips,
            Clothes = PoloShirt, Worn = Lanyard, Held = SqueezeBun, Motif = Diamonds, Back = "#A8486A", BackLight = "#CE7C94" },

        // Hospital and cell
        new("doctor", "#D9A27C", "#2A2026", "#EDEBE0", "#4F8F97") { Build = Build.Slim, Age = 1, Mood = Mood.Tired, Brows = 3, Nose = 1.05, Lashes = true,
            Hair = Bun, Mouth = Flat,
            Clothes = Doctor, Worn = Pens, Motif = Window, Back = "#2F7F78", BackLight = "#8CC4B4" },
        new("slim", "#E2B696", "#5A4638", "#7A8A6A", "#C9C2A8") { Build = new(56, 100, .62, .26, 24, 56, 22), Mood = Mood.Sly, Nose = 1.4,
            Hair = Buzz, Beard = Goatee, Mouth = Smirk,
            Clothes = Singlet, Motif = Bars, Back = "#5A6470", BackLight = "#98A2A8" },
    ];

    /// <summary>
    /// The ksusha rows are one person in four states. Each "with" copies the base and replaces just
    /// the properties it names: ksusha_2 gets other hair but keeps the scarf, jacket and ladle,
    /// while ksusha_beaten keeps the plait and changes mood, mouth, mark and background. Whatever a
    /// state should not inherit must be named in its row. The same keyword on a build, as in emil's
    /// Square with Shoulders 74, makes a changed copy and leaves the preset as it was for others
    /// who use it. In worker_port's HiVis the accent is the vest and the coat colour shows around
    /// it.
    /// </summary>
    static IEnumerable<Face> Docks() =>
    [
        // The Bosun
        new("ivanich", "#DDA080", "#D2CFC4", "#EFE9DA", "#2F4F7A") { Build = Build.Broad, Age = 2, Brows = 5.4, Nose = 1.4,
            Hair = Balding, Beard = Walrus, Mouth = Flat,
            Clothes = Stripes, Worn = Towel, Motif = Porthole, Back = "#2F6F69", BackLight = "#8FB9A8" },
        new("informator_1", "#D8A484", "#7E746A", "#574A44", "#5E6E5A") { Build = Build.Bent, Age = 2, Mood = Mood.Sly, Brows = 4.2, Nose = 1.3,
            Hair = Balding, Hat = FlatCap, Beard = Stubble, Mouth = Smirk,
            Clothes = Rollneck, Held = Glass, Motif = Barometer, Back = "#5A5078", BackLight = "#A59CBC" },

        // Port and its canteen
        new("worker_port", "#D09470", "#7A5A3E", "#3A4F66", "#E07A2E") { Build = Build.Broad, Age = 1, Mood = Mood.Kind, Brows = 4.6, Nose = 1.3,
            Hair = Buzz, Hat = HardHat, Beard = FullBeard, Mouth = Smile,
            Clothes = HiVis, Held = BottlePost, Motif = Crane, Back = "#3F6C8C", BackLight = "#86AABF" },
        Ksusha,
        Ksusha with { Id = "ksusha_2", Hair = Pixie, Mood = Mood.Kind, Mouth = Smile, Motif = Waves, Back = "#3E7F8E", BackLight = "#7FB5BA" },
        Ksusha with { Id = "ksusha_beaten", Mood = Mood.Hurt, Mouth = Sour, Mark = Bruised, Motif = Rain, Back = "#4A5068", BackLight = "#7F88A0" },
        Ksusha with { Id = "ksusha_evil", Mood = Mood.Furious, Mouth = Snarl, Motif = Rays, Back = "#6E1F24", BackLight = "#A33A34" },

        // The Foam, the shelter of boxers, and a canteen with an unreadable name
        new("emil", "#C88E68", "#2A2024", "#E2DCCB", "#B8402C") { Build = Build.Square with { Shoulders = 74 }, Age = 1, Mood = Mood.Stern, Brows = 4.4, Nose = 1.45,
            Hair = Crop, Hat = SweatBand, Mouth = Flat, Mark = Scar,
            Clothes = Singlet, Held = TapedFist, Motif = Ropes, Back = "#8E4A38", BackLight = "#C98A6A" },
        new("jellow", "#EBBE9C", "#7A4E30", "#E9B82E", "#2F5F7A") { Build = Build.Slim, Age = 1, Mood = Mood.Tired, Nose = 1.25,
            Hair = Balding, Hat = Souwester, Beard = Goatee, Mouth = Smile,
            Clothes = Raincoat, Motif = Notes, Back = "#35588A", BackLight = "#6E90B8" },
        new("serega", "#E9B48E", "#4A3020", "#F0ECE0", "#3E6E96") { Build = Build.Stout, Mood = Mood.Bright, Brows = 4.4,
            Hair = Buzz, Hat = ChefHat, Beard = Moustache, Mouth = Grin,
            Clothes = ChefJacket, Held = RollingPin, Motif = Diamonds, Back = "#4C8A6E", BackLight = "#7FB394" },

        // The Dolphin
        new("buh_dolphin", "#E9C0A2", "#8E8A9A", "#6A3F58", "#B9853A") { Build = Build.Soft, Age = 2, Mood = Mood.Kind,
            Hair = Bun, Glasses = CatEyeGlasses, Mouth = PaleLips,
            Clothes = BowBlouse, Held = Abacus, Motif = Books, Back = "#6E7A3E", BackLight = "#A3AC6E" },
        new("varvara", "#F4C6A2", "#B5602E", "#F0E8D6", "#2F5F8A") { Build = Build.Fine, Mood = Mood.Kind, Brows = 2.8, Nose = .85, Lashes = true,
            Hair = Plait, Mouth = Smile, Mark = Freckles,
            Clothes = Stripes, Worn = KeyOnNeck, Motif = Waves, Back = "#2F8C9A", BackLight = "#74BEC4" },
        new("vovan", "#E0A080", "#A39A90", "#8A2F34", "#F0C25E") { Build = Build.Broad, Age = 2, Mood = Mood.Stern, Brows = 5, Nose = 1.3,
            Hair = Balding, Mouth = Talking, Shirt = "#F1ECDF",
            Clothes = Tracksuit, Held = TwoPhones, Motif = Stars, Back = "#C08A35", BackLight = "#E6BC6A" },
    ];

    /// <summary>
    /// Several people here adjust a preset build instead of giving all its numbers. Shoulders
    /// counts from the centre line to one side, so ruslan's 86 makes a body 172 wide at its base,
    /// against a coat fill of 190; much wider shoulders would run out of cloth. The 82 and narrow
    /// neck of sec_3 go with BigJacket, whose collar stands well away from the neck. The yuri2 row
    /// is written out in full and not derived from yuri, though it repeats his hair and coat
    /// colours, so a change to those has to be made in both. No Hair is named for sec_1_vince,
    /// which leaves the default.
    /// </summary>
    static IEnumerable<Face> OwlCase() =>
    [
        new("anya", "#F0C09C", "#B5552C", "#3F7A58", "#F0C25E") { Build = Build.Soft with { Width = 62 }, Mood = new(0, 1.15), Brows = 3, Nose = .9, Lashes = true,
            Hair = Bob, Mouth = Smirk, Shirt = "#F6E3B8",
            Clothes = Cardigan, Worn = Corkscrew, Motif = Rays, Back = "#5B4270", BackLight = "#A47DA8" },

        // The gate of the Raiche house
        new("marina", "#EFC6A8", "#B9B6B4", "#8C929C") { Build = Build.Slim with { Height = 88 }, Age = 1, Brows = 2.8, Lashes = true,
            Hair = Bob, Mouth = PaleLips,
            Clothes = SilkAndPearls, Held = FoldedGlasses, Motif = Window, Back = "#7E5A7E", BackLight = "#BFA0B8" },
        new("sec_1", "#DDA888", "#77726C", "#4A5A4E", "#C9A23E") { Build = Build.Square, Age = 2, Mood = Mood.Stern, Brows = 4.6, Nose = 1.15,
            Hair = SideParting, Beard = Pencil, Mouth = Flat,
            Clothes = Uniform, Held = Ledger, Motif = Bars, Back = "#4F6B52", BackLight = "#8CA588" },
        new("sec_2", "#EBB08C", "#7A5636", "#44526A", "#E9E0CC") { Build = Build.Broad with { Height = 82 }, Mood = Mood.Kind, Nose = 1.1,
            Hair = Buzz, Hat = Beanie, Mouth = Smile,
            Clothes = Rollneck, Held = Thermos, Motif = Crossword, Back = "#B9803A", BackLight = "#DDAF6C" },
        new("sec_3", "#F2C4A2", "#4A3226", "#3A4660", "#C9A23E") { Build = Build.Slim with { Shoulders = 82, Neck = 22 }, Mood = Mood.Anxious, Brows = 3,
            Hair = Crop, Mouth = Talking, Mark = Freckles,
            Clothes = BigJacket, Motif = Bricks, Back = "#A0483A", BackLight = "#C87A62" },

        // Vince and his people
        new("vincent", "#E6B896", "#4A4A52", "#26303C", "#7A2F3C") { Build = Build.Slim with { Height = 88 }, Age = 1, Mood = Mood.Sly, Brows = 3.4, Nose = 1.15,
            Hair = SlickBack, Beard = Pencil, Mouth = Smile, Shirt = "#F4EFE4",
            Clothes = ThreePiece, Held = WalkingStick, Motif = Curtain, Back = "#1F5558", BackLight = "#3F8482" },
        new("misha", "#EBBE9A", "#C09A62", "#6A727A", "#3F5A78") { Build = Build.Even with { Height = 82, Shoulders = 66 }, Mood = Mood.Anxious, Nose = 1.1,
            Hair = Crop, Mouth = Flat,
            Clothes = Scarf, Held = ChessSet, Motif = Chessboard, Back = "#6C7680", BackLight = "#929BA2" },
        new("dava", "#CF9670", "#A5A39C", "#F0EAD9", "#2F3A4A") { Build = Build.Broad, Age = 1, Mood = Mood.Kind, Brows = 5, Nose = 1.35,
            Hair = SlickBack, Beard = ShortBeard, Mouth = Smile,
            Clothes = DinnerJacket, Held = KeyRing, Motif = Arch, Back = "#B07A2A", BackLight = "#DDB060" },
        new("ruslan", "#D6A07C", "#2A2226", "#2E2A2E", "#5A2F2A") { Build = Build.Long with { Neck = 42, Shoulders = 86 }, Mood = Mood.Stern, Brows = 5.4, Nose = 1.25,
            Hair = Buzz, Beard = Stubble, Mouth = Sour,
            Clothes = LeatherJacket, Motif = Slant, Back = "#8A2A26", BackLight = "#B04A3E" },
        new("sec_1_vince", "#8E5C42", "#1A171C", "#22252E", "#15212D") { Build = new(78, 90, .98, .66, 56, 92, 8), Mood = Mood.Stern, Brows = 5, Nose = 1.35,
            Glasses = DarkGlasses, Mouth = Flat,
            Clothes = Suit, Worn = Earpiece, Held = RedKey, Motif = Disc, Back = "#8C3F63", BackLight = "#C47A98" },
        new("sec_2_vince", "#E2AA84", "#C9A45A", "#2F8C8A", "#E0603C") { Build = Build.Square, Mood = Mood.Tired, Brows = 4.4, Nose = 1.2,
            Hair = Quiff, Beard = Curled, Mouth = Talking,
            Clothes = ParrotShirtAndArmour, Motif = Leaves, Back = "#3F7A45", BackLight = "#74A868" },
        new("yuri2", "#EBC4A8", "#D9B878", "#39506B", "#B8402C") { Build = Build.Slim, Mood = Mood.Hurt, Brows = 2.8, Nose = .95,
            Hair = SideParting, Beard = ShortBeard, Mouth = Flat, Mark = Bruised,
            Clothes = Tablecloth, Motif = Bricks, Back = "#7E5540", BackLight = "#A87C60" },
    ];

    /// <summary>
    /// A property and not a field, for a reason of order: static fields are initialised from top to
    /// bottom, and All runs Docks before anything declared further down would be set. As a static
    /// field here it would still be null at that moment, and the "with" rows would fail. As it
    /// stands, each read makes a new Face, so Docks gets four separate objects, one used unchanged
    /// and three copied from. A change made here reaches all four unless a variant names that
    /// property itself: a new Held shows everywhere, a new Motif only on the plain ksusha row.
    /// </summary>
    static Face Ksusha => new("ksusha", "#F0BC98", "#2E2024", "#EFE8D8", "#C5583C")
    {
        Build = Build.Soft with { Width = 63 }, Brows = 3.4, Nose = .9, Lashes = true, Hair = Plait, Hat = CooksScarf, Mouth = Flat,
        Clothes = ChefJacket, Held = Ladle, Motif = Tiles, Back = "#B9803A", BackLight = "#DDAF6C",
    };
}
