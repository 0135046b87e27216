/// <summary>
/// Who has to be found at a glance is drawn as if he stood so many steps nearer than the crowd: so neither it nor a fire hides him.
/// What befalls a boss lies before him, the mage before everybody.
/// </summary>
static class Nearness
{
    public const float Boss = 2, Blow = 3, Friend = 3.6f, Mage = 6;
}
