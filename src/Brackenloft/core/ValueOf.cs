namespace Brackenloft;

/// <summary>Points at one value of the state, so that a row of a table can name the field it is about.</summary>
public delegate ref T ValueOf<T>(gameMaster gm);
