import type { Feature, LineString, Position } from 'geojson';

export interface TrackLocation {
  /** ISO 8601. Two locations with the same text are the same. */
  timestamp: string;
  /** Degrees, metres, and metres per second. A speed that is unknown is missing, 0 or negative. */
  coords: { latitude: number; longitude: number; accuracy?: number | null; speed?: number | null };
}

export type TrackLine = Feature<LineString, { startTime: string; endTime: string; averageSpeed: number }>;

export interface TrackingStats {
  distanceMiles: number;
  currentSpeedMph: number;
  averageSpeedMph: number;
}

export const INITIAL_STATS: TrackingStats = { distanceMiles: 0, currentSpeedMph: 0, averageSpeedMph: 0 };

const WORST_ACCURACY_METRES = 100;
const EARTH_RADIUS_METRES = 6_371_000;
const MILES_PER_METRE = 0.000621371;
const MPH_PER_METRE_A_SECOND = 2.23694;

const toRad = (degrees: number) => (degrees * Math.PI) / 180;

const haversineDistance = ({ coords: from }: TrackLocation, { coords: to }: TrackLocation) => {
  const a =
    Math.sin(toRad(to.latitude - from.latitude) / 2) ** 2 +
    Math.cos(toRad(from.latitude)) *
      Math.cos(toRad(to.latitude)) *
      Math.sin(toRad(to.longitude - from.longitude) / 2) ** 2;
  return EARTH_RADIUS_METRES * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
};

export const getCurrentSpeedMph = (location?: TrackLocation) =>
  Math.max(location?.coords.speed ?? 0, 0) * MPH_PER_METRE_A_SECOND;

/** What a saved route keeps of its recording. */
export interface FinishedLine {
  geom: LineString;
  startTime: string;
  endTime: string;
  /** The average, in miles per hour. */
  speed: number;
}

/** Locations that give this line again. A route has no time for each of them, so they are spread evenly. */
export const locationsAlong = ({ geom: { coordinates }, startTime, endTime, speed }: FinishedLine) => {
  const last = coordinates.length - 1;
  const end = Date.parse(endTime);
  const step = Math.max(1, Math.floor((end - Date.parse(startTime)) / last));
  return coordinates.map(([longitude = 0, latitude = 0], index): TrackLocation => ({
    timestamp: new Date(end - (last - index) * step).toISOString(),
    coords: { longitude, latitude, speed: speed / MPH_PER_METRE_A_SECOND },
  }));
};

/**
 * The locations of a recording, in the order of their times and without repeats or inaccurate ones. It keeps its
 * sums as it grows, so that the last hour of a long day costs no more than the first.
 */
export class Track {
  /** How many were added, inaccurate ones too. */
  count = 0;
  private latest?: TrackLocation;
  private readonly timestamps = new Set<string>();
  private readonly kept: { time: number; location: TrackLocation }[] = [];
  private readonly coordinates: Position[] = [];
  private metres = 0;
  private speedSum = 0;
  private speedCount = 0;

  constructor(locations: TrackLocation[] = []) {
    for (const location of locations) this.add(location);
  }

  add(location: TrackLocation) {
    if (this.timestamps.has(location.timestamp)) return;
    this.count += 1;
    this.latest = location;
    if ((location.coords.accuracy ?? 0) > WORST_ACCURACY_METRES) return;
    this.timestamps.add(location.timestamp);

    // A phone may deliver a batch late.
    const time = Date.parse(location.timestamp);
    const index = this.kept.findLastIndex((each) => each.time <= time) + 1;
    const before = this.kept[index - 1]?.location;
    const after = this.kept[index]?.location;
    if (before) this.metres += haversineDistance(before, location);
    if (after) this.metres += haversineDistance(location, after);
    if (before && after) this.metres -= haversineDistance(before, after);
    this.kept.splice(index, 0, { time, location });
    this.coordinates.splice(index, 0, [location.coords.longitude, location.coords.latitude]);

    // Standing still doesn't lower the average.
    const speed = getCurrentSpeedMph(location);
    this.speedSum += speed;
    if (speed > 0) this.speedCount += 1;
  }

  /** There is a line from two locations on. */
  read(): { routeLine: TrackLine | null; stats: TrackingStats } {
    const currentSpeedMph = getCurrentSpeedMph(this.latest);
    if (this.kept.length < 2) return { routeLine: null, stats: { ...INITIAL_STATS, currentSpeedMph } };
    const averageSpeed = this.speedCount && this.speedSum / this.speedCount;
    return {
      routeLine: {
        type: 'Feature',
        properties: {
          startTime: this.kept[0]!.location.timestamp,
          endTime: this.kept.at(-1)!.location.timestamp,
          averageSpeed,
        },
        geometry: { type: 'LineString', coordinates: [...this.coordinates] },
      },
      stats: { distanceMiles: this.metres * MILES_PER_METRE, currentSpeedMph, averageSpeedMph: averageSpeed },
    };
  }
}
