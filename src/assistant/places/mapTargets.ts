import type { ApolloClient } from '@apollo/client';
import { isValidPointGeometry } from '@libs/common/geo/coordinates';
import { parseGeometry } from '@libs/common/geo/readGeometry';
import { FLOW_SITE_BY_SITE_ID } from '@libs/data-access/operations/flowSites';
import { FETCH_POI_BY_UUID } from '@libs/data-access/operations/places';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import { isOnline } from '@libs/platform/network/connectivity';
import type { Routes } from '@libs/ui/navigation/routes';

/** What the map is to show, or the title and text of an alert that says why it can't. */
export type MapTarget = { params: Routes['Map'] } | { problem: [string, string] };
export type FindTarget = (client: ApolloClient, id: string) => Promise<MapTarget>;

const problem = (text: string, title = 'Error'): MapTarget => ({ problem: [title, text] });

/** Without a signal the server's answer would be waited for: then the phone's own copy serves, if it has one. */
const freshest = () => (isOnline() ? 'network-only' : 'cache-only');

/** A copy that the phone lacks says nothing about whether the thing exists. */
const answerOf = async <Data>(request: Promise<{ data?: Data }>) =>
  (await request.catch(() => undefined))?.data;

export const findWater: FindTarget = async (client, uuid) => {
  const data = await answerOf(
    client.query({ query: FETCH_WATER, variables: { uuid }, fetchPolicy: freshest() }),
  );
  if (!data) return problem('Unable to load water body details');
  return data.bodyOfWater
    ? { params: { selectedWater: data.bodyOfWater } }
    : problem('Unable to find water body');
};

export const findStation: FindTarget = async (client, siteId) => {
  const data = await answerOf(
    client.query({ query: FLOW_SITE_BY_SITE_ID, variables: { siteId }, fetchPolicy: freshest() }),
  );
  const site = data?.flowSiteBySiteId;
  const geometry = parseGeometry(site?.geometry);
  if (!site || !isValidPointGeometry(geometry)) return problem('Unable to load flow station details');
  const properties = { name: site.name, id: site.id, network: site.network, siteId: site.siteId };
  return { params: { selectedFlowsite: { ...site, type: 'Feature', geometry, properties } } };
};

export const findPlace: FindTarget = async (client, uuid) => {
  const data = await answerOf(
    client.query({ query: FETCH_POI_BY_UUID, variables: { uuid }, fetchPolicy: freshest() }),
  );
  if (!data) return problem('Unable to load point of interest details');
  if (!data.point) return problem('Point of interest could not be located.', 'Not Found');
  const { id, name, description, url, phone, address, pointOfInterestType: kind } = data.point;
  if (!data.point.geometry)
    return problem(`${name} does not have location data available.`, 'Location Not Available');
  const geometry = parseGeometry(data.point.geometry);
  if (geometry === undefined) return problem('Unable to load POI location');
  if (!isValidPointGeometry(geometry)) return problem('Invalid POI location data');
  const properties = {
    id,
    uuid,
    name,
    description,
    url,
    phone,
    address,
    pointOfInterestTypeId: kind?.id,
    pointOfInterestTypeName: kind?.name,
  };
  return {
    params: { selectedPoint: { type: 'Feature', geometry, properties }, flyToCoords: geometry.coordinates },
  };
};
