/** What a picture's file tells about the moment when it was taken. */
export interface PhotoInfo {
  place: { latitude: number; longitude: number } | null;
  takenAt: Date | null;
}

export type PhotoTags = Record<string, unknown>;

/** Android gives signed degrees, iOS unsigned ones; the letter counts on both. */
const degrees = (value: unknown, letter: unknown) => {
  const number = Number(value ?? NaN);
  return letter === 'S' || letter === 'W' ? -Math.abs(number) : number;
};

const placeOf = (tags: PhotoTags): PhotoInfo['place'] => {
  const latitude = degrees(tags.GPSLatitude, tags.GPSLatitudeRef);
  const longitude = degrees(tags.GPSLongitude, tags.GPSLongitudeRef);
  const known = Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
  // Cameras that found no position write 0, 0.
  return known && (latitude !== 0 || longitude !== 0) ? { latitude, longitude } : null;
};

/**
 * Such as "2024:07:15 13:05:22", in the phone's time zone unless the file names one. A camera without a clock writes
 * zeros, of which phones make a day in the year 2.
 */
const timeOf = (tags: PhotoTags): PhotoInfo['takenAt'] => {
  const text = String(tags.DateTimeOriginal ?? tags.DateTime ?? '');
  const match = /^(?!0000)(\d{4}):(\d\d):(\d\d) (\d\d:\d\d:\d\d)/.exec(text);
  if (!match) return null;
  const [, year, month, day, time] = match;
  const zone = /^[+-]\d\d:\d\d$/.exec(String(tags.OffsetTimeOriginal ?? ''))?.[0] ?? '';
  const date = new Date(`${year}-${month}-${day}T${time}${zone}`);
  return Number.isNaN(date.getTime()) ? null : date;
};

export const photoInfoOf = (tags: PhotoTags): PhotoInfo => ({ place: placeOf(tags), takenAt: timeOf(tags) });
