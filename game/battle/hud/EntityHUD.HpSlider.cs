public partial class EntityHUD
{
    /// <summary>
    /// A bar of health that runs to its new value and trembles under a heavy blow. It follows from the time: sixty of them cost
    /// nothing until they are drawn.
    /// </summary>
    public sealed class HpSlider(EntityHUD hud)
    {
        const float Heavy = .1f, Strength = 20;

        double maxValue = 1, start, length;
        float from, to;
        bool shakes;

        public bool Active { get; private set; } = true;
        /// <summary>Where it runs to.</summary>
        public float End => to;
        double Passed => (hud.masterEntity?.World?.Timeline.Now ?? double.PositiveInfinity) - start;
        float Way => length > 0 ? (float)Math.Clamp(Passed / length, 0, 1) : 1;
        public float Value { get { float left = 1 - Way; return to + (from - to) * left * left; } }
        /// <summary>Some time after the last blow it steps back: the crowd is many.</summary>
        public float Alpha => (float)Math.Clamp(1 - (Passed - 1.5), .4, 1);
        /// <summary>How far it trembles out of its place.</summary>
        public Vector2 Shift => shakes ? Control.Tremble(Strength, length, Way) : default;

        public void SetActive(bool active) => Active = active;
        public void SetMaxValue(double value) => maxValue = value;
        float Share(double value) => maxValue > 0 ? (float)Math.Clamp(value / maxValue, 0, 1) : 0;
        public void SetValue(double value) { (from, length, shakes) = (to = Share(value), 0, false); }

        public void DoValue(double value, float time)
        {
            (from, to) = (Value, Share(value));
            (start, length) = (hud.masterEntity?.World?.Timeline.Now ?? 0, time);
            shakes = from - to > Heavy + 1e-5f; // a tenth itself is not heavy, whatever rounding says
        }
    }
}
