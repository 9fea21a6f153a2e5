import { promisify } from 'node:util';
import { crc32, deflate } from 'node:zlib';

const compress = promisify(deflate);

const chunk = (kind: string, data: Buffer) => {
  const named = Buffer.concat([Buffer.from(kind), data]);
  const size = Buffer.alloc(4);
  size.writeUInt32BE(data.length);
  const check = Buffer.alloc(4);
  check.writeUInt32BE(crc32(named));
  return Buffer.concat([size, named, check]);
};

/**
 * A square PNG from its bytes, 3 (red, green, blue) or 4 (and alpha) for each pixel. Compression runs beside
 * the main thread, so that the next tile is computed meanwhile.
 */
export const encodePng = async (pixels: Uint8Array, width: number, height = width): Promise<Buffer> => {
  const row = pixels.length / height;
  const raw = Buffer.alloc(pixels.length + height); // each row begins with its filter: 0, none
  for (let y = 0; y < height; y++) raw.set(pixels.subarray(y * row, (y + 1) * row), y * (row + 1) + 1);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width);
  header.writeUInt32BE(height, 4);
  header[8] = 8;
  header[9] = row / width === 4 ? 6 : 2;
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', header),
    chunk('IDAT', await compress(raw, { level: 2 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
};
