namespace Brackenloft.Hotels;

/// <summary>A guest of the house; <see cref="room"/> is the door number, 0 in a free line of the register.</summary>
public sealed class Guest
{
    public int room, country, sex, pretentious, rich;
    public int rateService, rateComfort, rateClean, ratePrice, rateQuality;
    public int days, sum;

    public bool Staying => room > 0;

    public void Clear()
    {
        room = country = sex = pretentious = rich = 0;
        rateService = rateComfort = rateClean = ratePrice = rateQuality = 0;
        days = sum = 0;
    }

    internal void Walk(SlotWalk walk) =>
        walk.Int(ref room).Int(ref country).Int(ref sex).Int(ref pretentious).Int(ref rich)
            .Int(ref rateService).Int(ref rateComfort).Int(ref rateClean).Int(ref ratePrice).Int(ref rateQuality)
            .Int(ref days).Int(ref sum);
}
