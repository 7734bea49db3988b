/*
 * Checks the ingredient catalogue against the fields of Pizza, which supply the names for its
 * nameless number columns. Fields is read by reflection, Properties cuts the column names out of
 * it, and Value uses the place of a name there as the index into an ingredient's Properties.
 * Everything therefore rests on order: of the fields, of the columns and of the ingredients by Id.
 * The tests go from the size of the table through shelves, contents and diets to whole rows and
 * the field names.
 */
using Brackenloft.Scenes;

namespace Brackenloft.Tests.Scenes;

public sealed class IngredientTests
{
    /// <summary>
    /// Relies on reflection handing the fields over in the order they are declared. It must stay
    /// above Properties, because static initializers run from top to bottom and Properties reads
    /// it. The names wanted there run from gluten to the first one with an underscore; cheese lies
    /// among them but has no column.
    /// </summary>
    static readonly string[] Fields = [.. typeof(Pizza).GetFields().Select(field => field.Name)];

    /// <summary>What a catalogue row tells, by name.</summary>
    static readonly string[] Properties = [.. Fields.SkipWhile(name => name != "gluten").TakeWhile(name => !name.Contains('_')).Where(name => name != "cheese")];

    /// <summary>
    /// These names have to match fields of Pizza. They serve only to give all eight cuisines the
    /// same scale of 3.
    /// </summary>
    static readonly string[] Cuisines = ["russian", "european", "italian", "northern", "eastern", "asian", "caucasian", "american"];

    /// <summary>
    /// A misspelt property gives index -1 and so an exception, not a quiet zero that a test might
    /// accept.
    /// </summary>
    static int Value(Ingredient ingredient, string property) => ingredient.Properties[Array.IndexOf(Properties, property)];

    /// <summary>
    /// Turns "35-38 40" into 35, 36, 37, 38, 40. A single number splits into one part, which is
    /// then both first and last end, so the range has length 1.
    /// </summary>
    static IEnumerable<int> Numbers(string spans) => spans.Split(' ').Select(span => span.Split('-'))
        .SelectMany(ends => Enumerable.Range(int.Parse(ends[0]), int.Parse(ends[^1]) - int.Parse(ends[0]) + 1));

    [Fact]
    public void The_catalogue_is_as_long_and_as_wide_as_its_shelves()
    {
        // Ids run from 1 without gaps and in order, which is what lets Some_are_known_by_heart
        // look up an ingredient as All[id - 1].
        Assert.Equal(Enumerable.Range(1, 171), Ingredient.All.Select(ingredient => ingredient.Id));
        Assert.All(Ingredient.All, ingredient => Assert.Equal(31, ingredient.Properties.Count));
        // Counts per level, lowest level first. They add up to the same 171: 27 + 40 + 36 + 35 +
        // 33.
        Assert.Equal([27, 40, 36, 35, 33], Ingredient.All.CountBy(ingredient => ingredient.Level).OrderBy(level => level.Key).Select(level => level.Value));
    }

    /// <summary>Captions and prices of every shelf, one level after the other.</summary>
    [Theory]
    [InlineData(Category.dough, "35-38 40-43 45-48 50-53 55-57", "220 250 320 400 250 280 350 430 220 250 320 400 250 280 430 460 250 430 150")]
    [InlineData(Category.sauce, "60-63 65-68 70-73 75-78 80-82", "50 50 55 50 60 60 70 50 50 55 60 75 40 55 45 55 80 75 90")]
    [InlineData(Category.meat, "85-86 88-93 95-96 98-102 104-107", "40 80 50 30 90 60 50 30 50 60 55 70 45 85 85 95 100 75 300")]
    [InlineData(Category.fish, "112-115 117-120 122-124 126-128", "90 80 60 50 55 45 85 75 95 70 90 110 200 250")]
    [InlineData(Category.vegs, "136-139 141-148 150-152 154-155 157-158", "20 30 40 30 15 15 35 35 40 15 15 25 35 55 50 45 30 60 55")]
    [InlineData(Category.fruits, "161 163-164 166-170 172-173 175-177", "40 30 35 85 95 100 30 45 40 45 55 55 60")]
    [InlineData(Category.cheese, "186-188 190-192 194-197 199-201 203-204", "70 75 50 80 85 70 120 90 105 110 115 100 100 70 75")]
    [InlineData(Category.greens, "211-214 216-217 219-220 222 224-225", "5 10 5 5 10 10 15 15 15 15 15")]
    [InlineData(Category.spices, "236-238 240-242 244-246 248-252 254-257", "0 0 0 5 0 0 5 10 5 5 5 5 5 5 5 10 50 100")]
    [InlineData(Category.exotics, "263 265-267 269-272 274-276", "30 50 50 60 50 40 150 160 55 65 170")]
    [InlineData(Category.misc, "286-287 289-291 293-294 296-297 299-302", "0 0 5 5 10 5 20 30 30 40 50 60 30")]
    public void Shelves_are_labelled_and_priced(Category shelf, string captions, string prices)
    {
        // The filter keeps catalogue order, and the comparison is by position, so swapping two
        // ingredients fails even if the totals agree. Gaps in the captions part the levels: meat
        // has 2, 6, 2, 5 and 4, which gives the board sizes in PizzeriaTests once the way back is
        // added.
        var row = Ingredient.All.Where(ingredient => ingredient.Category == shelf).ToArray();
        Assert.Equal(Numbers(captions), row.Select(ingredient => ingredient.Caption));
        Assert.Equal(Numbers(prices), row.Select(ingredient => ingredient.Price));
    }

    /// <summary>Who must not eat what.</summary>
    [Theory]
    [InlineData("gluten", "1-12 29 32")]
    [InlineData("yeast", "5-8 14 16 18")]
    [InlineData("fish", "29 58-71 171")]
    [InlineData("meat", "38 39-45 47-57 154 155 158")]
    [InlineData("eggs", "27 28 29 37 163")]
    [InlineData("nuts", "26")]
    [InlineData("mushrooms", "25 74 89")]
    [InlineData("honey", "23 28 36 162")]
    [InlineData("garlic", "24-29 33 35 36 38 40 53 88 136 156 157 171")]
    [InlineData("onion", "25 27 28 30 33-36 77 90 119 171")]
    public void Contents_are_declared(string property, string ids) =>
        Assert.Equal(Numbers(ids), Ingredient.All.Where(ingredient => Value(ingredient, property) == 1).Select(ingredient => ingredient.Id));

    [Fact]
    public void Diets_agree_with_the_contents()
    {
        // The three properties are 0 or 1, so their sum is the number of ingredients that have
        // them.
        int Count(string property) => Ingredient.All.Sum(ingredient => Value(ingredient, property));
        Assert.Equal((28, 131, 107), (Count("lactose"), Count("vegetarian"), Count("vegan")));
        Assert.All(Ingredient.All, ingredient =>
        {
            // Vegetarian rules out meat and fish; vegan needs vegetarian and also rules out
            // lactose and eggs. Every cheese must have lactose, but not the other way round: 28
            // ingredients have it and only 15 are cheeses. The name is passed along so that a
            // failure tells which row is wrong.
            bool Has(string property) => Value(ingredient, property) == 1;
            Assert.False(Has("vegetarian") && (Has("meat") || Has("fish")), ingredient.Name);
            Assert.False(Has("vegan") && (!Has("vegetarian") || Has("lactose") || Has("eggs")), ingredient.Name);
            Assert.True(Has("lactose") || ingredient.Category != Category.cheese, ingredient.Name);
        });
    }

    [Fact]
    public void No_value_leaves_its_scale()
    {
        // Only scales other than 0 or 1 are listed; the remaining 13 of the 31 properties fall
        // back to 1.
        var scales = new Dictionary<string, int>
        {
            ["salt"] = 4, ["sweet"] = 5, ["hot"] = 5, ["bitter"] = 3, ["sour"] = 3, ["flavour"] = 5, ["esthetics"] = 5, ["balance"] = 0, ["unusual"] = 3, ["extreme"] = 3,
        };
        foreach (var cuisine in Cuisines) scales[cuisine] = 3;
        // The highest value must equal the scale, not just stay below it, so a scale that no
        // ingredient reaches fails too. For balance, with 0, no row may go above zero.
        Assert.All(Properties, property => Assert.Equal(scales.GetValueOrDefault(property, 1), Ingredient.All.Max(ingredient => Value(ingredient, property))));
    }

    [Theory]
    [InlineData(1, "gluten 1 vegetarian 1 vegan 1 salt 1 flavour 1 european 1 italian 3 northern 1 eastern 2 asian 1 caucasian 2 american 1")]
    [InlineData(5, "gluten 1 vegetarian 1 vegan 1 yeast 1 salt 1 flavour 2 russian 2 european 2 northern 2 caucasian 1 american 3")]
    [InlineData(19, "lactose 1 vegetarian 1 salt 2 sweet 1 european 1 italian 1 eastern 1 asian 1 caucasian 2 american 3 unusual 2")]
    [InlineData(26, "lactose 1 vegetarian 1 garlic 1 nuts 1 salt 3 sweet 1 bitter 2 sour 1 flavour 5 esthetics 4 european 1 italian 3 eastern 1 asian 1 caucasian 2 unusual 2")]
    [InlineData(46, "vegetarian 1 vegan 1 salt 1 sweet 1 asian 2 unusual 2")]
    [InlineData(57, "meat 1 sweet 2 flavour 4 esthetics 5 asian 3 unusual 3 extreme 3")]
    [InlineData(87, "vegetarian 1 vegan 1 sweet 1 hot 4 bitter 3 flavour 2 esthetics 2 european 1 italian 1 northern 1 eastern 1 asian 3 caucasian 2 american 1 unusual 3 extreme 2")]
    [InlineData(130, "vegetarian 1 vegan 1 salt 1")]
    [InlineData(163, "eggs 1 esthetics 1")]
    [InlineData(171, "garlic 1 onion 1 fish 1 salt 3 sweet 1 hot 3 bitter 2 sour 1 flavour 1 esthetics 3 european 2 northern 2 eastern 1 asian 1 caucasian 1 american 1 unusual 3 extreme 3")]
    public void Some_are_known_by_heart(int id, string properties)
    {
        var ingredient = Ingredient.All[id - 1];
        // Lists just the values above zero, in column order. Whatever a row leaves out is thereby
        // claimed to be 0: id 163 has eggs and esthetics and nothing else.
        Assert.Equal(properties, string.Join(' ', Properties.Where(property => Value(ingredient, property) > 0).Select(property => $"{property} {Value(ingredient, property)}")));
    }

    /// <summary>
    /// Compares names in order, built as category, underscore, name, so the spelling of the
    /// Category members counts as well. Without the 19 doughs and the two exceptions, 150 of the
    /// 171 are left. A new topping needs its field at the matching place.
    /// </summary>
    [Fact]
    public void A_pizza_has_a_field_for_everything_but_its_dough_and_two_latecomers() => Assert.Equal(
        Fields.SkipWhile(name => name != "sauce_tomato"),
        Ingredient.All.Where(ingredient => ingredient is { Category: not Category.dough, Name: not ("hollandaise" or "rucola") })
            .Select(ingredient => $"{ingredient.Category}_{ingredient.Name}"));
}
