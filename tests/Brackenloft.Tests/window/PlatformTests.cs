/*
 * Gives Platform.LanguageOf invented sets of environment variables and checks the language code it
 * picks: LC_ALL goes before LC_MESSAGES and LANG, and LANGUAGE counts unless the locale is C.
 */
using Brackenloft.Desktop;

namespace Brackenloft.Tests.Window;

public sealed class PlatformTests
{
    [Theory]
    [InlineData("en")]
    [InlineData("ru", "LANG=ru_RU.UTF-8")]
    [InlineData("zh", "LANG=zh_CN.UTF-8")]
    [InlineData("ja", "LANG=ja")]
    [InlineData("ru", "LANG=en_US.UTF-8", "LC_ALL=ru_RU.UTF-8")]
    [InlineData("ru", "LANG=en_US.UTF-8", "LC_MESSAGES=ru_RU.UTF-8", "LC_ALL=")]
    [InlineData("uk", "LANG=en_US.UTF-8", "LANGUAGE=uk:ru:en")]
    [InlineData("en", "LANG=C.UTF-8", "LANGUAGE=ru")]
    [InlineData("en", "LANG=ru_RU.UTF-8", "LC_ALL=C")]
    public void A_Linux_session_names_its_language_in_several_variables(string language, params string[] session)
    {
        // “LC_ALL=” becomes an entry with an empty value, which must count as unset, so that
        // LC_MESSAGES decides. Names not listed yield null.
        var variables = session.Select(line => line.Split('=')).ToDictionary(pair => pair[0], pair => pair[1]);
        Assert.Equal(language, Platform.LanguageOf(variables.GetValueOrDefault));
    }
}
