import { settings } from '@libs/settings';
import { MapDarkImg, MapOutdoorsImg, MapSatelliteImg } from '@libs/ui/assets/ImageAssets';
import type { Picture } from '@libs/ui/assets/picture';

import { topoStyleJSON } from './topographic/topoStyleJSON';

/** A base map. It comes from an address or from a document that the app holds. */
export type MapStyle = {
  /** Shown below the picture, and stored as the user's choice. */
  name: string;
  icon: Picture;
  /** What offline maps are made from, and drawn with. */
  offlineStyleUrl: string;
  /** Which of their icons the layers draw over it. */
  mode: 'light' | 'dark';
} & ({ styleUrl: string; styleJson?: undefined } | { styleJson: string; styleUrl?: undefined });

const published = (style: string) => `mapbox://styles/${style}`;
const night = published('mapbox/navigation-night-v1');
const satellite = published('mapbox/satellite-streets-v12');

/** What the user chooses from, in this order. */
export const mapStyles = [
  { name: 'Dark', icon: MapDarkImg, styleUrl: night, offlineStyleUrl: night, mode: 'dark' },
  {
    name: 'Satellite',
    icon: MapSatelliteImg,
    styleUrl: satellite,
    offlineStyleUrl: satellite,
    mode: 'light',
  },
  {
    name: 'Topographic',
    icon: MapOutdoorsImg,
    styleJson: topoStyleJSON,
    offlineStyleUrl: published(settings.mapStyles.topographicOffline),
    mode: 'light',
  },
] as const satisfies readonly MapStyle[];

/** Whether what is written over a base map has a dark ground. */
export const hasDarkGround = (name?: string | null) => /Satellite|Dark/.test(name ?? '');

/** For one race. Only a link to it brings it up, and the next start goes back to the user's own choice. */
export const greenMapStyle: MapStyle = {
  name: 'Duvez Oriz - Satellite',
  icon: MapSatelliteImg,
  styleUrl: published(settings.mapStyles.race),
  offlineStyleUrl: published(settings.mapStyles.raceOffline),
  mode: 'light',
};
