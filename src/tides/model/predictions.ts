import { fetchJson } from '@libs/platform/network/fetchJson';
import { settings } from '@libs/settings';

export interface TidePrediction {
  /** The station's clock: "2025-01-07 15:45". */
  t: string;
  /** Feet above mean lower low water. */
  v: string;
  /** Only in a series of highs and lows. */
  type?: 'H' | 'L';
}

export interface TideStationPredictions {
  id: string;
  name: string;
  state?: string;
  /** "hilo" for highs and lows alone; anything else is evenly spaced. */
  interval: string;
  /** Hours that the station's clock is ahead of UTC, all year round. */
  timezonecorr: number;
  coordinates: [longitude: number, latitude: number];
  /** In the order of their times. */
  predictions: TidePrediction[];
}

export interface TidePredictionsFile {
  /** "20250107", with or without dashes. */
  begin_date: string;
  end_date: string;
  /** By the `id` of the station's feature on the map. */
  stations: Record<string, TideStationPredictions | undefined>;
}

let held: TidePredictionsFile | undefined;
let pending: Promise<TidePredictionsFile> | undefined;

/** Nothing before a load has succeeded. */
export const heldTidePredictions = () => held;

const download = async () => {
  const file = await fetchJson<TidePredictionsFile | null>(
    `${settings.dataSources.filesHost}/tidal_data/tide_predictions.json`,
    // It holds all stations.
    { limit: 60_000, failure: 'Tide predictions fetch failed: ' },
  );
  if (!file?.stations) throw new Error('The tide predictions hold no stations');
  held = file;
  return file;
};

/** One download serves everybody for as long as the app runs. After a failure the next call asks again. */
export const loadTidePredictions = () =>
  (pending ??= download().catch((error: unknown) => {
    pending = undefined;
    throw error;
  }));
