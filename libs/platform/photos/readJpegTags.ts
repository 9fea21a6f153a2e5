import type { PhotoTags } from './photoInfo';

/** The tags that `photoInfo` reads, by their numbers in each directory. */
const mainTags: Record<number, string> = { 0x0132: 'DateTime', 0x8769: 'exif', 0x8825: 'gps' };
const exifTags: Record<number, string> = { 0x9003: 'DateTimeOriginal', 0x9011: 'OffsetTimeOriginal' };
const gpsTags: Record<number, string> = {
  1: 'GPSLatitudeRef',
  2: 'GPSLatitude',
  3: 'GPSLongitudeRef',
  4: 'GPSLongitude',
};

/** Where the TIFF block with the tags begins, or -1. */
const findTags = (view: DataView) => {
  if (view.getUint16(0) !== 0xffd8) return -1;
  for (let at = 2; at + 10 < view.byteLength; at += 2 + view.getUint16(at + 2)) {
    const marker = view.getUint16(at);
    if (marker === 0xffe1 && view.getUint32(at + 4) === 0x45786966) return at + 10; // "Exif"
    if (marker < 0xff00 || marker === 0xffda) return -1;
  }
  return -1;
};

const readDirectory = (view: DataView, start: number, offset: number, names: Record<number, string>) => {
  const little = view.getUint16(start) === 0x4949;
  const short = (at: number) => view.getUint16(at, little);
  const long = (at: number) => view.getUint32(at, little);
  const ratio = (at: number) => long(at) / (long(at + 4) || 1);

  const valueAt = (entry: number): unknown => {
    const [type, count] = [short(entry + 2), long(entry + 4)];
    const far = start + long(entry + 8);
    if (type === 2) {
      const at = count > 4 ? far : entry + 8;
      const codes = Array.from({ length: Math.min(count, 64) }, (_, index) => view.getUint8(at + index));
      return String.fromCharCode(...codes).replace(/\0.*$/s, '');
    }
    // Degrees, minutes and seconds.
    if (type === 5 && count === 3) return ratio(far) + ratio(far + 8) / 60 + ratio(far + 16) / 3600;
    return long(entry + 8);
  };

  const tags: PhotoTags = {};
  const first = start + offset + 2;
  for (let entry = first; entry < first + 12 * short(first - 2); entry += 12) {
    const name = names[short(entry)];
    if (name) tags[name] = valueAt(entry);
  }
  return tags;
};

/** Time and position from the beginning of a JPEG file; nothing from any other or a damaged one. */
export const readJpegTags = (file: ArrayBuffer): PhotoTags => {
  try {
    const view = new DataView(file);
    const start = findTags(view);
    if (start < 0) return {};
    const little = view.getUint16(start) === 0x4949;
    const { exif, gps, ...main } = readDirectory(view, start, view.getUint32(start + 4, little), mainTags);
    return {
      ...main,
      ...(typeof exif === 'number' && readDirectory(view, start, exif, exifTags)),
      ...(typeof gps === 'number' && readDirectory(view, start, gps, gpsTags)),
    };
  } catch (error) {
    if (error instanceof RangeError) return {}; // an offset beyond the file's end
    throw error;
  }
};
