namespace Engine;

/// <summary>How far each pixel lies from the edge of an anti-aliased shape: positive outside. A rim of any width follows from it.</summary>
static class Distance
{
    const float Far = 1e20f;

    public static float[] From(byte[] cover, int w, int h)
    {
        float[] outside = new float[w * h], inside = new float[w * h];
        for (int i = 0; i < cover.Length; i++)
        {
            // a half covered pixel lies on the edge
            float edge = .5f - cover[i] / 255f;
            outside[i] = edge <= -.5f ? 0 : edge >= .5f ? Far : edge > 0 ? edge * edge : 0;
            inside[i] = edge <= -.5f ? Far : edge >= .5f ? 0 : edge < 0 ? edge * edge : 0;
        }
        Spread(outside, w, h);
        Spread(inside, w, h);
        for (int i = 0; i < outside.Length; i++) outside[i] = MathF.Sqrt(outside[i]) - MathF.Sqrt(inside[i]);
        return outside;
    }

    /// <summary>Squared distances to the nearest zero: along all columns, then along all rows.</summary>
    static void Spread(float[] grid, int w, int h)
    {
        int most = Math.Max(w, h);
        float[] line = new float[most], ends = new float[most + 1];
        var lowest = new int[most];
        for (int x = 0; x < w; x++) Spread(grid, x, w, h, line, lowest, ends);
        for (int y = 0; y < h; y++) Spread(grid, y * w, 1, w, line, lowest, ends);
    }

    // the lower envelope of the parabolas that stand on each pixel
    static void Spread(float[] grid, int first, int step, int count, float[] line, int[] lowest, float[] ends)
    {
        lowest[0] = 0; ends[0] = -Far; ends[1] = Far; line[0] = grid[first];
        for (int q = 1, k = 0; q < count; q++)
        {
            line[q] = grid[first + q * step];
            float cross;
            do
            {
                int r = lowest[k];
                cross = (line[q] - line[r] + (float)q * q - (float)r * r) / (q - r) / 2;
            }
            while (cross <= ends[k] && --k >= 0);
            k++;
            lowest[k] = q; ends[k] = cross; ends[k + 1] = Far;
        }
        for (int q = 0, k = 0; q < count; q++)
        {
            while (ends[k + 1] < q) k++;
            int r = lowest[k];
            grid[first + q * step] = line[r] + (float)(q - r) * (q - r);
        }
    }
}
