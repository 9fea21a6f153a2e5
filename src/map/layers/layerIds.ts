const withSuffixes = (ids: string[], suffixes: string[]) =>
  ids.flatMap((id) => [id, ...suffixes.map((suffix) => `${id}_${suffix}`)]);

/** For a tap that no layer took: a lake is looked for around it. */
export const lakeLayerIds = withSuffixes(
  ['lakes', 'intl-lakes-INTL', 'intl-lakes-CA'],
  ['highlight', 'pois', 'outline', 'solid', 'dashed'],
);
/** The same for trails. */
export const trailLayerIds = ['Trails', 'Access', 'Viewing'];
/** The rivers that a measured route can follow. */
export const riverLayerIds = ['rivers', 'intl-rivers-INTL', 'intl-rivers-CA'];
