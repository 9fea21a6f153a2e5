export type MapSettings = {
  /** Address of the map vendor's web services. Phones take the base maps from the vendor itself in any case. */
  api: string;
  token: string;
  /** Milliseconds in which labels and tiles fade in. */
  fadeDuration: number;
  /** Puts the map, its counters and its offline packs on `window`, for tests. */
  exposeMap: boolean;
};
