using Engine;

namespace Desktop;

unsafe partial class Renderer
{
    /// <summary>The corners and indices of one frame on the graphics card.</summary>
    sealed class Buffers
    {
        readonly uint array, vertices, indices;
        int vertexRoom, indexRoom;

        public Buffers()
        {
            uint name;
            Gl.GenVertexArrays(1, &name); array = name;
            Gl.GenBuffers(1, &name); vertices = name;
            Gl.GenBuffers(1, &name); indices = name;
            Bind();
            int size = sizeof(Vertex);
            for (uint i = 0; i < 5; i++) Gl.EnableVertexAttribArray(i);
            Gl.VertexAttribPointer(0, 3, Gl.Float, 0, size, 0);
            Gl.VertexAttribPointer(1, 2, Gl.Float, 0, size, 12);
            Gl.VertexAttribPointer(2, 4, Gl.UnsignedByte, 1, size, 20);
            Gl.VertexAttribPointer(3, 4, Gl.UnsignedByte, 1, size, 24);
            Gl.VertexAttribIPointer(4, 4, Gl.UnsignedByte, size, 28);
        }

        void Bind()
        {
            Gl.BindVertexArray(array);
            Gl.BindBuffer(Gl.ArrayBuffer, vertices);
            Gl.BindBuffer(Gl.ElementArrayBuffer, indices);
        }

        public void Fill(Batch batch)
        {
            Bind();
            Fill(Gl.ArrayBuffer, batch.Vertices, ref vertexRoom);
            Fill(Gl.ElementArrayBuffer, batch.Indices, ref indexRoom);
        }

        static void Fill<T>(uint target, ReadOnlySpan<T> data, ref int room) where T : unmanaged
        {
            int size = data.Length * sizeof(T);
            if (size > room) Gl.BufferData(target, room = size * 3 / 2, null, Gl.StreamDraw);
            fixed (T* first = data) Gl.BufferSubData(target, 0, size, first);
        }
    }
}
