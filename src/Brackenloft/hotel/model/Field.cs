namespace Brackenloft.Hotels;

/// <summary>A field of the hotel, wherever it is kept, to read or to write.</summary>
public delegate ref int Field(HotelModel hotel);
