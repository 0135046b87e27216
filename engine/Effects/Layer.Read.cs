namespace Engine.Effects;

sealed partial class Layer
{
    /// <summary>The words behind the picture's name, each with its values. What comes later wins.</summary>
    internal static Layer Read(Grain grain, Palette palette, ReadOnlySpan<string> words, Measure m)
    {
        var layer = new Layer { Grain = grain, Palette = palette, Live = new(m.Life, m.Life), Fade = Course.Read("1@.7>0") };
        for (int i = 0; i < words.Length;)
        {
            string word = words[i++];
            if (char.IsDigit(word[0])) { layer.Count = m.Count(word); continue; }
            switch (word)
            {
                case "along": layer.Along = true; continue;
                case "flat": layer.Flat = layer.Floor = layer.Ground = true; continue;
                case "level": layer.Flat = layer.Floor = true; continue;
                case "floor": layer.Floor = true; continue;
                case "stay": layer.Stay = true; continue;
                case "hold": layer.Hold = true; layer.Fade = Course.Of(1); continue;
                case "inturn": layer.InTurn = true; continue;
                case "keep": layer.Hold = layer.Kept = true; layer.Fade = Course.Of(1); continue;
                case "mirror": layer.Mirror = true; continue;
                case "upright": continue;
            }
            string v = words[i++];
            switch (word)
            {
                case "at": layer.At = m.Time(v); break;
                case "over": layer.Over = m.Time(v); break;
                case "every": layer.Every = m.Time(v); break;
                case "till": layer.Till = m.Time(v); break;
                case "live": layer.Live = m.Times(v); break;
                case "angle": layer.Angle = Measure.Angles(v); break;
                case "jitter": layer.Jitter = Curve.Number(v); break;
                case "from": layer.From = m.Lengths(v); break;
                case "fly": layer.Fly = m.Lengths(v); break;
                case "ahead": layer.Ahead = m.Lengths(v); break;
                case "side": layer.Side = m.Lengths(v); break;
                case "lift": layer.Lift = m.Lengths(v); break;
                case "rise": layer.Rise = m.Lengths(v); break;
                case "drop": layer.Drop = m.Length(v); break;
                case "sway": layer.Sway = m.Length(v); break;
                case "high": layer.High = Course.Read(v, m.Length); break;
                case "drag": layer.Way = Course.Drag(Curve.Number(v)); break;
                case "pace": layer.Way = Course.Read(v).Way(); break;
                case "orbit": layer.Orbit = Measure.Angles(v); break;
                case "turn": layer.Turn = Measure.Angles(v); break;
                case "spin": layer.Spin = Measure.Angles(v); break;
                case "lean": layer.Lean = Curve.Number(v) * MathF.PI / 180; break;
                case "size": layer.Size = Course.Read(v, m.Length); break;
                case "most": layer.Most = m.Length(v); break;
                case "wide": layer.Wide = Course.Read(v); break;
                case "tall": layer.Tall = Course.Read(v); break;
                case "vary": layer.Vary = Measure.Both(v, Curve.Number); break;
                case "fade": layer.Fade = Course.Read(v); break;
                case "heat": layer.Heat = Course.Read(v); break;
                case "glow": layer.Glow = Curve.Number(v); break;
                case "trail": layer.Trail = (int)Curve.Number(v); break;
                default: throw new InvalidDataException($"{grain.Name}: unknown word {word}");
            }
        }
        layer.At += m.Blow;
        layer.InTurn |= layer.Over == 0 || layer.Ahead.Least != layer.Ahead.Most;
        return layer;
    }
}
