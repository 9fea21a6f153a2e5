import type { ApolloClient } from '@apollo/client';
import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { PointOfInterest } from '@libs/common/records/PointOfInterest';
import { toPointFeature } from '@libs/common/records/toPointFeature';
import { FLOW_SITE_BY_ID } from '@libs/data-access/operations/flowSites';
import { FETCH_POI } from '@libs/data-access/operations/places';
import { FETCH_CURATED_ROUTE } from '@libs/data-access/operations/routes';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import type { Feature, LineString } from 'geojson';

import type { MapStore } from '@/map/state/createMapStore';

import { LinkProblem } from './LinkProblem';
import { pressOnMap } from './pressOnMap';

interface Tools {
  client: ApolloClient;
  fetchPolicy: 'network-only' | 'cache-only';
  map: MapStore;
  /** Whether the user still waits for this link, and not for a later one. */
  isWanted: () => boolean;
}

interface MapTarget {
  /** Shown if it takes long. */
  loading: string;
  /** What the user hears when the server refuses, or knows no such thing. */
  missing: string;
  open: (id: string, tools: Tools) => Promise<void>;
}

const waterZoom = 12;

const curatedRoute: MapTarget = {
  loading: 'Loading route…',
  missing: 'This link is invalid or the route no longer exists.',
  async open(uuid, { client, fetchPolicy, isWanted }) {
    const { data } = await client.query({ query: FETCH_CURATED_ROUTE, variables: { uuid }, fetchPolicy });
    if (!isWanted()) return;
    const route = data?.curatedRoute;
    if (!route) throw new LinkProblem(this.missing);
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
    navigateToDashboardMap({ selectedCuratedRoute });
  },
};

const flowSite: MapTarget = {
  loading: 'Loading flow station…',
  missing: 'Unable to find your flow site.',
  async open(flowSiteId, { client, fetchPolicy, map, isWanted }) {
    const { data } = await client.query({ query: FLOW_SITE_BY_ID, variables: { flowSiteId }, fetchPolicy });
    if (!isWanted()) return;
    const site = data?.flowSite;
    if (!site) throw new LinkProblem(this.missing);
    const problem = 'Unable to open flow station.';
    const { name, id, network, siteId } = site;
    const fault = 'A link names a flow station without a position:';
    const feature = toPointFeature(
      site.geometry,
      { name, id, network, siteId },
      { unreadable: fault, invalid: fault },
    );
    if (!feature) throw new LinkProblem(problem);
    const press = await pressOnMap(map, 'onFlowSitePress', problem);
    if (isWanted()) press(feature);
  },
};

const place: MapTarget = {
  loading: 'Loading place…',
  missing: 'This link is invalid or the point of interest no longer exists.',
  async open(id, { client, fetchPolicy, map, isWanted }) {
    const { data } = await client.query({ query: FETCH_POI, variables: { id }, fetchPolicy });
    if (!isWanted()) return;
    const point = data?.point;
    if (!point) throw new LinkProblem('There was an error loading this point of interest.');
    const known = PointOfInterest.fromServer(point);
    const feature = PointOfInterest.toGeoJSON(known);
    if (!feature) throw new LinkProblem('Invalid point of interest.');
    const press = await pressOnMap(map, 'onPointPress', 'Unable to open point of interest.');
    if (isWanted()) press(known, feature);
  },
};

const water: MapTarget = {
  loading: 'Loading waterbody…',
  missing: 'This link is invalid or the waterbody no longer exists.',
  async open(id, { client, fetchPolicy, map, isWanted }) {
    const variables = id.includes('-') ? { uuid: id } : { id };
    const { data } = await client.query({ query: FETCH_WATER, variables, fetchPolicy });
    if (!isWanted()) return;
    const found = data?.bodyOfWater;
    if (!found) throw new LinkProblem(this.missing);
    const press = await pressOnMap(map, 'onWaterbodyPress', 'Unable to open waterbody.');
    if (!isWanted()) return;
    const centre = found.centerOfWater?.coordinates;
    press(
      {
        id: Number(found.id),
        uuid: found.uuid ?? undefined,
        name: found.name,
        geometry: found.geometry ?? '',
        waterType: found.waterType ?? undefined,
        flowDirectionCoords: found.flowDirectionCoords,
        states: found.states ?? [],
        imagesV2: found.imagesV2,
        length: found.length ?? undefined,
        areasqkm: found.areasqkm,
        centerOfWater: centre && { type: 'Point', coordinates: centre },
      },
      waterZoom,
    );
    if (centre) await map.getState().flyToPoint(centre, waterZoom);
  },
};

/** What links show on the map, by their word for it. */
export const mapTargets = {
  'curated-route': curatedRoute,
  flowsite: flowSite,
  poi: place,
  waterbody: water,
};
