using System.Numerics;

namespace Engine;

public sealed partial class Place
{
    /// <summary>At time 0 no wind goes.</summary>
    public void Draw(Batch batch, Camera camera, double time = 0)
    {
        var view = camera.View;
        batch.Fill(Matrix3x2.Identity, view.X, view.Y, view.W, view.H, Sky * Tint);
        DrawGround(batch, camera);
        foreach (var sheet in sheets) Stand(batch, camera, sheet);
        DrawThings(batch, camera, time);
        if (above != null && camera.Seen.Y > 0) DrawSky(batch, camera, above);
        Pool(batch, view);
        Frame(batch, view);
    }

    /// <summary>Repeats to the sides and is mirrored in depth.</summary>
    void DrawGround(Batch batch, Camera camera)
    {
        float deep = ground.Height * 2 / groundUnit, far = groundMiddle * 2 / groundUnit;
        for (int i = -1; i <= 1; i++)
            Lay(batch, camera, far - i * deep, deep, i == 0 ? (0, 1) : (1, 0), Tint);
        // where the scenery has come nearer, its foot brings the shade along that it stands in
        const float shade = 7;
        if (camera.SeenClosing > 0)
            Lay(batch, camera, Edge - camera.SeenClosing, shade, ((far - Edge) / deep, (far - Edge + shade) / deep), Tint.Fade(0));
    }

    /// <summary>A strip of the ground's picture, from its far end on, between these rows. Its near end may have another tint.</summary>
    void Lay(Batch batch, Camera camera, float back, float deep, (float Top, float Bottom) rows, Ink near)
    {
        const float wide = 120;
        float left = camera.Seen.X - wide, right = camera.Seen.X + wide, front = back - deep;
        Span<Vector3> corners =
        [
            camera.Project(new(left, 0, back)), camera.Project(new(right, 0, back)),
            camera.Project(new(right, 0, front)), camera.Project(new(left, 0, front)),
        ];
        if (corners[0].Y > camera.View.Bottom || corners[2].Y < camera.View.Y) return;
        byte slot = batch.Slot(ground);
        float from = left * groundUnit / ground.Width, to = right * groundUnit / ground.Width;
        var quad = batch.Quad();
        for (int k = 0; k < 4; k++)
        {
            ref var v = ref quad[k];
            (v.X, v.Y, v.W) = (corners[k].X, corners[k].Y, corners[k].Z);
            (v.U, v.V) = (k is 0 or 3 ? from : to, k < 2 ? rows.Top : rows.Bottom);
            (v.Colour, v.Second, v.Slot) = (k < 2 ? Tint : near, default, slot);
            (v.Formula, v.Stain, v.Share) = ((byte)Formula.Picture, 0, 0);
        }
    }

    /// <summary>A sheet on the field's edge. Its highest row goes on upwards.</summary>
    void Stand(Batch batch, Camera camera, in Sheet sheet)
    {
        var view = camera.View;
        var foot = camera.Project(new(camera.Seen.X * sheet.Drift, 0, Edge - camera.SeenClosing));
        float zoom = camera.Scale(foot.Z) / sheet.Unit;
        if (foot.Y <= view.Y) return;
        var on = new Vector4(view.X - foot.X, view.Y - foot.Y, view.Right - foot.X, 0) / zoom + new Vector4(0, sheet.Texture.Height, 0, sheet.Texture.Height);
        batch.Picture(sheet.Texture, on, Matrix3x2.Identity, view.X, view.Y, view.W, foot.Y - view.Y, Tint);
    }

    /// <summary>What the camera sees when it flies up: full in the picture at this height.</summary>
    void DrawSky(Batch batch, Camera camera, Texture sky)
    {
        const float height = 176;
        var view = camera.View;
        float zoom = MathF.Max(view.W / sky.Width, view.H / sky.Height), w = sky.Width * zoom, h = sky.Height * zoom;
        float up = (height - camera.Seen.Y) * camera.Scale(camera.Project(camera.Seen).Z);
        batch.Picture(sky, new(0, 0, sky.Width, sky.Height), Matrix3x2.Identity, view.Middle.X - w / 2, view.Middle.Y - h / 2 - up, w, h, Tint);
    }

    void DrawThings(Batch batch, Camera camera, double time)
    {
        var view = camera.View;
        float start = camera.Seen.X - every / 2, tall = view.H * .5f, closing = camera.SeenClosing, hem = Edge - 1.5f;
        foreach (ref readonly var one in strewn.AsSpan())
        {
            // what grows along the scenery's foot comes with it, the rest vanishes behind
            bool along = one.Z > hem;
            if (!along && one.Z > hem - closing) continue;
            float x = start + ((one.X - start) % every + every) % every;
            var foot = camera.Project(new(x, 0, along ? one.Z - closing : one.Z));
            if (foot.X < view.X - tall || foot.X > view.Right + tall || foot.Y < view.Y - tall * .1f || foot.Y > view.Bottom + tall) continue;
            ref readonly var cut = ref cuts[one.Thing];
            float zoom = camera.Scale(foot.Z) / thingUnit * MathF.Abs(one.Size);
            float bent = time > 0 && cut.Give > 0 ? cut.Give * Wind(x, time) : 0;
            var place = new Matrix3x2(one.Size < 0 ? -zoom : zoom, 0, -zoom * bent, zoom, foot.X, foot.Y);
            batch.Picture(things, cut.On, place, -cut.Foot.X, -cut.Foot.Y, cut.On.Z - cut.On.X, cut.On.W - cut.On.Y, Tint);
        }
    }

    /// <summary>Gusts run over the field to the right, and every blade trembles a little by itself.</summary>
    static float Wind(float x, double time)
    {
        double gust = Math.Max(0, Math.Sin(time * 1.1 - x * .16)), blade = Math.Sin(time * 4.3 - x * 1.7);
        return (float)(.1 * Math.Sin(time * 1.7 - x * .4) + .32 * gust * gust + (.03 + .07 * gust) * blade);
    }
}
