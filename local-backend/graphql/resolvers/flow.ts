import type { Point } from 'geojson';

import type { Resolvers } from '../../generated/resolvers';
import { instant } from '../data/dates';
import { byDistance } from '../data/distance';
import { gaugeById, gauges, gaugesAlong, hasReadings, normals, readings } from '../data/gauges';

export const flow: Resolvers = {
  Query: {
    flowSite: (_, { id }) => gaugeById(id),
    flowSiteBySiteId: (_, { siteId }) => gauges.find((gauge) => gauge.siteId === siteId),
    flowSiteByUuid: (_, { uuid }) => gauges.find((gauge) => gauge.uuid === uuid),
    flowSites: () => gauges,
    flowData(_, { id, date }) {
      const gauge = gaugeById(id);
      return gauge && hasReadings(gauge) ? readings(gauge, instant(date, Date.now())) : null;
    },
    bodyOfWaterFlowSites: (_, { bodyOfWaterId }) =>
      gaugesAlong(bodyOfWaterId)
        .filter(hasReadings)
        .map((gauge) => readings(gauge)),
    waterBodyFlowSites: (_, { bodyOfWaterId }) => gaugesAlong(bodyOfWaterId),
    flowStationCountForWaterBody: (_, { bodyOfWaterId, hasData }) =>
      gaugesAlong(bodyOfWaterId).filter((gauge) => !hasData || hasReadings(gauge)).length,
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
