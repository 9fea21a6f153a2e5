import type { OnMap } from '@/map/state/openOnMap/openOnMap';

export interface MapTarget {
  kind: OnMap['kind'];
  /** What the user hears when the server refuses, or knows no such thing. */
  missing: string;
  /** The same when the server answers, but with nothing. */
  nothing?: string;
  /** For a record that doesn't say where it is. */
  unplaced?: string;
}

/** What links show on the map, by their word for it. */
export const mapTargets: Record<'curated-route' | 'flowsite' | 'poi' | 'waterbody', MapTarget> = {
  'curated-route': {
    kind: 'curatedRoute',
    missing: 'This link is invalid or the route no longer exists.',
  },
  flowsite: {
    kind: 'gauge',
    missing: 'Unable to find your flow site.',
    unplaced: 'Unable to open flow station.',
  },
  poi: {
    kind: 'place',
    missing: 'This link is invalid or the point of interest no longer exists.',
    nothing: 'There was an error loading this point of interest.',
    unplaced: 'Invalid point of interest.',
  },
  waterbody: {
    kind: 'water',
    missing: 'This link is invalid or the waterbody no longer exists.',
  },
};
