/*
 * Opens the service page by giving the game's screen a new ServicePage on each call.
 */
namespace Brackenloft;

public sealed class ServicePanel(Game game)
{
    public void Open() => game.Screen.Service = new ServicePage();
}
