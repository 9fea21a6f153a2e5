/** How long a browser may keep what changes only with the backend's own files. */
const briefly = { 'cache-control': 'max-age=600' };

export const json = (value: unknown, status = 200) => Response.json(value, { status });

export const failure = (status: number, message: string) => json({ message }, status);

export const png = (body: Buffer) =>
  new Response(new Uint8Array(body), { headers: { 'content-type': 'image/png', ...briefly } });

export const glyphRange = (body: Buffer) =>
  new Response(new Uint8Array(body), { headers: { 'content-type': 'application/x-protobuf', ...briefly } });

/** A gzipped vector tile; an empty one has status 204. */
export const vectorTileReply = (tile: Buffer | undefined, headers: Record<string, string> = briefly) =>
  tile
    ? new Response(new Uint8Array(tile), {
        headers: {
          'content-type': 'application/vnd.mapbox-vector-tile',
          'content-encoding': 'gzip',
          ...headers,
        },
      })
    : new Response(null, { status: 204 });
