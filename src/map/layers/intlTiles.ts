/** Which of the tiles abroad a layer draws. Without any of it, all that lies outside the United States. */
export interface IntlTiles {
  /** Ends the layer's ids: "CA". */
  sourceKey?: string;
  tilesetLayerUrl?: string;
  /** The layer inside the tiles. */
  tilesetLayerId?: string;
  /** Countries that another instance draws. */
  hiddenCountries?: readonly string[];
}
