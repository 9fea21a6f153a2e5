import { gaugeById } from '../data/gauges';

const { id, siteId, uuid, point } = gaugeById('1585')!;
const lastWeek = new Date(Date.now() - 7 * 86_400_000).toISOString();

export const examples = {
  FLOW_SITE_BY_ID: { flowSiteId: id },
  FLOW_SITE_BY_SITE_ID: { siteId },
  FLOW_SITE_BY_UUID: { uuid },
  FETCH_FLOW_DATA: { id, date: lastWeek },
  FETCH_WATER_FLOW_SITES: { bodyOfWaterId: '1' },
  WATER_BODY_FLOW_SITES: { bodyOfWaterId: '1' },
  FLOW_STATION_COUNT_FOR_WATER_BODY: { bodyOfWaterId: '1', hasData: true },
  FETCH_HYDROLOGY_FLOW_SITES: { geometry: point },
  FLOW_STATION: { id, gt: lastWeek },
  FLOW_STATION_HISTORY: { id },
  STATION_NORMALS: { stationId: `usgs-${siteId}`, startDate: '2026-05-28', endDate: '2026-06-10' },
};
