import type { Position } from 'geojson';

import { failure, json } from '../http/replies';
import type { Route } from '../http/router';
import { towns } from '../region';

interface Place {
  text: string;
  place_name: string;
  center: Position;
  country: string;
}

const place = (text: string, within: string, center: Position, country = 'us'): Place => ({
  text,
  place_name: `${text}, ${within}`,
  center,
  country,
});

const places: Place[] = [
  ...towns.features.map(({ properties, geometry }) =>
    place(properties.name, 'Montana, United States', geometry.coordinates),
  ),
  place('Montana', 'United States', [-109.6, 47]),
  place('Idaho', 'United States', [-114.6, 44.4]),
  place('Wyoming', 'United States', [-107.6, 43]),
  place('Oregon', 'United States', [-120.6, 44]),
  place('Portland', 'Oregon, United States', [-122.675, 45.515]),
  place('Denver', 'Colorado, United States', [-104.99, 39.74]),
  place('Minneapolis', 'Minnesota, United States', [-93.265, 44.98]),
  place('Asheville', 'North Carolina, United States', [-82.55, 35.6]),
  place('Calgary', 'Alberta, Canada', [-114.07, 51.05], 'ca'),
  place('Vancouver', 'British Columbia, Canada', [-123.12, 49.28], 'ca'),
];

/** The name itself, names that begin like the text, then any that the text mentions, as an address does. */
const fit = ({ text }: Place, wanted: string) => {
  const name = text.toLowerCase();
  if (name === wanted) return 3;
  if (name.startsWith(wanted)) return 2;
  return wanted.split(/[\s,]+/).includes(name) || wanted.includes(`${name},`) ? 1 : 0;
};

/** The map vendor's search for towns and addresses, with a handful of them. */
export const geocodingRoutes: Route[] = [
  [
    'GET',
    '/geocoding/v5/mapbox.places/{text}.json',
    ({ url, params }) => {
      if (!url.searchParams.get('access_token')) return failure(401, 'Not Authorized - No Token');
      const wanted = params.text!.trim().toLowerCase();
      const country = url.searchParams.get('country');
      const found = places
        .filter((each) => (!country || each.country === country) && fit(each, wanted) > 0)
        .toSorted((a, b) => fit(b, wanted) - fit(a, wanted))
        .slice(0, Number(url.searchParams.get('limit') ?? 5));
      return json({
        type: 'FeatureCollection',
        features: found.map(({ text, place_name, center }) => ({
          type: 'Feature',
          text,
          place_name,
          center,
          geometry: { type: 'Point', coordinates: center },
        })),
      });
    },
  ],
];
