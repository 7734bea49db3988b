/*
 * Answers each roll with its lower bound, making outcomes repeatable.
 */
namespace Brackenloft.Tests.Hotels;

sealed class LowestRolls : IDice
{
    public int Roll(int low, int high) => low;
}
