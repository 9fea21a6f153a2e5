import type { ApolloClient } from '@apollo/client';
import { normalizeCoordinates, positionOfPoint } from '@libs/common/geo/readGeometry';
import { PointOfInterest, type ServerPlace } from '@libs/common/records/PointOfInterest';
import type { FlowSiteQuery } from '@libs/data-access/generated/graphql';
import {
  FLOW_SITE_BY_ID,
  FLOW_SITE_BY_SITE_ID,
  FLOW_SITE_BY_UUID,
} from '@libs/data-access/operations/flowSites';
import { FETCH_POI, FETCH_POI_BY_UUID } from '@libs/data-access/operations/places';
import { FETCH_CURATED_ROUTE } from '@libs/data-access/operations/routes';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import type { Feature, LineString, Point } from 'geojson';

import type { MapRouteParams } from '@/map/state/mapRouteParams';
import type { WaterPlace } from '@/waters/model/Water';

interface Question {
  client: ApolloClient;
  fetchPolicy: 'cache-first' | 'cache-only' | 'network-only';
  /** What a list says of the thing. */
  known?: Partial<WaterPlace>;
}

/** A record without `params` can't be shown on a map. */
interface Found {
  name?: string | null;
  geometry?: unknown;
  params?: MapRouteParams;
}

interface LookUp {
  /** Shown if it takes long. */
  loading: string;
  find: (id: string, question: Question) => Promise<Found | null | undefined>;
}

const isUuid = (id: string) => id.includes('-');

/** The phone keeps waters by their uuids. Without a signal it has to find the one with this id itself. */
const uuidOf = (client: ApolloClient, id: string) => {
  const records = Object.values(client.cache.extract() as Record<string, Record<string, unknown>>);
  const water = records.find(({ __typename, id: its }) => __typename === 'BodyOfWater' && String(its) === id);
  return water?.uuid as string | undefined;
};

const water: LookUp = {
  loading: 'Loading waterbody…',
  async find(id, { client, fetchPolicy }) {
    const uuid = isUuid(id) ? id : fetchPolicy === 'cache-only' ? uuidOf(client, id) : undefined;
    const variables = uuid ? { uuid } : { id };
    const { data } = await client.query({ query: FETCH_WATER, variables, fetchPolicy });
    const found = data?.bodyOfWater;
    return found && { params: { selectedWater: found } };
  },
};

const listedPlace = ({
  uuid,
  name,
  coordinates,
  pointOfInterestTypeId: id,
}: Partial<WaterPlace>): ServerPlace => ({
  uuid,
  name,
  geometry: { type: 'Point', coordinates },
  pointOfInterestType: { id },
});

const place: LookUp = {
  loading: 'Loading place…',
  async find(id, { client, fetchPolicy, known }) {
    const { data } = isUuid(id)
      ? await client.query({ query: FETCH_POI_BY_UUID, variables: { uuid: id }, fetchPolicy })
      : await client.query({ query: FETCH_POI, variables: { id }, fetchPolicy });
    const listed = known && listedPlace(known);
    // Without a signal the list knows enough to show where it is.
    const found: ServerPlace | null | undefined =
      data?.point ?? (fetchPolicy === 'cache-only' ? listed : undefined);
    const coordinates = positionOfPoint(found?.geometry) ?? positionOfPoint(listed?.geometry);
    if (!found || !coordinates) return found;
    const point = {
      ...found,
      geometry: { type: 'Point', coordinates },
      pointOfInterestType: found.pointOfInterestType ?? listed?.pointOfInterestType,
    };
    const feature = PointOfInterest.toGeoJSON(PointOfInterest.fromServer(point));
    return { params: feature ? { selectedPOI: { point, feature }, flyToCoords: coordinates } : undefined };
  },
};

type Station = NonNullable<FlowSiteQuery['flowSite']>;

const gaugeBy = (ask: (id: string, question: Question) => Promise<Station | null | undefined>): LookUp => ({
  loading: 'Loading flow station…',
  async find(id, question) {
    const site = await ask(id, question);
    const coordinates = positionOfPoint(site?.geometry) ?? normalizeCoordinates(question.known?.coordinates);
    if (!site || !coordinates) return site;
    const { geometry: _text, webcamUrl: _webcam, ...properties } = site;
    const geometry: Point = { type: 'Point', coordinates };
    return { params: { selectedFlowsite: { type: 'Feature', id: site.id, geometry, properties } } };
  },
});

const gauge = gaugeBy(async (id, { client, fetchPolicy }) =>
  isUuid(id)
    ? (await client.query({ query: FLOW_SITE_BY_UUID, variables: { uuid: id }, fetchPolicy })).data
        ?.flowSiteByUuid
    : (await client.query({ query: FLOW_SITE_BY_ID, variables: { flowSiteId: id }, fetchPolicy })).data
        ?.flowSite,
);
/** By the number that its agency gives it. */
const agencyGauge = gaugeBy(
  async (siteId, { client, fetchPolicy }) =>
    (await client.query({ query: FLOW_SITE_BY_SITE_ID, variables: { siteId }, fetchPolicy })).data
      ?.flowSiteBySiteId,
);

const curatedRoute: LookUp = {
  loading: 'Loading route…',
  async find(uuid, { client, fetchPolicy }) {
    const { data } = await client.query({ query: FETCH_CURATED_ROUTE, variables: { uuid }, fetchPolicy });
    const route = data?.curatedRoute;
    if (!route) return route;
    const centre = route.centroid?.coordinates;
    const selectedCuratedRoute: Feature<LineString> = {
      type: 'Feature',
      // The map only needs to know where to fly; the route's own shape is in its tiles.
      geometry: { type: 'LineString', coordinates: centre ? [centre, centre] : [] },
      properties: {
        uuid: route.uuid,
        name: route.name,
        description: route.description,
        route_type: route.routeType,
        waterType: route.waterType,
        route_name: route.name,
        structured_difficulty: route.structuredDifficulty,
        start_point_uuid: route.startPointUuid,
        end_point_uuid: route.endPointUuid,
      },
    };
    return { params: { selectedCuratedRoute } };
  },
};

/** What can be found by an id or a uuid and then shown on the map. */
export const lookUps = { water, place, gauge, agencyGauge, curatedRoute };
