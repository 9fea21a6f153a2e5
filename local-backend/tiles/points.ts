import { partnerSites, samplingSites } from '../sampleData/samplingSites';
import { tideStations } from '../sampleData/tideStations';
import { collect, layer } from './layer';

/** Their ids are the keys of the tide predictions. */
export const tideStationLayer = layer('d961c4e4760ea7416d53', () =>
  collect(
    tideStations.map(({ id, name, place }) => ({
      type: 'Feature',
      id: Number(id),
      properties: { id, name },
      geometry: { type: 'Point', coordinates: place },
    })),
  ),
);

export const samplingSiteLayer = layer('samplingSites', () =>
  collect(
    samplingSites.map((site, i) => ({
      type: 'Feature',
      id: i + 1,
      properties: { ...site },
      geometry: { type: 'Point', coordinates: [site.Longitude, site.Latitude] },
    })),
  ),
);

export const partnerSiteLayer = layer('partnerSites', () =>
  collect(
    partnerSites.map((site, i) => ({
      type: 'Feature',
      id: i + 1,
      properties: { ...site },
      geometry: { type: 'Point', coordinates: [site.long, site.lat] },
    })),
  ),
);
