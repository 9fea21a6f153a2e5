import type { Point } from 'geojson';

import type { Resolvers } from '../../generated/resolvers';
import { byDistance } from '../data/distance';
import { gaugeById, gauges, hasReadings, normals, readings } from '../data/gauges';
import { waterById } from '../data/waters';

const along = (waterId: string) => {
  const uuid = waterById(waterId)?.uuid;
  return gauges.filter(({ riverUuid }) => riverUuid === uuid);
};

export const flow: Resolvers = {
  Query: {
    flowSite: (_, { id }) => gaugeById(id),
    flowSiteBySiteId: (_, { siteId }) => gauges.find((gauge) => gauge.siteId === siteId),
    flowSiteByUuid: (_, { uuid }) => gauges.find((gauge) => gauge.uuid === uuid),
    flowSites: () => gauges,
    flowData(_, { id, date }) {
      const gauge = gaugeById(id);
      const time = date ? Date.parse(date) : Date.now();
      if (Number.isNaN(time)) throw new Error(`Not a date: ${date}`);
      return gauge && hasReadings(gauge) ? readings(gauge, time) : null;
    },
    bodyOfWaterFlowSites: (_, { bodyOfWaterId }) =>
      along(bodyOfWaterId)
        .filter(hasReadings)
        .map((gauge) => readings(gauge)),
    waterBodyFlowSites: (_, { bodyOfWaterId }) => along(bodyOfWaterId),
    flowStationCountForWaterBody: (_, { bodyOfWaterId, hasData }) =>
      along(bodyOfWaterId).filter((gauge) => !hasData || hasReadings(gauge)).length,
    nearbyFlowSites: (_, { geometry }) =>
      byDistance(gauges.filter(hasReadings), ({ point }) => point, (geometry as Point).coordinates)
        .slice(0, 10)
        .map(({ item }) => readings(item)),
    stationNormals(_, { stationId, startDate, endDate }) {
      const gauge = gauges.find(
        ({ agencyCode, siteId }) => `${agencyCode.toLowerCase()}-${siteId}` === stationId,
      );
      return gauge && normals(gauge, startDate, endDate);
    },
  },
};
