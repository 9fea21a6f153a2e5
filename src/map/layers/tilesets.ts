import { tilesets as all } from '@libs/settings/tilesets';

/** The tilesets that come in one version for each part of the world. */
export const tilesets = {
  rivers: { US: all.riversUS, INTL: all.riversINTL, CA: all.riversCA },
  lakes: { US: all.lakesUS, INTL: all.lakesINTL, CA: all.lakesCA },
  detailedRivers: all.detailedRivers,
  detailedLakes: all.detailedLakes,
  flowSites: { US: all.flowSitesUS, INTL: all.flowSitesINTL, CA: all.flowSitesCA },
  pois: { US: all.poisUS, INTL: all.poisINTL, CA: all.poisCA },
};
