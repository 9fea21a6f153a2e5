import { featureCollection, point } from '@turf/helpers';

import { partnerSites, samplingSites } from '../sampleData/samplingSites';
import { tideStations } from '../sampleData/tideStations';
import { layer } from './layer';

/** Their ids are the keys of the tide predictions. */
export const tideStationLayer = layer('d961c4e4760ea7416d53', () =>
  featureCollection(
    tideStations.map(({ id, name, place }) => point(place, { id, name }, { id: Number(id) })),
  ),
);

export const samplingSiteLayer = layer('samplingSites', () =>
  featureCollection(
    samplingSites.map((site, i) => point([site.Longitude, site.Latitude], { ...site }, { id: i + 1 })),
  ),
);

export const partnerSiteLayer = layer('partnerSites', () =>
  featureCollection(partnerSites.map((site, i) => point([site.long, site.lat], { ...site }, { id: i + 1 }))),
);
