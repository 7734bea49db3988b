using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>Horses: before a carriage, on a roof, in a frame.</summary>
public static class Horses
{
    /// <summary>A horse walking to the right, one unit high to its ears, its hooves around the origin.</summary>
    public static void Horse(this SKCanvas c, SKColor coat)
    {
        c.Shape($"M-.46,-.62C-.4,-.71 -.3,-.71 -.2,-.67C-.08,-.64 .06,-.65 .15,-.71C.22,-.8 .28,-.91 .37,-.97L.4,-1.04L.44,-.96C.51,-.93 .57,-.84 .63,-.76C.65,-.7 .6,-.67 .56,-.69C.5,-.73 .47,-.75 .43,-.75C.38,-.68 .37,-.6 .35,-.53C.33,-.45 .29,-.41 .25,-.37L.24,-.2L.23,-.04L.27,0H.17L.18,-.2L.14,-.35C.04,-.32 -.1,-.33 -.2,-.37L-.27,-.24L-.25,-.04L-.21,0H-.31L-.33,-.22L-.42,-.35C-.5,-.43 -.5,-.55 -.46,-.62z", coat);
        c.Shape($"M.22,-.46L.34,-.44L.42,-.27L.36,-.1L.4,-.05L.31,-.07L.34,-.26L.2,-.36z", coat);
        c.Shape($"M-.48,-.5L-.32,-.4L-.42,-.22L-.46,-.04L-.42,0H-.52L-.5,-.22z", coat);
        c.Shape($"M-.45,-.65C-.62,-.64 -.58,-.4 -.64,-.2C-.52,-.28 -.5,-.44 -.44,-.54z", coat);
    }
}
