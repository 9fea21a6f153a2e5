import { areaInFrame } from './cropFrame';
import { photoInfoOf } from './photoInfo';
import { readJpegTags } from './readJpegTags';

/** A directory of tags: number, type, count and either a value or the place of a longer one. */
type Entry = [tag: number, type: number, count: number, value: number];

const directory = (...entries: Entry[]) => {
  const bytes = new DataView(new ArrayBuffer(6 + 12 * entries.length));
  bytes.setUint16(0, entries.length);
  entries.forEach(([tag, type, count, value], index) => {
    bytes.setUint16(2 + 12 * index, tag);
    bytes.setUint16(4 + 12 * index, type);
    bytes.setUint32(6 + 12 * index, count);
    bytes.setUint32(10 + 12 * index, value);
  });
  return new Uint8Array(bytes.buffer);
};
const text = (value: string) => new TextEncoder().encode(`${value}\0`);
const ratios = (...values: number[]) =>
  new Uint8Array(values.flatMap((value) => [0, 0, value >> 8, value & 255, 0, 0, 0, 1]));

const jpeg = () => {
  const parts = [
    text('MM\0*\0\0\0').slice(0, 7),
    new Uint8Array([8]),
    directory([0x8769, 4, 1, 38], [0x8825, 4, 1, 56]),
    directory([0x9003, 2, 20, 110]),
    directory([1, 2, 2, 0x4e000000], [2, 5, 3, 130], [3, 2, 2, 0x57000000], [4, 5, 3, 154]),
    text('2024:07:15 13:05:22'),
    ratios(40, 30, 0),
    ratios(105, 12, 36),
  ];
  const tiff = parts.flatMap((part) => [...part]);
  const head = [0xff, 0xd8, 0xff, 0xe1, 0, tiff.length + 8, ...text('Exif\0')];
  return new Uint8Array([...head, ...tiff, 0xff, 0xda, 0, 2, 0, 0, 0, 0, 0, 0, 0, 0]).buffer;
};

test('time and place come from a JPEG file', () => {
  const info = photoInfoOf(readJpegTags(jpeg()));
  expect(info.place?.latitude).toBeCloseTo(40.5);
  expect(info.place?.longitude).toBeCloseTo(-105.21);
  expect(info.takenAt).toEqual(new Date(2024, 6, 15, 13, 5, 22));
  expect(photoInfoOf({ DateTimeOriginal: '0000:01:01 00:00:00' }).takenAt).toBeNull();
  expect(readJpegTags(jpeg().slice(0, 60))).toEqual({});
  expect(readJpegTags(new TextEncoder().encode('no picture').buffer)).toEqual({});
});

test.each([
  [{ GPSLatitude: 40.5, GPSLatitudeRef: 'S', GPSLongitude: 105.2, GPSLongitudeRef: 'W' }, [-40.5, -105.2]],
  [{ GPSLatitude: 40.5, GPSLatitudeRef: 'N', GPSLongitude: -105.2, GPSLongitudeRef: 'W' }, [40.5, -105.2]],
  [{ GPSLatitude: 0, GPSLongitude: 0 }, undefined],
  [{}, undefined],
])('%j lies at %j', (tags, place) => {
  const found = photoInfoOf(tags).place;
  expect(found && [found.latitude, found.longitude]).toEqual(place ?? null);
});

test('cropping keeps what lies in the frame, and never reaches beyond the picture', () => {
  const photo = { width: 2000, height: 1000 };
  const frame = { width: 300, height: 300 };
  expect(areaInFrame(photo, frame, { x: 0, y: 0, zoom: 1 })).toEqual({
    originX: 500,
    originY: 0,
    width: 1000,
    height: 1000,
  });
  expect(areaInFrame(photo, frame, { x: 9999, y: 50, zoom: 2 })).toEqual({
    originX: 0,
    originY: 167,
    width: 500,
    height: 500,
  });
});
