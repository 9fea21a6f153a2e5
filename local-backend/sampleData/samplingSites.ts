import type { Position } from 'geojson';

import { gauges, rivers } from '../region';

const nameOf = new Map(rivers.features.map(({ properties }) => [properties.uuid, properties.name]));
const onRiver = gauges.features.flatMap(({ geometry, properties }) => {
  const river = nameOf.get(properties.riverUuid);
  return river ? [{ place: geometry.coordinates, river, uuid: properties.uuid }] : [];
});

interface SamplingSite {
  Code: string;
  River: string;
  Description: string;
  Latitude: number;
  Longitude: number;
}

const beside = ([longitude = 0, latitude = 0]: Position, degrees: number) => ({
  longitude: Number((longitude + degrees).toFixed(5)),
  latitude: Number((latitude - degrees).toFixed(5)),
});

/** Where volunteers of the conservation programme look at the water. */
export const samplingSites: SamplingSite[] = onRiver
  .filter((_, i) => i % 2 === 0)
  .map(({ place, river }, i) => {
    const { longitude, latitude } = beside(place, 0.004);
    return {
      Code: `MT-${101 + i}`,
      River: river,
      Description: i % 3 ? 'Below the bridge' : 'Upper meadow',
      Latitude: latitude,
      Longitude: longitude,
    };
  });

interface PartnerSite {
  uuid: string;
  name: string;
  lat: number;
  long: number;
}

/** Sites of the partner's river observations. */
export const partnerSites: PartnerSite[] = onRiver
  .filter((_, i) => i % 3 === 1)
  .map(({ place, river, uuid }, i) => {
    const { longitude, latitude } = beside(place, -0.005);
    return { uuid, name: `${river}, site ${i + 1}`, lat: latitude, long: longitude };
  });
